import { useTranslation } from '@/core/translations/commons';
import { useDoOnceOnItemReceived } from '@/core/utils/useDoOnceOnItemReceived';
import { FormFactor } from '@/domain/mobility/enums';
import { CarSharingTexts, MobilityTexts } from '@/domain/mobility/MobilityTexts';
import type { MobilityCarStation } from '@/domain/mobility/types';
import { useOperatorBenefit } from '@/domain/mobility/useOperatorBenefit';
import { Car } from '@/ui/theme/icons/transportation';
import { MobilityStat } from '../operators/MobilityStats';
import { OperatorBenefit } from '../operators/OperatorBenefit';
import type { StationSheetProps } from './BikeStationBottomSheet';
import { CarPreviews } from './CarPreviews';
import { MobilitySheet } from './MobilitySheet';
import { OperatorAppFooter } from './OperatorAppFooter';
import { StationCard } from './StationCard';
import { useCarStationQuery } from './useStationQueries';
import { useSystem } from './useSystem';

/** How many of the shared cars that belong here are free. */
export function CarSharingStationBottomSheet({
  stationId,
  distance,
  onClose,
  onStationReceived,
}: StationSheetProps) {
  const { t } = useTranslation();
  const { data: station, isLoading } = useCarStationQuery(stationId);
  const system = useSystem(station);
  const { operatorBenefit } = useOperatorBenefit(system.operatorId);
  useDoOnceOnItemReceived(onStationReceived, station);
  return (
    <MobilitySheet
      title={t(MobilityTexts.formFactor(FormFactor.Car))}
      onClose={onClose}
      maxHeightValue={0.5}
      isLoading={isLoading}
      errorMessage={station ? undefined : t(CarSharingTexts.loadingFailed)}
      footer={<OperatorAppFooter {...system} />}
    >
      {operatorBenefit ? <OperatorBenefit benefit={operatorBenefit} formFactor={FormFactor.Car} /> : null}
      {station ? (
        <StationCard station={station} distance={distance}>
          <Availability station={station} />
          {station.vehicleTypesAvailable ? (
            <CarPreviews
              stationCapacity={station.capacity}
              vehicleTypesAvailable={station.vehicleTypesAvailable}
            />
          ) : null}
        </StationCard>
      ) : null}
    </MobilitySheet>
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
