import { translation } from '@/core/translations/commons';

export const DatePickerSheetTexts = {
  heading: translation('Velg dato og tid', 'Select date and time', 'Vel dato og tid'),
};
