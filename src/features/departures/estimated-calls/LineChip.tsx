import { View } from 'react-native';
import { type MessageType, messageTypeToIcon } from '@/ui/components/messageTypeToIcon';
import { ThemeText } from '@/ui/components/ThemeText';
import { getTransportModeSvg, useTransportColor } from '@/ui/components/transportModes';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useFontScale } from '@/ui/theme/useFontScale';

/** Room for three digits, at the normal text size: in a list all destinations begin at the same place. */
const CODE_WIDTH = 34;

interface LineChipProps {
  serviceJourney: { line?: { publicCode?: string }; transportMode?: string; transportSubmode?: string };
  messageType?: MessageType;
  testID?: string;
}

/** The number of a line in the colour of its means of transport, with a mark at its corner when something is up. */
export function LineChip({ serviceJourney, messageType, testID = '' }: LineChipProps) {
  const { line, transportMode, transportSubmode } = serviceJourney;
  const { themeName } = useThemeContext();
  const styles = useStyles();
  const fontScale = useFontScale();
  const { background, foreground } = useTransportColor(transportMode, transportSubmode).primary;
  if (!line?.publicCode && !transportMode) return null;

  return (
    <View style={[styles.chip, { backgroundColor: background }]}>
      {transportMode ? (
        <ThemeIcon
          svg={getTransportModeSvg(transportMode, transportSubmode).svg}
          fill={foreground.primary}
          style={!!line?.publicCode && styles.iconBeforeCode}
        />
      ) : null}
      {line?.publicCode ? (
        <ThemeText
          typography="body__primary--bold"
          color={foreground.primary}
          style={[styles.publicCode, { minWidth: CODE_WIDTH * fontScale }]}
          testID={`${testID}PublicCode`}
        >
          {line.publicCode}
        </ThemeText>
      ) : null}
      {messageType ? (
        <ThemeIcon
          svg={messageTypeToIcon(messageType, true, themeName)}
          color={messageType}
          style={styles.status}
        />
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.small,
    marginRight: spacing.medium,
    borderRadius: border.radius.regular,
  },
  iconBeforeCode: { marginRight: spacing.xSmall },
  publicCode: { textAlign: 'center' },
  status: { position: 'absolute', top: -spacing.small, left: -spacing.small },
}));
