/*
 * Holds the wording for viewing and editing a profile, in Bokmål, English and Nynorsk, in that
 * order. `PersonalDetailsForm` takes its labels, errors and result messages from here and turns
 * them into the chosen language with `t`. Most entries are fixed texts; the two that mention a
 * phone number are functions, because the number stands inside the sentence.
 */
import { translation } from '@/core/translations/commons';

/**
 * `PersonalDetailsForm` destructures `personalDetails`, `profileUpdate` and `button` as soon as it
 * is loaded, so these keys must keep their names. Under `email`, `formattingError` belongs to the
 * check made before saving, `unavailableError` to a refused update, and `disabledWithRemoteConfig`
 * stands where the input would be when the field is switched off.
 */
export const EditProfileTexts = {
  header: {
    title: translation('Rediger Min profil', 'Edit My profile', 'Rediger Min profil'),
  },
  noProfile: translation(
    'Det virker ikke som du er logget inn. Vennligst opprett en profil og logg inn.',
    'Looks like you are not logged in. Please create a profile and log in.',
    'Det verkar ikkje som du er logga inn. Ver venleg, lag ein profil og logg inn.',
  ),
  personalDetails: {
    header: translation('Personalia', 'Personal details', 'Personalia'),
    firstName: {
      label: translation('Fornavn', 'First name', 'Fornamn'),
      placeholder: translation('Legg til fornavn', 'Add first name', 'Legg til fornamn'),
    },
    surname: {
      label: translation('Etternavn', 'Surname', 'Etternamn'),
      placeholder: translation('Legg til etternavn', 'Add surname', 'Legg til etternamn'),
    },
    phone: {
      header: translation('Telefon', 'Phone', 'Telefon'),
      // Explains why the number is shown as a fact and not as an input. It is inserted exactly as
      // passed, so the caller formats it first, as `PersonalDetailsForm` does with
      // `formatPhoneNumber`.
      loggedIn: (phone: string) =>
        translation(
          `${phone} kan ikke endres fordi telefonnummeret er brukt til innlogging.`,
          `${phone} cannot be changed because the phone number is used for logging in.`,
          `${phone} kan ikkje endrast, fordi telefonnummeret ditt er brukt til innlogging.`,
        ),
    },
    email: {
      label: translation('E-postadresse', 'E-mail address', 'E-postadresse'),
      placeholder: translation('Legg til e-post', 'Add e-mail address', 'Legg til e-post'),
      formattingError: translation('Feil formatering', 'Wrong formatting', 'Feil formatering'),
      unavailableError: translation(
        'E-postadressen er allerede i bruk',
        'The e-mail address is already in use',
        'E-postadressa er allereie i bruk',
      ),
      disabledWithRemoteConfig: translation(
        'Appen støtter foreløpig ikke lagring av e-postadresse.',
        'The app currently does not support saving your e-mail address.',
        'Appen støttar førebels ikkje lagring av e-postadresse.',
      ),
    },
    error: translation(
      'Vi fikk ikke hentet profilinformasjonen din akkurat nå.',
      'We were not able to retrieve your profile information.',
      'Vi fekk ikkje henta profilinformasjonen din akkurat no.',
    ),
  },
  profileInfo: {
    customerNumber: translation('Kundenummer', 'Customer number', 'Kundenummer'),
    profile: translation('Om profilen', 'About profile', 'Om profilen'),
    loginProvider: translation('Innloggingsmetode', 'Log in provider', 'Innloggingsmetode'),
    // The phone number closes the sentence in all three languages and is neither formatted nor
    // tested here, so the caller must have one, in the form in which it should be read.
    otp: (phone: string) =>
      translation(
        `Engangspassord på SMS til ${phone}`,
        `One-time password on SMS to ${phone}`,
        `Eingongspassord på SMS til ${phone}`,
      ),
  },
  button: {
    save: translation('Lagre', 'Save', 'Lagre'),
    deleteProfile: translation('Slett Min profil', 'Delete My profile', 'Slett Min profil'),
  },
  profileUpdate: {
    success: translation('Profil oppdatert.', 'Profile updated.', 'Profil oppdatert.'),
    error: translation(
      'Vi fikk ikke til å oppdatere din profil. Vennligst prøv igjen.',
      'We could not update you profile. Please try again.',
      'Vi klarte ikkje å oppdatere profilen din. Ver venleg og prøv igjen.',
    ),
  },
};
