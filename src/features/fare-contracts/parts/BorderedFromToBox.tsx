import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { TravelRightDirection } from '@/domain/ticketing/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { BorderedInfoBox } from '@/ui/components/BorderedInfoBox';
import { ThemeText } from '@/ui/components/ThemeText';
import { type ContrastColor, StyleSheet } from '@/ui/theme';
import { ArrowDown, ArrowUpDown } from '@/ui/theme/icons/navigation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

export interface BoxLook {
  mode: 'large' | 'small';
  backgroundColor: ContrastColor;
  style?: StyleProp<ViewStyle>;
}

interface BorderedFromToBoxProps extends BoxLook {
  fromText: string;
  toText?: string;
  direction: TravelRightDirection;
}

/** Where a ticket is valid, and whether it goes both ways. */
export function BorderedFromToBox({
  fromText,
  toText,
  direction,
  mode,
  backgroundColor,
  style,
}: BorderedFromToBoxProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const isBothWays = direction === TravelRightDirection.Both;
  const { fromTo, validIn } = FareContractTexts.details;
  const label = t(toText ? fromTo(fromText, toText, isBothWays) : validIn(fromText));

  const isLarge = mode === 'large';
  const drawText = (text: string) => (
    <ThemeText
      typography={isLarge ? 'body__primary--bold' : 'body__tertiary'}
      color={backgroundColor}
      style={isLarge && { textAlign: 'center' }}
    >
      {text}
    </ThemeText>
  );
  const arrow = (
    <ThemeIcon
      svg={isBothWays ? ArrowUpDown : ArrowDown}
      size={isLarge ? 'normal' : 'small'}
      color={backgroundColor}
    />
  );
  return (
    <View style={style} {...accessibilityProps({ isGrouped: true, label })}>
      <BorderedInfoBox type={mode} backgroundColor={backgroundColor}>
        <View style={isLarge ? styles.centred : styles.small}>
          {toText && !isLarge ? arrow : null}
          <View style={[styles.texts, isLarge && styles.centred]}>
            {drawText(fromText)}
            {toText && isLarge ? arrow : null}
            {toText ? drawText(toText) : null}
          </View>
        </View>
      </BorderedInfoBox>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  small: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  texts: { flexShrink: 1 },
  centred: { alignItems: 'center' },
}));
