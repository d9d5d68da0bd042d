import { inThreeLanguages } from './inThreeLanguages';

/** Holders of a period ticket ride the first half hour for free, with a code for the operator's app. */
const freeCycling = {
  id: 'free-use',
  formFactors: ['BICYCLE'],
  headingWhenActive: inThreeLanguages('Sykkel er inkludert', 'Sykkel er inkludert', 'Bicycles are included'),
  descriptionWhenActive: inThreeLanguages(
    'De første 30 minuttene er gratis med billetten din.',
    'Dei første 30 minutta er gratis med billetten din.',
    'The first 30 minutes are free with your ticket.',
  ),
  headingWhenNotActive: inThreeLanguages('Sykle gratis', 'Sykle gratis', 'Cycle for free'),
  descriptionWhenNotActive: inThreeLanguages(
    'Med en periodebillett er de første 30 minuttene gratis.',
    'Med ein periodebillett er dei første 30 minutta gratis.',
    'With a period ticket the first 30 minutes are free.',
  ),
  ticketDescription: inThreeLanguages(
    '30 minutter bysykkel er inkludert.',
    '30 minutt bysykkel er inkludert.',
    '30 minutes of city bike are included.',
  ),
  callToAction: {
    url: '{APP_URL}?code={VALUE_CODE}',
    name: inThreeLanguages('Sykle gratis', 'Sykle gratis', 'Cycle for free'),
  },
};

/** They also start scooters for free, without any code. */
const freeUnlock = {
  id: 'free-unlock',
  formFactors: ['SCOOTER'],
  headingWhenActive: inThreeLanguages('Gratis oppstart', 'Gratis oppstart', 'Free to unlock'),
  descriptionWhenActive: inThreeLanguages(
    'Du betaler bare for minuttene.',
    'Du betaler berre for minutta.',
    'You only pay for the minutes.',
  ),
  headingWhenNotActive: inThreeLanguages('Start gratis', 'Start gratis', 'Unlock for free'),
  descriptionWhenNotActive: inThreeLanguages(
    'Med en periodebillett er oppstarten gratis.',
    'Med ein periodebillett er oppstarten gratis.',
    'With a period ticket unlocking is free.',
  ),
  ticketDescription: inThreeLanguages(
    'Gratis oppstart er inkludert.',
    'Gratis oppstart er inkludert.',
    'Free unlocking is included.',
  ),
  callToAction: { url: '' },
};

/** By the operator's id. */
export const operatorBenefits: Record<string, object[]> = {
  storhamnbysykkel: [freeCycling],
  lynvinge: [freeUnlock],
};

export const benefitIdsRequiringValueCode = [freeCycling.id];
