import { translation } from '@/core/translations/commons';

export const TravelFromToTexts = {
  travelFrom: { title: translation('Reis fra', 'Travel from', 'Reis frå') },
  travelTo: { title: translation('Reis til', 'Travel to', 'Reis til') },
};
