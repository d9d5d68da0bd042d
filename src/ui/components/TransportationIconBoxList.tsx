import { View, type ViewProps } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useThemeContext } from '@/ui/theme';
import type { IconSize } from '@/ui/theme/NotificationIndicator';
import { CounterIconBox } from './CounterIconBox';
import { getTransportModeText } from './getTransportModeText';
import { TransportationIconBox } from './TransportationIconBox';
import { type TransportModeEntry, getTransportModeSvg } from './transportModes';

type TransportationIconBoxListProps = ViewProps & {
  modes: readonly TransportModeEntry[];
  maxNumberOfBoxes?: number;
  iconSize?: IconSize;
  disabled?: boolean;
};

/** The means of transport that a ticket is good for, each drawing once. */
export function TransportationIconBoxList({
  modes,
  maxNumberOfBoxes = 2,
  iconSize,
  disabled,
  ...props
}: TransportationIconBoxListProps) {
  const { t } = useTranslation();
  const { spacing } = useThemeContext().theme;
  const { boxes, hiddenCount } = chooseBoxes(modes, maxNumberOfBoxes);
  const isTiny = iconSize === 'xSmall';
  const style = { marginRight: isTiny ? spacing.xSmall : spacing.small };
  return (
    <View
      {...accessibilityProps({ isGrouped: true, label: getTransportModeText(modes, t) })}
      style={{ flexDirection: 'row' }}
      {...props}
    >
      {boxes.map(({ mode, subMode }) => (
        <TransportationIconBox
          key={`${mode}${subMode}`}
          mode={mode}
          subMode={subMode}
          size={iconSize}
          disabled={disabled}
          style={style}
        />
      ))}
      <CounterIconBox
        count={hiddenCount}
        size={iconSize}
        textType={isTiny ? 'label__uppercase' : 'body__secondary'}
        style={style}
      />
    </View>
  );
}

/** One box for each drawing. When there are too many, the last box makes room for their number. */
export function chooseBoxes(modes: readonly TransportModeEntry[], maxNumberOfBoxes: number) {
  const nameOf = ({ mode, subMode }: TransportModeEntry) => getTransportModeSvg(mode, subMode).name;
  const different = modes.filter(
    (entry, index) => modes.findIndex((other) => nameOf(other) === nameOf(entry)) === index,
  );
  const boxes =
    different.length > maxNumberOfBoxes ? different.slice(0, Math.max(maxNumberOfBoxes - 1, 0)) : different;
  return { boxes, hiddenCount: different.length - boxes.length };
}
