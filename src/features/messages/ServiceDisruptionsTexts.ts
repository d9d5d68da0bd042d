/*
 * Holds the wording that leads travellers to the website's overview of disruptions.
 */
import { translation } from '@/core/translations/commons';
import { editionSettings } from '@/core/translations/editionSettings';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

/**
 * The button shows serviceDisruptionPage from the edition's settings in all three languages, so it
 * stays the same when the language changes; only its hint is translated. The setting is read once,
 * when the module loads. The body ends in a colon because the button is meant to follow it.
 */
export const ServiceDisruptionsTexts = orgSpecificTranslations(
  {
    header: {
      title: translation('Statusmeldinger', 'Status messages', 'Statusmeldingar'),
    },
    body: translation(
      'Fullstendig oversikt over endringer, forsinkelser og avvik finner du på våre nettsider:',
      'You will find a complete overview of changes, delays, and deviations on our website.:',
      'Fullstendig oversikt over endringar, forseinkingar og avvik finn du på våre nettsider:',
    ),
    button: {
      text: translation(
        editionSettings.serviceDisruptionPage,
        editionSettings.serviceDisruptionPage,
        editionSettings.serviceDisruptionPage,
      ),
      a11yHint: translation(
        'Naviger til oversikt over driftsavvik i et nettleservindu',
        'Navigate to an overview of service disruptions in a browser window',
        'Naviger til ei oversikt over driftsavvik i eit nettlesarvindauge',
      ),
    },
  },
  {},
);
