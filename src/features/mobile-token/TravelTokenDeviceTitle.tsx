/*
 * Writes out which token is meant, as a line of text for a phone and as a grouped number for a
 * travel card. The token's type alone decides between them, and the caller supplies the colour,
 * since it knows the background.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import type { RemoteToken } from '@/domain/mobile-token/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { ThemeText } from '@/ui/components/ThemeText';
import { type ContrastColor, StyleSheet } from '@/ui/theme';
import { TravelTokenTexts } from './TravelTokenTexts';

interface TravelTokenDeviceTitleProps {
  inspectableToken: RemoteToken;
  themeTextColor: ContrastColor;
}

/** Which phone or travel card it is, by the phone's name or the digits that are printed on the card. */
export function TravelTokenDeviceTitle({ inspectableToken, themeTextColor }: TravelTokenDeviceTitleProps) {
  // An empty name counts as missing too, because || is used and not ??, so such a phone reads
  // "Unnamed device".
  const { t } = useTranslation();
  const { type, name, travelCardId } = inspectableToken;
  return type === 'travel-card' ? (
    <CardNumber travelCardId={travelCardId} color={themeTextColor} />
  ) : (
    <ThemeText typography="body__secondary" color={themeTextColor}>
      {name || t(TravelTokenTexts.toggleToken.unnamedDevice)}
    </ThemeText>
  );
}

/** The card shows more digits than the operator tells. */
function CardNumber({ travelCardId = '', color }: { travelCardId?: string; color: ContrastColor }) {
  // The id 1234567890 becomes "12 34567890" and is shown as XXXX XX12 34567890X. Without an id the
  // result stays empty, so no lone space appears between the masked parts.
  const number = travelCardId && `${travelCardId.slice(0, 2)} ${travelCardId.slice(2)}`;
  // The label repeats the three texts below as one string, so a change to the masked digits must
  // be made in both places.
  return (
    <View {...accessibilityProps({ isGrouped: true, label: ` XXXX XX${number}X` })} style={styles.number}>
      <ThemeText color={color} style={styles.hidden}>
        XXXX XX
      </ThemeText>
      <ThemeText typography="body__primary--bold" color={color}>
        {number}
      </ThemeText>
      <ThemeText color={color} style={styles.hidden}>
        X
      </ThemeText>
    </View>
  );
}

const styles = StyleSheet.create({
  number: { flexDirection: 'row', flexWrap: 'wrap' },
  hidden: { opacity: 0.6 },
});
