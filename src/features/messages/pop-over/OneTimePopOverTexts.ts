import { translation } from '@/core/translations/commons';

export const OneTimePopOverTexts = {
  'trip-search-flexible-transport-dismissed': {
    heading: translation('Filter er slått av', 'Filter is turned off', 'Filter er slått av'),
    text: translation(
      'Tips om bestillingstransport kan skrus på igjen i filter.',
      'Flexible transport travel suggestions can be turned on again in filters.',
      'Tips om bestillingstransport kan skruast på igjen i filter.',
    ),
  },
  'on-behalf-of-new-feature-introduction': {
    heading: translation('Nyhet!', 'New!', 'Nyhet!'),
    text: translation('Kjøp til noen andre.', 'Buy for someone else.', 'Kjøp til nokon andre.'),
  },
  'on-behalf-of-sent-tickets-button': {
    heading: translation(
      'Leter du etter sendte billetter?',
      'Looking for sent tickets?',
      'Leitar du etter sende billettar?',
    ),
    text: translation(
      'Oversikt over sendte billetter finner du her.',
      'You can see the tickets you have sent here.',
      'Oversikt over sende billettar finn du her.',
    ),
  },
};

export type OneTimePopOverKey = keyof typeof OneTimePopOverTexts;
