import { useState } from 'react';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useTranslation } from '@/core/translations/commons';
import { FormFactor } from '@/domain/mobility/enums';
import { BicycleTexts } from '@/domain/mobility/MobilityTexts';
import { getAvailableVehicles } from '@/domain/mobility/rentals';
import type { MobilityBikeStation } from '@/domain/mobility/types';
import { Parking } from '@/ui/theme/icons/places';
import { Bicycle } from '@/ui/theme/icons/transportation';
import { ThemedCityBike } from '@/ui/theme/themedIllustrations';
import { findRelevantBonusProduct } from '../bonus/findRelevantBonusProduct';
import { PayWithBonusPointsCheckbox } from '../bonus/PayWithBonusPointsCheckbox';
import { BrandingImage } from '../operators/BrandingImage';
import { MobilityStat, MobilityStats } from '../operators/MobilityStats';
import { StationSheet, type StationSheetProps } from './StationSheet';
import { useBikeStationQuery } from './useStationQueries';
import { useSystem } from './useSystem';

/** How many city bikes there are, and places to leave one. */
export function BikeStationBottomSheet({ stationId, ...props }: StationSheetProps) {
  const { t } = useTranslation();
  const { data: station, isLoading } = useBikeStationQuery(stationId);
  const { operatorId, brandLogoUrl } = useSystem(station);
  return (
    <StationSheet
      {...props}
      station={station}
      isLoading={isLoading}
      formFactor={FormFactor.Bicycle}
      maxHeightValue={0.6}
      notFoundText={t(BicycleTexts.loadingFailed)}
      facts={
        station ? (
          <>
            <Availability station={station} />
            <BrandingImage logoUrl={brandLogoUrl} fallback={<ThemedCityBike />} />
          </>
        ) : null
      }
    >
      <BonusCheckbox operatorId={operatorId} />
    </StationSheet>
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
