const product = (id: string) => `ORV:PreassignedFareProduct:${id}`;

/** Everything that a ticket can be for. */
export const productIds = {
  single: product('2b90f7d4'),
  hour24: product('47bb613e'),
  night: product('d08c5e19'),
  period7: product('c3e7a925'),
  period30: product('6dd9beab'),
  period180: product('f51b2d68'),
  youth: product('8f351521'),
  carnet: 'ORV:AmountOfPriceUnitProduct:KlippekortBuss',
  boat: product('c4467e3a'),
  boatPeriod: product('5f61ee14'),
  school: product('b7d2046c'),
  scooter: product('19ce83fa'),
};

export type ProductName = keyof typeof productIds;
