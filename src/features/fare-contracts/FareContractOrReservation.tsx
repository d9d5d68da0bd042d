import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { findReferenceDataById, getReferenceDataName } from '@/core/configuration/referenceData';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { TicketingTexts } from '@/core/translations/TicketingTexts';
import { formatToLongDateTime } from '@/core/utils/dates';
import type { FareContract, Reservation } from '@/domain/ticketing/types';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';

interface FareContractOrReservationProps {
  fcOrReservation: FareContract | Reservation;
  /** The place in a list. */
  index: number;
  /** In milliseconds. */
  now: number;
  /** Without a way to the details. */
  isStatic?: boolean;
  onPressFareContract: () => void;
}

/** A ticket, or a purchase whose payment is under way. */
export const FareContractOrReservation = ({ fcOrReservation, index }: FareContractOrReservationProps) =>
  'transactionId' in fcOrReservation ? (
    <ReservationCard reservation={fcOrReservation} />
  ) : (
    <FareContractCard fareContract={fcOrReservation} testID={`ticket${index}`} />
  );

function FareContractCard({ fareContract, testID }: { fareContract: FareContract; testID: string }) {
  const { t, language } = useTranslation();
  const { preassignedFareProducts } = useFirestoreConfigurationContext();
  const [travelRight] = fareContract.travelRights;
  const product = findReferenceDataById(preassignedFareProducts, travelRight?.fareProductRef ?? '');
  const { validTo, orderId } = FareContractTexts.details;
  return (
    <Section testID={testID}>
      <GenericSectionItem>
        {product ? (
          <ThemeText typography="body__primary--bold">{getReferenceDataName(product, language)}</ThemeText>
        ) : null}
        {travelRight ? (
          <ThemeText>{t(validTo(formatToLongDateTime(travelRight.endDateTime, language)))}</ThemeText>
        ) : null}
        <ThemeText color="secondary">{t(orderId(fareContract.orderId))}</ThemeText>
      </GenericSectionItem>
    </Section>
  );
}

function ReservationCard({ reservation }: { reservation: Reservation }) {
  const { t } = useTranslation();
  const { approved, rejected, reserving, orderId } = TicketingTexts.reservation;
  const status = { CAPTURE: approved, REJECT: rejected }[reservation.paymentStatus ?? ''] ?? reserving;
  return (
    <Section>
      <GenericSectionItem>
        <ThemeText typography="body__primary--bold">{t(status)}</ThemeText>
        <ThemeText color="secondary">{t(orderId(reservation.orderId))}</ThemeText>
      </GenericSectionItem>
    </Section>
  );
}
