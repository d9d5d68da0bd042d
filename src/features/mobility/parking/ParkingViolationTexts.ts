import { type TranslatedText, translation } from '@/core/translations/commons';

const violations: Record<string, TranslatedText | undefined> = {
  no_parking: translation(
    'Forbudsområde / privat tomt',
    'Restricted area / private property',
    'Forbodsområde / privat tomt',
  ),
  blocks_walkway: translation('Sperrer for gående', 'Blocks walkway', 'Sperrar for gåande'),
  blocks_traffic: translation('Hindrer trafikk', 'Blocks traffic', 'Blokkerar trafikk'),
  fallen: translation('Har veltet', 'Has fallen', 'Har velta'),
  in_water: translation('Er i vann', 'Is in water', 'Er i vatn'),
};

export const ParkingViolationTexts = {
  selectViolation: {
    title: translation('Rapporter feilparkering', 'Report parking violation', 'Rapporter feilparkering'),
    nextButton: translation('Neste', 'Next', 'Neste'),
    violationDescription: (code: string) =>
      violations[code] ?? translation('Andre feil', 'Other', 'Andre feil'),
  },
  photo: {
    title: translation('Ta bilde av sykkelen', 'Take a photo of the bike', 'Ta bilete av sykkelen'),
    instruction: translation(
      'Hold ca. 5 meter avstand. Unngå folk i bildet.',
      'Stand approximately 5 meters away. Avoid people in the frame',
      '"Hald ein avstand på omtrent 5 meter. Unngå folk i biletet',
    ),
  },
  imageConfirmation: {
    title: translation(
      'Er du fornøyd med bildet?',
      'Are you satisfied with the photo?',
      'Er du nøgd med biletet?',
    ),
    confirmButton: translation('Ja', 'Yes', 'Ja'),
    retryButton: translation('Ta nytt bilde', 'Retake photo', 'Ta nytt bilete'),
  },
  qr: {
    title: translation('Skann QR-kode', 'Scan the QR code', 'Skann QR-kode'),
    instructions: translation(
      'QR-koden på sykkelstyret innholder informasjon om merke og registreringsnummer på sparkesykkelen.',
      'The QR code on the handlebars contains information about brand and id of the scooter',
      'QR-koden på sykkelstyret inneheld informasjon om merke og registreringsnummer på sparkesykkelen.',
    ),
    scanningNotPossible: translation('Ikke mulig å scanne', 'Not possible to scan', 'Ikkje mogleg å scanne'),
  },
  selectProvider: {
    title: translation('Velg leverandør', 'Select provider', 'Velg leverandør'),
    confirm: translation(
      'Bekreft og send inn rapport',
      'Confirm and submit report',
      'Bekreft og send inn rapport',
    ),
    description: translation(
      'Hvis QR-koden ikke er mulig å scanne kan du oppgi utleiefirmaet manuelt.',
      'If the QR code cannot be scanned, you can enter the provider manually.',
      'Om QR-kode ikkje let seg scanne kan du oppgje utleigefirmaet manuelt',
    ),
    qrFailedDescription: translation(
      'Vi kjenner dessverre ikke igjen QR-koden, men du kan oppgi utleieiefirma manuelt.',
      'Unfortunately, we do not recognize the QR code, but you can enter the provider manually.',
      'Dessverre kjenner vi ikkje igjen QR-koden, men du kan velje utleigefirmaet manuelt.',
    ),
    unknownProvider: translation('Ukjent firma', 'Unknown provider', 'Ukjend firma'),
  },
  vehicleLookup: {
    title: translation('Sparkesykkel funnet', 'Scooter found', 'Sparkesykkel funnen'),
  },
  confirmation: {
    title: translation('Feilparkering rapportert', 'Report sent', 'Feilparkering rapportert'),
    description: (provider?: string) =>
      translation(
        `Feilparkeringen er sendt til ${provider ?? 'operatøren'} og til kommunen.`,
        `The report is sent to ${provider ?? 'the provider'} and the municipality.`,
        `Feilparkeringa er sendt til ${provider ?? 'operatøren'} og til kommunen.`,
      ),
  },
  issue: {
    general: {
      title: translation('Oops!', 'Oops!', 'Oops!'),
      message: translation(
        'Vi fikk ikke til å starte feilrapporteringen denne gangen.',
        'We were unable to start the error reporting this time',
        'Vi fekk ikkje til å starte feilrapporteringa denne gongen.',
      ),
    },
    positionNotGranted: {
      title: translation(
        'Du har blokkert posisjonsdeling',
        'You have blocked location sharing',
        'Du har blokkert posisjonsdeling',
      ),
      message: translation(
        'For å rapportere feilparkering må du gi tilgang til din posisjon.',
        'To report illegal parking, you must provide access to your location.',
        'For å rapportere feilparkering må du tillate deling av posisjonen din',
      ),
      action: translation('Gi tilgang', 'Grant access', 'Gje tilgang'),
    },
    noLocation: {
      title: translation('Oops!', 'Oops!', 'Oops!'),
      message: translation(
        'Vi fikk ikke til å finne posisjonen din. Prøv å bevege deg litt. Lukk appen og åpne den på nytt dersom problemet ikke løser seg.',
        'We were unable to obtain your position. Try to move around a bit. Close the app, and open it again if the problem persists.',
        'Vi fekk ikkje til å finne posisjonen din. Prøv å bevege deg litt. Lukk appen og åpne han på nytt om problemet ikkje løyser seg.',
      ),
    },
    sendReport: {
      title: translation('Oops!', 'Oops!', 'Oops!'),
      message: translation(
        'Vi fikk ikke til å sende feilrapporteringen',
        'We were unable to submit the error report',
        'Vi fekk ikkje til å sende feilrapporteringa.',
      ),
    },
  },
};
