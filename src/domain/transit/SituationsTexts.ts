import { translation } from '@/core/translations/commons';

export const SituationsTexts = {
  a11yLabel: {
    error: translation('Med kritiske advarsler', 'With critical warnings', 'Med kritiske merknader'),
    warning: translation('Med advarsler', 'With warnings', 'Med merknader'),
    info: translation('Med ekstra info', 'With extra information', 'Med ekstra info'),
  },
  bottomSheet: {
    title: {
      info: translation('Informasjon', 'Information', 'Informasjon'),
      warning: translation('Advarsel', 'Warning', 'Advarsel'),
      error: translation('Feil', 'Error', 'Feil'),
    },
    button: translation('Lukk', 'Close', 'Lukk'),
    validity: {
      from: (startTime: string) =>
        translation(`Gyldig fra ${startTime}`, `Valid from ${startTime}`, `Gyldig frå ${startTime}`),
      to: (endTime: string) =>
        translation(`Gyldig til ${endTime}`, `Valid to ${endTime}`, `Gyldig til ${endTime}`),
      fromAndTo: (startTime: string, endTime: string) =>
        translation(
          `Gyldig fra ${startTime} til ${endTime}`,
          `Valid from ${startTime} to ${endTime}`,
          `Gyldig frå ${startTime} til ${endTime}`,
        ),
    },
  },
};
