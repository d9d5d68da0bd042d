import type { LanguageAndTextType } from '@/core/configuration/types';
import type { Rule } from '../rules/checkRules';

/** What pressing an announcement does. */
export enum ActionType {
  /** Opens a page of somebody else. */
  external = 'external',
  deeplink = 'deeplink',
  /** Shows the whole text. */
  bottom_sheet = 'bottom_sheet',
}

export interface AnnouncementRecord {
  id: string;
  active: true;
  summaryTitle?: LanguageAndTextType[];
  summary: LanguageAndTextType[];
  /** Addresses of pictures. */
  summaryImage?: string;
  fullTitle: LanguageAndTextType[];
  body: LanguageAndTextType[];
  mainImage?: string;
  isDismissable?: boolean;
  /** Both in milliseconds. */
  startDate?: number;
  endDate?: number;
  rules: Rule[];
  actionButton: { label?: LanguageAndTextType[]; url?: string; actionType: ActionType };
}
