import type { LanguageAndTextType } from '@/core/configuration/types';
import type { StatusName } from '@/ui/theme';
import type { Rule } from '../rules/checkRules';

/** The places where the operator's messages show. */
export enum GlobalMessageContextEnum {
  appAssistant = 'app-assistant',
  appDepartures = 'app-departures',
  appTicketing = 'app-ticketing',
  appPurchaseOverview = 'app-purchase-overview',
  appPurchaseConfirmation = 'app-purchase-confirmation',
  appPurchaseConfirmationBottom = 'app-purchase-confirmation-bottom',
  appFareContractDetails = 'app-fare-contract-details',
  appDepartureDetails = 'app-departure-details',
  appTripDetails = 'app-trip-details',
  appTripResults = 'app-trip-results',
  appServiceDisruptions = 'app-service-disruptions',
  appLogin = 'app-login',
  appLoginPhone = 'app-login-phone',
}

export interface GlobalMessageRecord {
  id: string;
  type: StatusName;
  /** A line of text in place of a box. */
  subtle?: boolean;
  active: true;
  context: GlobalMessageContextEnum[];
  body: LanguageAndTextType[];
  title?: LanguageAndTextType[];
  link?: LanguageAndTextType[];
  linkText?: LanguageAndTextType[];
  isDismissable?: boolean;
  /** Both in milliseconds. */
  startDate?: number;
  endDate?: number;
  rules: Rule[];
}
