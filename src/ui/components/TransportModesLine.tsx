import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import type { ColorChoice, TextType } from '@/ui/theme';
import type { IconSize } from '@/ui/theme/NotificationIndicator';
import { getTransportModeText } from './getTransportModeText';
import { ThemeText } from './ThemeText';
import { TransportationIconBoxList } from './TransportationIconBoxList';
import { type TransportModeEntry } from './transportModes';

interface TransportModesProps {
  modes: readonly TransportModeEntry[];
  iconSize?: IconSize;
  disabled?: boolean;
  textType?: TextType;
  textColor?: ColorChoice;
  style?: StyleProp<ViewStyle>;
  /** In place of the names of the modes. */
  customTransportModeText?: string;
}

const texts = FareContractTexts.transportModes;

/** What a ticket is good for, in drawings and words. */
export function TransportModes({
  modes,
  iconSize,
  disabled,
  textType = 'label__uppercase',
  textColor,
  style,
  customTransportModeText,
}: TransportModesProps) {
  const { t } = useTranslation();
  const modeText = getTransportModeText(modes, t);
  const label = customTransportModeText
    ? texts.a11yLabelWithCustomText(modeText, customTransportModeText)
    : texts.a11yLabel(modeText);
  return (
    <View
      style={[{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }, style]}
      {...accessibilityProps({ isGrouped: true, label: t(label) })}
    >
      <TransportationIconBoxList modes={modes} iconSize={iconSize} disabled={disabled} />
      <ThemeText typography={textType} color={textColor}>
        {customTransportModeText || (modes.length > 2 ? t(texts.more) : modeText)}
      </ThemeText>
    </View>
  );
}
