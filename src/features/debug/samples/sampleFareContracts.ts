import { addDays } from 'date-fns/addDays';
import { PaymentType } from '@/core/payment/PaymentType';
import {
  type FareContract,
  FareContractState,
  type Reservation,
  type TravelRight,
  TravelRightDirection,
  TravelRightStatus,
} from '@/domain/ticketing/types';

const ACCOUNT = 'Zq4vT9mKx2LbW7nRc8HdPy3GsJf6';
const ORDER = 'KXWTMJ4E';
const CARNET = '5f0c2a7e-91d4-4b38-a6c1-2e7d90b4f813';
const customerAccountId = `ORV:CustomerAccount:${ACCOUNT}`;

/** Looks like the code of a ticket, and opens nothing. */
const SAMPLE_CODE =
  'pU3KGCUwux1tEyze1iN7LtkeP3IfyxlxF0SU1kk8nVw0YL4xIB5p/tqg7ui5mX9cfCmZ/a/lkyU81lSvTfrXFC' +
  'egrrP+6SMvivIhH57kkcWxC+y1Vjv8Hm+TQn7LyP4pVeXNjkbcjtS3wnZNKlpNdncG+F2GkAJK1r2jQBvpyMs=';

const toPurchasePackage = (code: string) => `ORV:CustomerPurchasePackage:${code}`;
const toProduct = (code: string) => `ORV:PreassignedFareProduct:${code}`;

/** A purchase that waits for Vipps. */
export const createSampleReservation = (now: Date, accountId?: string): Reservation => ({
  created: now,
  customerAccountId: accountId,
  orderId: 'BHQ7NZ2D',
  paymentId: 482_913,
  transactionId: 730_268,
  paymentStatus: 'CREATE',
  paymentType: PaymentType.Vipps,
  url: 'https://terminal.example/test?merchantId=12345678&transactionId=730268',
});

/** A ticket in many states. They differ in what they are for, and share their id and order. */
export function createSampleFareContracts(now: Date): FareContract[] {
  const carnetAccess = (firstDay: number, lastDay: number) => [
    { startDateTime: addDays(now, firstDay), endDateTime: addDays(now, lastDay) },
  ];

  const baseRight = {
    customerAccountId,
    authorityRef: 'ORV:Authority:2',
    startDateTime: addDays(now, -1),
    endDateTime: addDays(now, 11),
    status: TravelRightStatus.ACTIVATED,
    usageValidityPeriodRef: '',
    userProfileRef: 'ORV:UserProfile:8ee842e3',
    direction: TravelRightDirection.Unspecified,
  };
  const carnetRight = {
    fareProductRef: 'ORV:AmountOfPriceUnitProduct:KlippekortBuss',
    maximumNumberOfAccesses: 10,
    numberOfUsedAccesses: 1,
  };

  const createFareContract = (
    travelRights: (Partial<TravelRight> & Pick<TravelRight, 'id' | 'fareProductRef'>)[],
    state = FareContractState.Activated,
  ): FareContract => ({
    created: now,
    customerAccountId,
    purchasedBy: customerAccountId,
    id: `ORV:FareContract:${ORDER}-${ACCOUNT}`,
    orderId: ORDER,
    paymentType: ['VISA'],
    qrCode: SAMPLE_CODE,
    state,
    totalAmount: '1755.00',
    totalTaxAmount: '188.04',
    version: '1',
    travelRights: travelRights.map((right) => ({ ...baseRight, ...right })),
  });

  return [
    createFareContract([
      {
        id: toPurchasePackage('a1f47c20'),
        fareProductRef: toProduct('6dd9beab'),
        tariffZoneRefs: ['ORV:TariffZone:1', 'ORV:TariffZone:2', 'ORV:TariffZone:3'],
      },
    ]),
    createFareContract([{ id: toPurchasePackage('b83e05d9'), fareProductRef: toProduct('8f351521') }]),
    createFareContract([
      {
        id: toPurchasePackage('a1f47c20'),
        fareProductRef: toProduct('c4467e3a'),
        direction: TravelRightDirection.Forwards,
        startPointRef: 'NSR:StopPlace:74007',
        endPointRef: 'NSR:StopPlace:40114',
      },
    ]),
    createFareContract([
      {
        id: toPurchasePackage('c6d19b74'),
        fareProductRef: toProduct('5f61ee14'),
        direction: TravelRightDirection.Both,
        startPointRef: 'NSR:StopPlace:74006',
        endPointRef: 'NSR:StopPlace:74009',
      },
    ]),
    createFareContract([
      { ...carnetRight, id: toPurchasePackage(`${CARNET}-1`), usedAccesses: carnetAccess(-5, -4) },
      { ...carnetRight, id: toPurchasePackage(`${CARNET}-2`), usedAccesses: carnetAccess(-2, 1) },
    ]),
    createFareContract(
      [
        {
          ...carnetRight,
          id: toPurchasePackage(`${CARNET}-1`),
          maximumNumberOfAccesses: 50,
          numberOfUsedAccesses: 3,
          status: TravelRightStatus.RESERVED,
          usedAccesses: carnetAccess(-2, -1),
        },
      ],
      FareContractState.NotActivated,
    ),
    createFareContract([{ id: toPurchasePackage('b83e05d9'), fareProductRef: toProduct('47bb613e') }]),
  ];
}
