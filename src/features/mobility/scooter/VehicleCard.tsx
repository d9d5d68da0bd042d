import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import { formatRange, getBatteryLevelIcon } from '@/domain/mobility/charge';
import { ScooterTexts } from '@/domain/mobility/MobilityTexts';
import { formatPricePerUnit } from '@/domain/mobility/prices';
import type { VehiclePricingPlan } from '@/domain/mobility/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { BatteryHigh, PricePerTime, Unlock } from '@/ui/theme/icons/mobility';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { OperatorNameAndLogo } from '../operators/OperatorNameAndLogo';

interface VehicleCardProps {
  pricingPlan?: VehiclePricingPlan;
  currentFuelPercent?: number;
  currentRangeMeters?: number;
  operatorName: string;
  brandLogoUrl?: string;
}

/** How far a scooter gets, and what it costs. */
export function VehicleCard({
  pricingPlan,
  currentFuelPercent,
  currentRangeMeters,
  operatorName,
  brandLogoUrl,
}: VehicleCardProps) {
  const styles = useStyles();
  const { t, language } = useTranslation();
  const perUnit = pricingPlan && formatPricePerUnit(pricingPlan, language);
  return (
    <Section>
      <GenericSectionItem>
        <OperatorNameAndLogo operatorName={operatorName} logoUrl={brandLogoUrl} style={styles.operator} />
      </GenericSectionItem>
      <GenericSectionItem>
        <View style={styles.stats}>
          {currentRangeMeters === undefined ? null : (
            <VehicleCardStat
              icon={currentFuelPercent ? getBatteryLevelIcon(currentFuelPercent) : BatteryHigh}
              stat={formatRange(currentRangeMeters, language)}
              description={t(ScooterTexts.range)}
            />
          )}
          {pricingPlan ? (
            <VehicleCardStat
              icon={Unlock}
              stat={`${formatNumberToString(pricingPlan.price, language)} kr`}
              description={t(ScooterTexts.unlock)}
            />
          ) : null}
          {perUnit ? (
            <VehicleCardStat
              icon={PricePerTime}
              stat={perUnit.price}
              description={t(ScooterTexts.per.unit(perUnit.unit))}
            />
          ) : null}
        </View>
      </GenericSectionItem>
    </Section>
  );
}

function VehicleCardStat({ icon, stat, description }: { icon: Drawing; stat: string; description: string }) {
  const styles = useStyles();
  return (
    <View style={styles.stat} {...accessibilityProps({ isGrouped: true, label: `${stat} ${description}` })}>
      <ThemeIcon svg={icon} size="large" />
      <ThemeText typography="body__primary--bold" style={styles.text}>
        {stat}
      </ThemeText>
      <ThemeText typography="body__secondary" color="secondary" style={styles.text}>
        {description}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  operator: { flexDirection: 'row', alignItems: 'center' },
  stats: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spacing.small,
  },
  stat: { alignItems: 'center', gap: spacing.xSmall, flexShrink: 1 },
  text: { textAlign: 'center' },
}));
