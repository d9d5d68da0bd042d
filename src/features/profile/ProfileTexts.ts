/*
 * Holds the wording of the profile screen and of the settings reached from it. The tree follows
 * the screen: `sections` has one branch per section, each with a heading and the texts of its
 * items, while the install ID and the organisation number stand beside it. Each text is given in
 * Bokmål, English and Nynorsk, in that order. Most are fixed when the module loads; those that
 * contain an address, an ID or a number are functions, called with the value and then translated
 * like the rest.
 */
import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';
import { spellOut } from '@/core/utils/spellOut';

/**
 * What is exported is the result of `orgSpecificTranslations`, not the literal itself; the second
 * argument is an empty object, so nothing is added to the base texts here. Screens reach the texts
 * by their path, so moving or renaming a key affects its users. Similar entries have separate
 * uses: under `notifications`, `permissionRequired` points to the phone's settings,
 * `promptRequired` offers to choose permissions, and `permissionError` reports a failure. Under
 * `information`, the `a11yLabel` texts add that a page opens in the browser, which the visible
 * labels don't say.
 */
export const ProfileTexts = orgSpecificTranslations(
  {
    header: {
      title: translation('Min profil', 'My profile', 'Min profil'),
    },
    sections: {
      account: {
        heading: translation('Min konto', 'My account', 'Min konto'),
        linkSectionItems: {
          login: {
            label: translation('Logg inn', 'Log in', 'Logg inn'),
          },
          logout: {
            label: translation('Logg ut', 'Log out', 'Logg ut'),
            confirmTitle: translation(
              'Er du sikker på at du vil logge ut?',
              'Are you sure you want to log out?',
              'Er du sikker på at du vil logge ut?',
            ),
            confirmMessage: translation(
              'Billettene dine blir ikke tilgjengelige i appen etter at du har logget ut. Du får tilgang til dem igjen når du logger inn.',
              'Your tickets will be inaccessible in the app after logging out. You can access them again by logging in.',
              'Billettane dine blir ikkje tilgjengelege i appen etter at du har logga ut. Du får tilgang til dei igjen når du loggar inn.',
            ),
            rideWarning: translation(
              'Du har startet en tur med elsparkesykkel. Den kan fortsette å koste penger, og du kan ikke avslutte den før du logger inn igjen.',
              "You have started an e-scooter trip. It may go on costing money, and you can't end it until you log in again.",
              'Du har starta ein tur med elsparkesykkel. Han kan halde fram med å koste pengar, og du kan ikkje avslutte han før du loggar inn igjen.',
            ),
            alert: {
              cancel: translation('Avbryt', 'Cancel', 'Avbryt'),
              confirm: translation('Logg ut', 'Log out', 'Logg ut'),
            },
          },
          ticketHistory: {
            label: translation('Billetthistorikk', 'Ticket history', 'Billetthistorikk'),
          },
          bonus: {
            label: translation('Bonus', 'Bonus', 'Bonus'),
          },
          paymentMethods: {
            label: translation('Betalingskort', 'Payment cards', 'Betalingskort'),
          },
          editProfile: {
            label: translation('Rediger Min profil', 'Edit My profile', 'Rediger Min profil'),
          },
        },
        infoItems: {
          customerNumber: translation('Kundenummer', 'Customer number', 'Kundenummer'),
          phoneNumber: translation('Telefonnummer', 'Phone number', 'Telefonnummer'),
          claimsError: translation(
            'Det oppstod et problem ved lasting av kontoen din.',
            'There was a problem loading your account.',
            'Det oppstod eit problem ved lasting av kontoen din.',
          ),
        },
      },
      newFeatures: {
        heading: translation('Ny funksjonalitet', 'New features', 'Ny funksjonalitet'),
        departures: translation(
          'Prøv den nye avgangsvisningen',
          'Try the new departure view',
          'Prøv den nye avgangsvisinga',
        ),
        assistant: translation(
          'Prøv det nye reisesøket',
          'Try the new travel search engine',
          'Prøv det nye reisesøket',
        ),
        map: translation('Prøv den nye kartsiden', 'Try the new map page', 'Prøv den nye kartsida'),
      },
      settings: {
        heading: translation('Innstillinger', 'Settings', 'Innstillingar'),
        linkSectionItems: {
          userProfile: {
            label: translation('Standard reisende', 'Default traveller', 'Standard reisande'),
          },
          travelToken: {
            label: translation(
              'Bruk billett på Zolkort / mobil',
              'Use ticket on Zolcard / phone',
              'Bruk billett på Zolkort / mobil',
            ),
            labelWithoutTravelcard: translation(
              'Bruk billett på mobil',
              'Use ticket on phone',
              'Bruk billett på mobil',
            ),
          },
          appearance: {
            label: translation('Utseende', 'Appearance', 'Utsjånad'),
          },
          startScreen: {
            label: translation('Startside', 'Start page', 'Startside'),
          },
          language: {
            label: translation('Språk', 'Language', 'Språk'),
          },
          privacy: {
            label: translation('Personvern', 'Privacy', 'Personvern'),
          },
          notifications: {
            label: translation('Varslinger', 'Notifications', 'Varslingar'),
            heading: translation('Varslinger', 'Notifications', 'Varslingar'),
            modesHeading: translation('Varslingstype', 'Notification type', 'Varslingstype'),
            groupsHeading: translation('Varslinger', 'Notifications', 'Varslingar'),
            pushToggle: {
              text: translation('Push-varslinger', 'Push notifications', 'Push-varslingar'),
              subText: translation(
                'Tillat at Orv sender varslinger til denne telefonen.',
                'Allow Orv to send notifications to this phone.',
                'Tillet Orv å sende varslingar til denne telefonen.',
              ),
            },
            emailToggle: {
              text: translation('E-post', 'E-mail', 'E-post'),
              // Names the address that notifications will go to, so it can be built only once that
              // address is known. The argument isn't tested: with '' the English text would break
              // off after 'notifications to'. `noEmailPlaceholder` is the fixed counterpart for a
              // traveller without an address and speaks of 'your e-mail' instead. The caller has
              // to choose between the two, and a change in the wording of one should be carried
              // over to the other.
              subText: (email: string) =>
                translation(
                  `Tillat at Orv sender varslinger til ${email}`,
                  `Allow Orv to send notifications to ${email}`,
                  `Tillet Orv å sende varslingar til ${email}`,
                ),
              noEmailPlaceholder: translation(
                'Tillat at Orv sender varslinger til e-posten din.',
                'Allow Orv to send notifications to your e-mail.',
                'Tillet Orv å sende varslingar til e-posten din.',
              ),
            },
            button: translation('Legg til e-postadresse', 'Add e-mail address', 'Legg til e-postadresse'),
            loginRequired: {
              title: translation('Krever innlogging', 'Login required', 'Krev innlogging'),
              message: translation(
                'Logg inn for å bruke varslinger på e-post.',
                'Log in to use e-mail notifications.',
                'Logg inn for å bruke varslingar på e-post.',
              ),
            },
            emailRequired: {
              title: translation('E-post mangler', 'E-mail missing', 'E-post manglar'),
              message: translation(
                'Legg til e-post på Min profil for å bruke varslinger på e-post.',
                'Add e-mail to my profile to use e-mail notifications.',
                'Legg til e-post på Min profil for å bruke varslingar på e-post.',
              ),
              action: translation('Legg til e-postadresse', 'Add e-mail address', 'Legg til e-postadresse'),
            },
            permissionRequired: {
              title: translation('Krever tillatelse', 'Permission required', 'Krev løyve'),
              message: translation(
                'Skru på varslinger i telefoninnstillingene for å motta varslinger fra Orv.',
                'Enable notifications in Settings to receive notifications from Orv.',
                'Skru på varslingar i telefoninnstillingane for å få varslingar frå Orv.',
              ),
              action: translation('Åpne innstillinger', 'Open Settings', 'Opne innstillingar'),
            },
            promptRequired: {
              title: translation('Krever tillatelse', 'Permission required', 'Krev løyve'),
              message: translation(
                'Du må tillate appen å sende deg varslinger for å få beskjed før billettene dine utløper.',
                'You have to allow the app to send you notifications to be informed before your tickets expire.',
                'Du må tillate appen å sende deg varslingar for å få beskjed før billettane dine går ut.',
              ),
              action: translation('Velg tillatelser', 'Choose permissions', 'Vel løyve'),
            },
            permissionError: {
              title: translation('Oops!', 'Whoops!', 'Oops!'),
              message: translation(
                'Det har oppstått en feil. Prøv igjen senere 🤞',
                'An error ocurred. Please try again later 🤞',
                'Det har skjedd ein feil. Prøv igjen seinare 🤞',
              ),
            },
          },
          enrollment: {
            label: translation('Invitasjonskode', 'Invitation code', 'Invitasjonskode'),
          },
          travelAid: {
            label: translation('Tilgjengelighet', 'Accessibility', 'Tilgjengelegheit'),
          },
        },
      },
      favorites: {
        heading: translation('Favoritter', 'Favourites', 'Favorittar'),
        linkSectionItems: {
          places: {
            label: translation('Steder', 'Locations', 'Stadar'),
            a11yHint: translation(
              'Aktivér for å redigere steder',
              'Activate to edit locations',
              'Aktivér for å redigere stadar',
            ),
          },
          departures: {
            label: translation('Avganger', 'Departures', 'Avgangar'),
            a11yHint: translation(
              'Aktivér for å redigere favorittavganger',
              'Activate to edit favourite departures',
              'Aktivér for å redigere favorittavgangar',
            ),
          },
          frontpageFavourites: {
            label: translation('Avganger på forsiden', 'Dashboard departures', 'Avgangar på framsida'),
            a11yHint: translation(
              'Aktivér for å redigere favorittavganger på forsiden',
              'Activate to edit front page favourite departures',
              'Aktivér for å redigere favorittavgangar på framsida',
            ),
          },
        },
      },
      privacy: {
        heading: translation('Personvern', 'Privacy', 'Personvern'),
        linkSectionItems: {
          privacy: {
            label: translation('Personvernerklæring', 'Privacy statement', 'Personvernerklæring'),
            a11yHint: translation(
              'Aktivér for å lese personvernerklæringen på ekstern side',
              'Activate to read our privacy statement (external content)',
              'Aktivér for å lese personvernerklæringa på ekstern side',
            ),
          },
          permissionRequired: {
            title: translation('Krever tillatelse', 'Permission required', 'Krev løyve'),
            message: translation(
              'Skru på Bluetooth for å dele reisevanene dine.',
              'Enable Bluetooth to share your travel habits.',
              'Skru på Bluetooth for å dele reisevanane dine.',
            ),
            action: translation('Åpne innstillinger', 'Open Settings', 'Opne innstillingar'),
          },
          clearHistory: {
            label: translation('Tøm søkehistorikk', 'Clear search history', 'Tøm søkehistorikk'),
            a11yHint: translation(
              'Aktivér for å tømme tidligere søk',
              'Activate to clear previous searches',
              'Aktivér for å tømme tidlegare søk',
            ),
            confirmTitle: translation(
              'Er du sikker på at du vil slette søkehistorikken din?',
              'Are you sure you want to delete your search history?',
              'Er du sikker på at du vil slette søkehistorikken din?',
            ),
            alert: {
              cancel: translation('Avbryt', 'Cancel', 'Avbryt'),
              confirm: translation('Tøm historikk', 'Clear history', 'Tøm historikk'),
            },
          },
        },
      },
      information: {
        heading: translation('Info og priser', 'Info and prices', 'Info og prisar'),
        linkSectionItems: {
          ticketing: {
            label: translation('Billetter', 'Ticketing', 'Billettar'),
            a11yLabel: translation(
              'Billetter, åpner side i nettleser',
              'Ticketing, opens page in browser',
              'Billettar, opnar side i nettlesar',
            ),
          },
          terms: {
            label: translation('Vilkår', 'Terms', 'Vilkår'),
            a11yLabel: translation(
              'Vilkår, åpner side i nettleser',
              'Terms, opens page in browser',
              'Vilkår, opnar side i nettlesar',
            ),
          },
          inspection: {
            label: translation('Billettkontroll', 'Ticket inspection', 'Billettkontroll'),
            a11yLabel: translation(
              'Billettkontroll, åpner side i nettleser',
              'Ticket inspection, opens page in browser',
              'Billettkontroll, opnar side i nettlesar',
            ),
          },
          refund: {
            label: translation('Refusjon', 'Refunds', 'Refusjon'),
            a11yLabel: translation(
              'Refusjon, åpner side i nettleser',
              'Refund, opens page in browser',
              'Refusjon, opnar side i nettlesar',
            ),
          },
          accessibilityStatement: {
            label: translation(
              'Tilgjengelighetserklæring',
              'Accessibility statement',
              'Tilgjengelegheitserklæring',
            ),
            a11yLabel: translation(
              'Tilgjengelighetserklæring, åpner side i nettleser',
              'Accessibility statement, opens page in browser',
              'Tilgjengelegheitserklæring, opnar side i nettlesar',
            ),
          },
        },
      },
    },
    installId: {
      // The text is the same in all three languages, but `translation` still takes one for each.
      // The ID is inserted unchanged, so 'ab12' is shown as 'ID: ab12'. This is the version for
      // the eye; the one below is for the screen reader, and both should be given the same ID.
      label: (installId: string) => translation(`ID: ${installId}`, `ID: ${installId}`, `ID: ${installId}`),
      // Differs from `label` only in that the ID passes through `spellOut`, as the customer number
      // does in `DeleteProfileTexts`, because an ID is to be heard character by character and not
      // as a word. It belongs in an accessibility label and not on the screen. Pass the plain ID,
      // since the spelling out happens here, once for each language.
      a11yLabel: (installId: string) =>
        translation(`ID: ${spellOut(installId)}`, `ID: ${spellOut(installId)}`, `ID: ${spellOut(installId)}`),
      wasCopiedAlert: translation(
        'ID ble kopiert til utklippstavlen!',
        'ID was copied to clipboard!',
        'ID vart kopiert til utklippstavla!',
      ),
      a11yHint: translation(
        'Trykk for å kopiere ID-en. Den brukes til teknisk feilsøking',
        'Press to copy the id. This is used for technical debugging',
        'Trykk for å kopiere ID-en. Han blir brukt til teknisk feilsøking',
      ),
    },
    // The short form for the screen, where only the abbreviation differs: '123' gives 'Org.nr:
    // 123' in both kinds of Norwegian and 'Org.no: 123' in English. The number is a string and is
    // inserted as it stands, so any grouping of its digits has to be done by the caller.
    orgNumber: (organisationNumber: string) =>
      translation(
        `Org.nr: ${organisationNumber}`,
        `Org.no: ${organisationNumber}`,
        `Org.nr: ${organisationNumber}`,
      ),
    // The counterpart of `orgNumber` for the screen reader, with the abbreviation written out in
    // full, since 'Org.nr' is awkward to hear: '123' gives 'Organisation number 123' in English.
    // Unlike the install ID, the number doesn't pass through `spellOut` here, so how its digits
    // are separated depends on the string that the caller passes.
    orgNumberA11yLabel: (organisationNumber: string) =>
      translation(
        `Organisasjonsnummer ${organisationNumber}`,
        `Organisation number ${organisationNumber}`,
        `Organisasjonsnummer ${organisationNumber}`,
      ),
  },
  {},
);
