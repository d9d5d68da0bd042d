import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import { useServerTimeReading } from '@/core/time/TimeContext';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { isDefined } from '@/core/utils/isDefined';
import { getShownPeriod } from '@/domain/ticketing/fareContractInfo';
import { useTariffZoneSummary } from '@/domain/ticketing/tariffZonesSummary';
import { useNonInspectableTokenWarning } from '@/domain/ticketing/tokenWarnings';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareContractInfo } from '@/domain/ticketing/useFareContractInfo';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { useTravellerTexts } from '@/domain/ticketing/useTravellerTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { GenericClickableSectionItem } from '@/ui/components/sections/GenericClickableSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { InspectionSymbol } from '../inspection/InspectionSymbol';
import { formatValidityDuration } from '../parts/validityTimeText';

export interface CompactFareContractInfoProps {
  fareContract: FareContract;
  onPressDetails: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A valid ticket where there is little room. The screen reader reads its texts as one. */
export function CompactFareContractInfo({
  fareContract,
  onPressDetails,
  style,
  testID,
}: CompactFareContractInfoProps) {
  const { language } = useTranslation();
  const styles = useStyles();
  const { fareProduct } = useFareProduct(fareContract);
  const travellers = useTravellerTexts(fareContract);
  const zoneSummary = useTariffZoneSummary(fareContract);
  const tokenWarning = useNonInspectableTokenWarning();
  const isValid = useFareContractInfo(fareContract).validityStatus === 'valid';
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
            {tokenWarning ? (
              <ThemeText typography="body__primary--bold">{tokenWarning}</ThemeText>
            ) : (
              <TimeLeft fareContract={fareContract} />
            )}
            {details.filter(isDefined).map((text) => (
              <ThemeText key={text} typography="body__secondary">
                {text}
              </ThemeText>
            ))}
          </View>
          {isValid ? <InspectionSymbol preassignedFareProduct={fareProduct} /> : null}
        </View>
      </GenericClickableSectionItem>
    </Section>
  );
}

/** Stands by itself, so that nothing else is drawn anew each second. */
function TimeLeft({ fareContract }: { fareContract: FareContract }) {
  const { t, language } = useTranslation();
  const { validTo } = getShownPeriod(fareContract);
  const text = useServerTimeReading((now) =>
    t(FareContractTexts.validityHeader.valid(formatValidityDuration(validTo - now, language, t))),
  );
  return <ThemeText typography="body__primary--bold">{text}</ThemeText>;
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  texts: { flex: 1, gap: spacing.xSmall },
}));
