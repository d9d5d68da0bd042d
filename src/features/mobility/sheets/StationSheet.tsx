/*
 * Gives stations of different kinds one common sheet. The caller loads the station and decides the
 * texts, the height and the facts, while this code adds the operator, the benefit and the footer.
 * The facts travel on into StationCard and are shown only when there is a station.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '@/core/translations/commons';
import { useDoOnceOnItemReceived } from '@/core/utils/useDoOnceOnItemReceived';
import type { FormFactor } from '@/domain/mobility/enums';
import type { AutoSelectedMapItem } from '@/domain/mobility/MapContext';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import type { MobilityBikeStation, MobilityCarStation } from '@/domain/mobility/types';
import { useOperatorBenefit } from '@/domain/mobility/useOperatorBenefit';
import { OperatorBenefit } from '../operators/OperatorBenefit';
import { MobilitySheet } from './MobilitySheet';
import { OperatorAppFooter } from './OperatorAppFooter';
import { StationCard } from './StationCard';
import { useSystem } from './useSystem';

/**
 * What a sheet needs from outside when it is opened by id and has to find the station itself.
 */
export interface StationSheetProps {
  stationId: string;
  /** Metres on foot, when known. */
  distance?: number;
  onClose: () => void;
  onStationReceived?: (station: AutoSelectedMapItem) => void;
}

/**
 * The id gives way to the station it led to, so whoever renders this runs the query and passes on
 * both its answer and its loading state.
 */
type Props = Omit<StationSheetProps, 'stationId'> & {
  /**
   * Null and undefined are treated alike: no card is shown, and notFoundText becomes the error
   * message.
   */
  station: MobilityBikeStation | MobilityCarStation | null | undefined;
  isLoading: boolean;
  /** Of what stands there. */
  formFactor: FormFactor;
  maxHeightValue: number;
  notFoundText: string;
  /** What is free there. */
  facts: ReactNode;
  children?: ReactNode;
};

/** A station with the traveller's benefit, and the way into its operator's app. */
export function StationSheet({
  station,
  isLoading,
  formFactor,
  maxHeightValue,
  notFoundText,
  facts,
  distance,
  onClose,
  onStationReceived,
  children,
}: Props) {
  const { t } = useTranslation();
  const system = useSystem(station);
  const { operatorBenefit } = useOperatorBenefit(system.operatorId);
  // Called on each render, also while the station is missing, since a hook may not be placed
  // behind a condition.
  useDoOnceOnItemReceived(onStationReceived, station);
  return (
    <MobilitySheet
      title={t(MobilityTexts.formFactor(formFactor))}
      onClose={onClose}
      maxHeightValue={maxHeightValue}
      isLoading={isLoading}
      errorMessage={station ? undefined : notFoundText}
      footer={<OperatorAppFooter {...system} />}
    >
      {operatorBenefit ? <OperatorBenefit benefit={operatorBenefit} formFactor={formFactor} /> : null}
      {station ? (
        <StationCard station={station} distance={distance}>
          {facts}
        </StationCard>
      ) : null}
      {children}
    </MobilitySheet>
  );
}
