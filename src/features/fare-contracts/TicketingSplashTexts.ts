import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

export const TicketingSplashTexts = orgSpecificTranslations(
  {
    header: {
      title: translation('Billetter', 'Tickets', 'Billettar'),
      logo: {
        a11yLabel: translation('Gå til startskjerm', 'Go to home screen', 'Gå til startskjerm'),
      },
    },
    splash: {
      title: translation(
        'Billettkjøp i app kommer snart!',
        'App ticketing on its way!',
        'Billettkjøp i app kjem snart!',
      ),
      paragraph1: translation(
        'Her kan du snart kjøpe og administrere billetter til reisen din! Da vil du ha alt du trenger i en og samme app.',
        'Soon you can purchase and organize tickets for your trips – right here in the app!',
        'Her kan du snart kjøpe og administrere billettar til reisa di! Du vil då ha alt du treng i ein og same app!',
      ),
      betaButtonLabel: translation(
        'Jeg har kode til beta for billettkjøp',
        'I have a code to join the app ticketing beta program',
        'Eg har kode til beta for app-billettar',
      ),
    },
  },
  {},
);
