import { useState } from 'react';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useTranslation } from '@/core/translations/commons';
import { useDoOnceOnItemReceived } from '@/core/utils/useDoOnceOnItemReceived';
import { FormFactor } from '@/domain/mobility/enums';
import type { AutoSelectedMapItem } from '@/domain/mobility/MapContext';
import { BicycleTexts, MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { getAvailableVehicles } from '@/domain/mobility/rentals';
import type { MobilityBikeStation } from '@/domain/mobility/types';
import { useOperatorBenefit } from '@/domain/mobility/useOperatorBenefit';
import { Parking } from '@/ui/theme/icons/places';
import { Bicycle } from '@/ui/theme/icons/transportation';
import { ThemedCityBike } from '@/ui/theme/themedIllustrations';
import { findRelevantBonusProduct } from '../bonus/findRelevantBonusProduct';
import { PayWithBonusPointsCheckbox } from '../bonus/PayWithBonusPointsCheckbox';
import { BrandingImage } from '../operators/BrandingImage';
import { MobilityStat, MobilityStats } from '../operators/MobilityStats';
import { OperatorBenefit } from '../operators/OperatorBenefit';
import { MobilitySheet } from './MobilitySheet';
import { OperatorAppFooter } from './OperatorAppFooter';
import { StationCard } from './StationCard';
import { useBikeStationQuery } from './useStationQueries';
import { useSystem } from './useSystem';

export interface StationSheetProps {
  stationId: string;
  /** Metres on foot, when known. */
  distance?: number;
  onClose: () => void;
  onStationReceived?: (station: AutoSelectedMapItem) => void;
}

/** How many city bikes there are, and places to leave one. */
export function BikeStationBottomSheet({
  stationId,
  distance,
  onClose,
  onStationReceived,
}: StationSheetProps) {
  const { t } = useTranslation();
  const { data: station, isLoading } = useBikeStationQuery(stationId);
  const system = useSystem(station);
  const { operatorBenefit } = useOperatorBenefit(system.operatorId);
  useDoOnceOnItemReceived(onStationReceived, station);
  return (
    <MobilitySheet
      title={t(MobilityTexts.formFactor(FormFactor.Bicycle))}
      onClose={onClose}
      maxHeightValue={0.6}
      isLoading={isLoading}
      errorMessage={station ? undefined : t(BicycleTexts.loadingFailed)}
      footer={<OperatorAppFooter {...system} />}
    >
      {operatorBenefit ? <OperatorBenefit benefit={operatorBenefit} formFactor={FormFactor.Bicycle} /> : null}
      {station ? (
        <StationCard station={station} distance={distance}>
          <Availability station={station} />
          <BrandingImage logoUrl={system.brandLogoUrl} fallback={<ThemedCityBike />} />
        </StationCard>
      ) : null}
      <BonusCheckbox operatorId={system.operatorId} />
    </MobilitySheet>
  );
}

function Availability({
  station: { vehicleTypesAvailable, numDocksAvailable },
}: {
  station: MobilityBikeStation;
}) {
  const { t } = useTranslation();
  const texts = BicycleTexts.stations;
  const bikes = getAvailableVehicles(vehicleTypesAvailable, FormFactor.Bicycle, FormFactor.CargoBicycle);
  return (
    <MobilityStats
      first={
        <MobilityStat svg={Bicycle} primaryStat={bikes} secondaryStat={t(texts.numBikesAvailable(bikes))} />
      }
      second={
        <MobilityStat
          svg={Parking}
          primaryStat={numDocksAvailable ?? t(texts.unknownDocksAvailable)}
          secondaryStat={t(texts.numDocksAvailable(numDocksAvailable))}
        />
      }
    />
  );
}

/** The traveller's wish to pay with points, where the operator takes them. */
function BonusCheckbox({ operatorId }: { operatorId: string }) {
  const [isChecked, setIsChecked] = useState(false);
  const { isBonusProgramEnabled } = useFeatureTogglesContext();
  const { bonusProducts } = useFirestoreConfigurationContext();
  const bonusProduct = findRelevantBonusProduct(bonusProducts, operatorId, FormFactor.Bicycle);
  return isBonusProgramEnabled && bonusProduct ? (
    <PayWithBonusPointsCheckbox
      bonusProduct={bonusProduct}
      isChecked={isChecked}
      onPress={() => setIsChecked(!isChecked)}
    />
  ) : null;
}
