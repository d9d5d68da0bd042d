import { translation } from '@/core/translations/commons';

const STORE_NAME = process.env.EXPO_OS === 'android' ? 'Play Store' : 'App Store';

export const UpgradeSplashTexts = {
  title: translation('Du må oppdatere appen!', 'You have to update the app!', 'Du må oppdatere appen!'),
  paragraph1: translation(
    `Kjøp av billetter er noe vi jobber hyppig med. Siden vi har gjort endringer på hvordan kjøp fungerer, må du oppdatere til nyeste versjon av appen i ${STORE_NAME}.`,
    `Ticket purchasing is a feature which is rapidly evolving. Since we've done some changes to how ticketing works, you will have to update to the latest version of the app at the ${STORE_NAME}.`,
    `Kjøp av billetter er noko vi jobber hyppig med. Då vi har gjort endringer på korleis kjøp fungerer, må du oppdatere til nyeste versjon av appen i ${STORE_NAME}.`,
  ),
};
