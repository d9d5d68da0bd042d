import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import { useTranslation } from '@/core/translations/commons';
import { isDefined } from '@/core/utils/isDefined';
import { useTariffZoneSummary } from '@/domain/ticketing/tariffZonesSummary';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { useTravellerTexts } from '@/domain/ticketing/useTravellerTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { GenericClickableSectionItem } from '@/ui/components/sections/GenericClickableSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';

export interface CompactTicketProps {
  fareContract: FareContract;
  onPressDetails: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A ticket where there is little room: who travels, with what, and where. The screen reader reads its texts as one. */
export function CompactTicketCard({
  fareContract,
  title,
  symbol,
  onPressDetails,
  style,
  testID,
}: CompactTicketProps & { title: ReactNode; symbol: ReactNode }) {
  const { language } = useTranslation();
  const styles = useStyles();
  const { fareProduct } = useFareProduct(fareContract);
  const travellers = useTravellerTexts(fareContract);
  const zoneSummary = useTariffZoneSummary(fareContract);
  const details = [...travellers, fareProduct && getReferenceDataName(fareProduct, language), zoneSummary];
  return (
    <Section style={style}>
      <GenericClickableSectionItem
        onPress={onPressDetails}
        testID={testID}
        {...accessibilityProps({ isGrouped: true, role: 'button' })}
      >
        <View style={styles.row}>
          <View style={styles.texts}>
            <ThemeText typography="body__primary--bold">{title}</ThemeText>
            {details.filter(isDefined).map((text) => (
              <ThemeText key={text} typography="body__secondary">
                {text}
              </ThemeText>
            ))}
          </View>
          {symbol}
        </View>
      </GenericClickableSectionItem>
    </Section>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  texts: { flex: 1, gap: spacing.xSmall },
}));
