import { translation } from '@/core/translations/commons';

export const NotificationPermissionTexts = {
  title: translation(
    'Få varslinger før billetten din utløper',
    'Get notifications before your ticket expires',
    'Få varsel før billetten din går ut',
  ),
  description: translation(
    'Du kan tillate appen å sende deg varslinger for å få beskjed før billettene dine utløper.',
    'You can allow the app to send you notifications to be informed before your tickets expire.',
    'Du kan tillate appen å sende deg varsel for å bli informert før billettane dine går ut.',
  ),
  button: translation('Velg tillatelser', 'Choose permissions', 'Vel løyve'),
};
