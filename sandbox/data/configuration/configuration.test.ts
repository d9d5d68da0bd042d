import { expect, test, vi } from 'vitest';
import { z } from 'zod';
import * as appSettings from '../../../src/core/configuration/schemas/appSettings';
import * as fareProductTypes from '../../../src/core/configuration/schemas/fareProductTypes';
import * as mobility from '../../../src/core/configuration/schemas/mobility';
import { ReferenceData } from '../../../src/core/configuration/schemas/referenceData';
import { Other, PaymentTypes } from '../../../src/core/configuration/schemas/salesSettings';
import { TravelSearchFilters } from '../../../src/core/configuration/schemas/travelSearch';
import { createConfiguration } from './configuration';

// It needs a phone, or a browser.
vi.mock('../../../src/core/error-reporting/errorReporting', () => ({ notifyBugsnag: vi.fn() }));

const jsonText = z.string().transform((text) => JSON.parse(text));

const schemas: Record<string, z.ZodType> = {
  referenceData: z.record(z.string(), jsonText).pipe(ReferenceData),
  other: Other,
  paymentTypes: PaymentTypes,
  fareProductTypeConfigs: z.object({
    fareProductTypeConfigs: z.array(fareProductTypes.FareProductTypeConfig),
    fareProductGroups: z.array(fareProductTypes.FareProductGroup),
  }),
  travelSearchFilters: TravelSearchFilters,
  appTexts: appSettings.AppTexts,
  urls: appSettings.ConfigurableLinks,
  mobility: z.object({
    operators: z.array(mobility.MobilityOperator),
    scooterFaqs: z.array(mobility.ScooterFaq),
    scooterConsentLines: z.array(mobility.ScooterConsentLine),
    bonusProducts: z.array(mobility.BonusProduct),
    bonusTexts: mobility.BonusTexts,
    benefitIdsRequiringValueCode: z.array(mobility.OperatorBenefitId),
  }),
  harborConnectionOverrides: appSettings.HarborConnectionOverrides,
  notificationConfig: appSettings.NotificationConfig,
  stopSignalButtonConfig: appSettings.StopSignalButtonConfig,
};

const documents = createConfiguration('http://127.0.0.1');

test('the app finds every document that it looks for', () => {
  expect(Object.keys(documents).toSorted()).toEqual(Object.keys(schemas).toSorted());
});

test.each(Object.entries(documents))('the app understands all of "%s"', (id, content) => {
  const understood = schemas[id]!.parse(content);
  const whole = id === 'referenceData' ? z.record(z.string(), jsonText).parse(content) : content;
  expect(understood).toMatchObject(whole);
});
