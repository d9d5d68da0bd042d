import { z } from 'zod';
import { codeText, ifKnown, orElse } from '@/core/api/readAnswer';
import { parseDate } from '@/core/utils/dates';
import { FareContractState, TravelRightDirection, TravelRightStatus } from './types';

/** Documents hold dates, and answers their texts. */
const time = z.preprocess((value) => (typeof value === 'string' ? parseDate(value) : value), z.date());

/** A number as a text, which is empty when it isn't known. */
const numeral = orElse(codeText, '');

// Whoever has paid for a ticket needs to see it. So it is left out only when a field is wrong that tells whose it is, or
// for whom, when and where it is valid.

/** One journey with a ticket for several. */
export const UsedAccessType = z.object({ startDateTime: time, endDateTime: time });

export const TravelRightType = z.object({
  id: ifKnown(z.string()),
  customerAccountId: ifKnown(z.string()),
  status: z.enum(TravelRightStatus).optional(),
  fareProductRef: z.string(),
  startDateTime: time,
  endDateTime: time,
  usageValidityPeriodRef: ifKnown(z.string()),
  /** Who travels: a category such as "adult". */
  userProfileRef: z.string().optional(),
  authorityRef: ifKnown(z.string()),
  /** From the first to the last. */
  tariffZoneRefs: z.array(z.string()).optional(),
  fareZoneRefs: ifKnown(z.array(z.string())),
  /** A boat ticket is valid between two harbours. */
  startPointRef: z.string().optional(),
  endPointRef: z.string().optional(),
  direction: codeText.pipe(z.enum(TravelRightDirection)).optional(),
  /** Only carnets have it. */
  maximumNumberOfAccesses: z.number().optional(),
  numberOfUsedAccesses: z.number().optional(),
  usedAccesses: z.array(UsedAccessType).optional(),
  schoolName: z.string().optional(),
  /** Whom it is for, where no category tells it. */
  travelerName: z.string().optional(),
});

export const FareContractType = z.object({
  created: time,
  id: z.string(),
  /** Who travels with it. */
  customerAccountId: z.string(),
  orderId: z.string(),
  /** Of a trip with a shared scooter. Tickets may have an empty one. */
  bookingId: z.guid().or(z.literal('')).optional(),
  /** As the operator names them, in any case. */
  paymentType: orElse(z.array(z.string()), []),
  /** What an inspector scans when there is no travel token. */
  qrCode: ifKnown(z.string()),
  state: z.enum(FareContractState),
  totalAmount: numeral,
  totalTaxAmount: numeral,
  travelRights: z.array(TravelRightType).min(1),
  /** A receipt is asked for with it. */
  version: numeral,
  purchasedBy: ifKnown(z.string()),
});

export const TicketListType = z.object({ fareContracts: z.array(z.unknown()) });

/** What a list of tickets tells of each, also of those that this app can't read. */
export const OrderedType = z.object({ orderId: z.string() });

/** Only what tells it from others has to be right: a purchase that went missing could be paid twice. */
export const ReservationType = z.object({
  created: z.date(),
  orderId: z.string().min(1),
  /** The payment is cancelled by these two. */
  paymentId: ifKnown(z.number()),
  transactionId: ifKnown(z.number()),
  /** One of `PaymentType`, or newer than this app. */
  paymentType: ifKnown(z.number()),
  /** "CAPTURE" is paid, "REJECT" refused; "CANCEL" and "CREDIT" were given up. */
  paymentStatus: ifKnown(z.string()),
  /** Where it is paid. */
  url: ifKnown(z.string()),
  /** Whom the ticket is for. */
  customerAccountId: ifKnown(z.string()),
});

export const CustomerProfileType = z.object({
  /** They see what is not for everybody yet. */
  debug: ifKnown(z.boolean()),
  subAccounts: ifKnown(z.array(z.string())),
});

export const RefundOptionsType = z.object({ is_refundable: z.boolean() });

export const ReceiptType = z.object({ reference: codeText.pipe(z.string().min(1)) });

/** The answer to a change of a ticket, whose record tells the rest. Anything will do but a failure or a web page. */
export const DoneType = z.unknown().refine((answer) => {
  if (typeof answer === 'string') return !answer.trimStart().startsWith('<');
  return !answer || !['error_code', 'upstreamError'].some((field) => Object.hasOwn(answer, field));
});
