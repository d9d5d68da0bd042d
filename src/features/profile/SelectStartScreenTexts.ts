import { translation } from '@/core/translations/commons';

export const SelectStartScreenTexts = {
  header: {
    title: translation('Velg startside', 'Select start page', 'Vel startside'),
  },
  options: {
    assistant: translation('Reisesøk', 'Assistant', 'Reisesøk'),
    departures: translation('Avganger', 'Departures', 'Avgangar'),
    ticketing: translation('Billetter', 'Tickets', 'Billettar'),
  },
};
