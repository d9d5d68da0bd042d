import { useTranslation } from '@/core/translations/commons';
import { FormFactor } from '@/domain/mobility/enums';
import { CarSharingTexts } from '@/domain/mobility/MobilityTexts';
import type { MobilityCarStation } from '@/domain/mobility/types';
import { Car } from '@/ui/theme/icons/transportation';
import { MobilityStat } from '../operators/MobilityStats';
import { CarPreviews } from './CarPreviews';
import { StationSheet, type StationSheetProps } from './StationSheet';
import { useCarStationQuery } from './useStationQueries';

/** How many of the shared cars that belong here are free. */
export function CarSharingStationBottomSheet({ stationId, ...props }: StationSheetProps) {
  const { t } = useTranslation();
  const { data: station, isLoading } = useCarStationQuery(stationId);
  return (
    <StationSheet
      {...props}
      station={station}
      isLoading={isLoading}
      formFactor={FormFactor.Car}
      maxHeightValue={0.5}
      notFoundText={t(CarSharingTexts.loadingFailed)}
      facts={
        station ? (
          <>
            <Availability station={station} />
            {station.vehicleTypesAvailable ? (
              <CarPreviews
                stationCapacity={station.capacity}
                vehicleTypesAvailable={station.vehicleTypesAvailable}
              />
            ) : null}
          </>
        ) : null
      }
    />
  );
}

function Availability({
  station: { capacity, vehicleTypesAvailable = [] },
}: {
  station: MobilityCarStation;
}) {
  const { t } = useTranslation();
  const { carsAvailable, carsAvailableLabel } = CarSharingTexts.stations;
  const available = vehicleTypesAvailable.reduce((sum, { count }) => sum + count, 0);
  return (
    <MobilityStat
      svg={Car}
      primaryStat={t(carsAvailable(available, capacity))}
      secondaryStat={t(carsAvailableLabel)}
      style={{ flex: 1 }}
    />
  );
}
