import { translation } from '@/core/translations/commons';

export const CancelledDepartureTexts = {
  message: translation(
    'Avgangen fra denne holdeplassen er kansellert.',
    'The departure from this stop has been cancelled.',
    'Avgangen frå denne haldeplassen er kansellert.',
  ),
  cancelled: translation('Kansellert', 'Cancelled', 'Kansellert'),
};
