import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { useDoOnceOnItemReceived } from '@/core/utils/useDoOnceOnItemReceived';
import { formatRange } from '@/domain/mobility/charge';
import { FormFactor, PropulsionType } from '@/domain/mobility/enums';
import type { AutoSelectedMapItem } from '@/domain/mobility/MapContext';
import { BicycleTexts, MobilityTexts, ScooterTexts } from '@/domain/mobility/MobilityTexts';
import type { MobilityVehicle } from '@/domain/mobility/types';
import { useOperatorBenefit } from '@/domain/mobility/useOperatorBenefit';
import { useVehicleQuery } from '@/domain/mobility/useVehicleQuery';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { BatteryHigh } from '@/ui/theme/icons/mobility';
import { Bicycle } from '@/ui/theme/icons/transportation';
import { ThemedCityBike } from '@/ui/theme/themedIllustrations';
import { BrandingImage } from '../operators/BrandingImage';
import { MobilityStat, MobilityStats } from '../operators/MobilityStats';
import { OperatorBenefit } from '../operators/OperatorBenefit';
import { OperatorNameAndLogo } from '../operators/OperatorNameAndLogo';
import { MobilitySheet } from './MobilitySheet';
import { OperatorAppFooter } from './OperatorAppFooter';
import { PricingPlan } from './PricingPlan';
import { useSheetStyles } from './useSheetStyles';
import { useSystem } from './useSystem';

interface BicycleSheetProps {
  vehicleId: string;
  onClose: () => void;
  onVehicleReceived?: (vehicle: AutoSelectedMapItem) => void;
}

/** A bicycle that stands in the street. */
export function BicycleSheet({ vehicleId, onClose, onVehicleReceived }: BicycleSheetProps) {
  const styles = useSheetStyles();
  const { t } = useTranslation();
  const { data: vehicle, isLoading } = useVehicleQuery(vehicleId);
  const system = useSystem(vehicle, vehicle?.system.operator.name);
  const { operatorBenefit } = useOperatorBenefit(system.operatorId);
  useDoOnceOnItemReceived(onVehicleReceived, vehicle);
  return (
    <MobilitySheet
      title={t(MobilityTexts.formFactor(FormFactor.Bicycle))}
      onClose={onClose}
      maxHeightValue={0.5}
      isLoading={isLoading}
      errorMessage={vehicle ? undefined : t(ScooterTexts.loadingFailed)}
      footer={<OperatorAppFooter {...system} />}
    >
      {operatorBenefit ? <OperatorBenefit benefit={operatorBenefit} formFactor={FormFactor.Bicycle} /> : null}
      {vehicle ? (
        <Section>
          <GenericSectionItem>
            <OperatorNameAndLogo
              operatorName={system.operatorName}
              logoUrl={system.brandLogoUrl}
              style={styles.row}
            />
          </GenericSectionItem>
          <GenericSectionItem>
            <View style={styles.facts}>
              <MobilityStats
                first={<Energy vehicle={vehicle} />}
                second={<PricingPlan operator={system.operatorName} plan={vehicle.pricingPlan} />}
              />
              <BrandingImage logoUrl={system.brandLogoUrl} fallback={<ThemedCityBike />} />
            </View>
          </GenericSectionItem>
        </Section>
      ) : null}
    </MobilitySheet>
  );
}

const electric: PropulsionType[] = [PropulsionType.Electric, PropulsionType.ElectricAssist];

function Energy({ vehicle }: { vehicle: MobilityVehicle }) {
  const { t, language } = useTranslation();
  const { currentFuelPercent, currentRangeMeters, vehicleType } = vehicle;
  const isElectric = electric.some((type) => type === vehicleType.propulsionType);
  return currentFuelPercent && isElectric ? (
    <MobilityStat
      svg={BatteryHigh}
      primaryStat={`${currentFuelPercent}%`}
      secondaryStat={
        currentRangeMeters === undefined
          ? undefined
          : t(MobilityTexts.range(formatRange(currentRangeMeters, language)))
      }
    />
  ) : (
    <MobilityStat svg={Bicycle} primaryStat="" secondaryStat={t(BicycleTexts.humanPoweredBike)} />
  );
}
