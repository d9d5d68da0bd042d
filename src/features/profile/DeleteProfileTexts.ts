/*
 * Holds the wording for deleting a profile, from the explanation and the button to the
 * confirmation and the error. Each text is given in Bokmål, English and Nynorsk, in that order.
 * All are fixed when the module loads except the button's spoken label, which depends on the
 * customer number. The warnings about active tickets and a started scooter trip are entries of
 * their own, so the code that shows the dialog has to choose when they apply.
 */
import { translation } from '@/core/translations/commons';
import { spellOut } from '@/core/utils/spellOut';

export const DeleteProfileTexts = {
  header: {
    title: translation('Slett Min profil', 'Delete My profile', 'Slett Min profil'),
  },
  deleteInfo: translation(
    'Når du sletter Min Profil vil alle dine lagrede data slettes. Du mister også tilgang på billett- og kjøpshistorikk, kvitteringer og dine innstillinger.',
    'When you delete My Profile, all your stored data will be deleted. You will also lose access to recent tickets, receipts and settings',
    'Dersom du slettar Min Profil vil alle dine lagra data bli sletta. Du mistar òg tilgang til billett- og kjøpshistorikk, kvitteringar og innstillingane dine.',
  ),
  // Builds the label anew on each call and returns all three languages, so the caller still has to
  // pass the result through `t`. The number is optional: without it, the sentence speaks of the
  // customer profile alone.
  buttonA11ytext: (customerNumber?: string) => {
    // `spellOut` runs only for a number that isn't empty. Undefined and '' pass straight through
    // and count as false in both templates below, which then leave out the whole phrase about the
    // customer number, not just the digits.
    const spoken = customerNumber && spellOut(customerNumber);
    // One sentence serves as both Bokmål and Nynorsk, as the first and third arguments below. A
    // change here alters both; wording that differs between them would need a second string.
    const norwegian = `Aktiver for å slette kundeprofil ${spoken ? `med kundenummer ${spoken}` : ''}`;
    return translation(
      norwegian,
      `Activate to delete customer profile ${spoken ? `with customer number ${spoken}` : ''}`,
      norwegian,
    );
  },
  unableToDeleteWithFareContracts: translation(
    'Kan ikke slette Min profil mens du har aktive billetter. Kontakt Orv kundeservice for refusjon eller vent til billettene har utløpt.',
    'Unable to delete My profile while you have active tickets. Please contact customer support to refund or wait until tickets expire.',
    'Det er ikkje mogleg å slette Min profil mens du har aktive billettar. Kontakt Orv kundeservice for refusjon eller vent til billettane har gått ut.',
  ),
  customerNumber: translation('Kundenummer', 'Customer number', 'Kundenummer'),
  deleteConfirmation: {
    title: translation('Slett Min profil', 'Delete My profile', 'Slett Min Profil'),
    message: translation(
      'Dette vil slette brukerprofilen din og alle dine lagrede data.',
      'This will erase you user profile and all your stored data.',
      'Dette vil slette brukarprofilen din og alle lagra data.',
    ),
    rideWarning: translation(
      'Du har startet en tur med elsparkesykkel. Den kan fortsette å koste penger, og du kan ikke avslutte den når profilen er slettet.',
      "You have started an e-scooter trip. It may go on costing money, and you can't end it once your profile is deleted.",
      'Du har starta ein tur med elsparkesykkel. Han kan halde fram med å koste pengar, og du kan ikkje avslutte han når profilen er sletta.',
    ),
    confirm: translation('OK', 'OK', 'OK'),
    cancel: translation('Avbryt', 'Cancel', 'Avbryt'),
  },
  deleteError: {
    title: translation('Feil ved sletting', 'Error when deleting', 'Feil ved sletting'),
    message: translation(
      'Det oppstod en  feil når vi prøvde å slette Min profil. Prøv igjen senere, og hvis det ikke hjelper, vennligst kontakt kundeservice.',
      'An error occurred when we tried deleting My profile. Try again later and if it still does not work, please contact customer service.',
      'Det oppsto ein feil då vi prøvde å slette Min profil. Prøv igjen seinare, og dersom det framleis ikkje fungerer, ver venleg og kontakt kundeservice.',
    ),
  },
};
