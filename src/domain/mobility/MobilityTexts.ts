import { translation, type Language } from '@/core/translations/commons';
import { formatNumberToString } from '@/core/utils/formatNumberToString';

export const MobilityTexts = {
  formFactor: (kind: string) =>
    kind === 'SCOOTER'
      ? translation('El-sparkesykkel', 'E-scooter', 'El-sparkesykkel')
      : kind === 'BICYCLE'
        ? translation('Sykkel', 'Bicycle', 'Sykkel')
        : kind === 'CAR'
          ? translation('Bildeling', 'Car sharing', 'Bildeling')
          : translation('Annet', 'Other', 'Annet'),
  photo: {
    header: translation(
      'Ta bilde av sparkesykkelen',
      'Take a photo of the escooter',
      'Ta bilete av sparkesykkelen',
    ),
    subHeader: translation(
      'Hold ca. 5 meter avstand. Unngå folk i bildet',
      'Keep a distence of 5 meters. Avoid capturing people in the photo',
      'Hold ca. 5 meter avstand. Unngå folk i bildet',
    ),
  },
  shmoRequirements: {
    loginBlocker: translation('Logg inn', 'Log in', 'Logg inn'),
    loginBlockerInfoMessage: translation(
      'Du må logge inn og gå gjennom noen steg for å starte turen',
      'You need to log in and go through some steps to start the trip',
      'Du må logge inn og gå gjennom nokre steg for å starte turen',
    ),
    shmoBlockers: translation('Fullfør steg', 'Complete steps', 'Fullfør steg'),
    shmoBlockersInfoMessage: (n: number) =>
      translation(
        `Du må igjennom ${n} steg før du kan starte turen`,
        `You need to go through ${n} steps before you can start the trip`,
        `Du må gå igjennom ${n} steg før du kan starte turen`,
      ),
    location: {
      title: translation('Vi trenger din posisjon', 'We need your location', 'Vi treng posisjonen din'),
      description: translation(
        'Du må gi tilgang til posisjonen din for å bruke elsparkesykkel',
        'You need to give access to your location to use an electric scooter',
        'Du må gi tilgang til posisjonen din for å bruke elsparkesykkel',
      ),
      button: translation('Del posisjon', 'Share location', 'Del posisjon'),
    },
    payment: {
      title: translation(
        'Vi trenger et betalingskort',
        'We need a payment card',
        'Vi treng eit betalingskort',
      ),
      description: translation(
        'Du må legge til et betalingskort for å bruke elsparkesykkel',
        'You need to add a payment card to use an electric scooter',
        'Du må leggje til eit betalingskort for å bruke elsparkesykkel',
      ),
      button: translation('Legg til betalingskort', 'Add payment card', 'Legg til betalingskort'),
    },
    terms: {
      title: translation('Bruksvilkår', 'Terms of use', 'Bruksvilkår'),
      buttonOne: translation('Godta bruksvilkår', 'Accept terms of use', 'Godta bruksvilkår'),
      buttonTwo: translation('Bruksvilkår', 'Terms of use', 'Bruksvilkår'),
    },
  },
  helpText: translation('Trenger du hjelp?', 'Need help?', 'Treng du hjelp?'),
  unknownOperator: translation('Ukjent operatør', 'Unknown operator', 'Ukjend operatør'),
  operatorAppSwitchButton: (name: string) => translation(`Åpne ${name}`, `Open ${name}`, `Åpne ${name}`),
  appMissingAlert: {
    title: (name: string) => translation(`Last ned ${name}`, `Download ${name}`, `Last ned ${name}`),
    text: (name: string) =>
      translation(
        `Det ser ut som du mangler ${name}-appen`,
        `It seems you don't have the ${name} app installed`,
        `Det ser ut som du manglar ${name}-appen`,
      ),
    buttons: {
      cancel: translation('Avbryt', 'Cancel', 'Avbryt'),
      openAppStore: (store: string) => translation(`Åpne ${store}`, `Open ${store}`, `Åpne ${store}`),
    },
  },
  appStore: () =>
    process.env.EXPO_OS === 'ios'
      ? translation('App Store', 'App Store', 'App Store')
      : translation('Play Butikk', 'Play Store', 'Play Butikk'),
  appStoreOpenError: {
    text: (store: string, name: string) =>
      translation(
        `Vi fikk dessverre ikke til å åpne ${store} automatisk. Gå til ${store} og søk etter ${name}-appen`,
        `We could not open ${store}. Please go to ${store} and search for ${name}`,
        `Vi fikk dessverre ikkje opna ${store} automatisk. Gå til ${store} og søk etter ${name}-appen`,
      ),
    button: translation('OK', 'OK', 'OK'),
  },
  onboarding: {
    title: translation(
      'Elsparkesykler og bysykler i kartet 🎉',
      'Electrical scooters and city bikes in map 🎉',
      'Elsparkesyklar og bysyklar i kartet 🎉',
    ),
    body: translation(
      'Nå kan du se elsparkesykler og bysykler i byen i én og samme app. Du skrur på funksjonen i kartet.',
      'You can now see e-scooters and city bikes in the city in one app. You switch the feature on in the map.',
      'No kan du sjå elsparkesyklar og bysyklar i byen i éin og same app. Du skrur på funksjonen i kartet.',
    ),
    button: translation('Den er god!', 'Sounds good!', 'Den er god!'),
    a11yLabel: translation(
      'Nå kan du se elsparkesykler og bysykler i byen i én og samme app. Du skrur på funksjonen i kartet.',
      'You can now see e-scooters and city bikes in the city in one app. You switch the feature on in the map.',
      'No kan du sjå elsparkesyklar og bysyklar i byen i éin og same app. Du skrur på funksjonen i kartet.',
    ),
  },
  filter: {
    selectAll: translation('Alle', 'All', 'Alle'),
  },
  reportParkingViolation: translation(
    'Rapporter som feilparkert',
    'Report as wrongly parked',
    'Rapporter som feilparkert',
  ),
  range: (distance: string) =>
    translation(
      `omtrent ${distance} rekkevidde`,
      `approximately ${distance} range`,
      `omlag ${distance} rekkjevidde`,
    ),
  includedWithTheTicket: translation(
    'Inkludert i billetten',
    'Included with the ticket',
    'Inkludert i billetten',
  ),
  showInMap: translation('Se i kart', 'Show in map', 'Sjå i kart'),
  showInMapA11yLabel: translation(
    'Aktiver for å se i kart',
    'Activate to show in map',
    'Aktiver for å sjå i kart',
  ),
  errorLoadingValueCode: {
    title: translation(
      'Henting av verdikode feilet',
      'Fetching value code failed',
      'Henting av verdikode feila',
    ),
    text: translation(
      'Et problem oppstod ved henting av verdikode. Denne er nødvendig for å få med fordelen over til den andre appen.',
      'A problem occured while fetching the value code. This is required to get the benefit in the other app.',
      'Et problem oppstod ved henting av verdikode. Denne er nødvendig for å få med fordelen over til den andre appen.',
    ),
    retry: translation('Prøv på nytt', 'Try again', 'Prøv på nytt'),
  },
  totalCost: translation('Totalkostnad', 'Total cost', 'Totalkostnad'),
  time: translation('Tid', 'Time', 'Tid'),
  trip: {
    button: {
      start: translation('Start tur', 'Start trip', 'Start tur'),
      startLoading: translation('Starter tur', 'Starting trip', 'Startar tur'),
      end: translation('Avslutt tur', 'End trip', 'Avslutt tur'),
      endLoading: translation('Avslutter tur', 'Ending trip', 'Avsluttar tur'),
      finishTrip: translation('Lukk', 'Close', 'Lukk'),
    },
    endAlert: {
      header: translation('Vil du avslutte turen?', 'Do you want to end the trip?', 'Vil du avslutte turen?'),
      continue: translation('Fortsett turen', 'Continue the trip', 'Hald fram turen'),
      end: translation('Avslutt turen', 'End the trip', 'Avslutt turen'),
    },
    cancelled: translation(
      'Operatøren har avbrutt turen',
      'The operator has cancelled the trip',
      'Operatøren har avbrote turen',
    ),
    mayHaveStarted: translation(
      'Vi vet ikke ennå om turen har startet. Den kan være i gang og koste penger. Kontakt operatøren hvis du ikke får brukt eller avsluttet den.',
      "We don't know yet whether your trip has started. It may be running and cost money. Contact the operator if you can't use or end it.",
      'Vi veit ikkje enno om turen har starta. Han kan vere i gang og koste pengar. Kontakt operatøren om du ikkje får brukt eller avslutta han.',
    ),
    notStarted: translation('Turen startet ikke', 'The trip did not start', 'Turen starta ikkje'),
  },
};

export const ScooterTexts = {
  seeAppForPrices: (name: string) =>
    translation(`Se ${name}-appen for priser`, `See ${name} app for prices`, `Sjå ${name}-appen for prisar`),
  pricingPlan: {
    price: (amount: number, language: Language) => {
      if (amount <= 0) return translation('Gratis oppstart', 'Free to unlock', 'Gratis oppstart');
      const price = formatNumberToString(amount, language);
      return translation(
        `+ ${price} kr for oppstart`,
        `+ ${price} kr to unlock`,
        `+ ${price} kr for å låse opp`,
      );
    },
  },
  loadingFailed: translation(
    'Ops! Vi fant ikke denne sparkesykkelen',
    "Ops! We couldn't find this scooter",
    'Ops! Vi fann ikkje denne sparkesykkelen',
  ),
  range: translation('rekkevidde', 'range', 'rekkjevidde'),
  unlock: translation('opplåsning', 'unlock', 'opplåsing'),
  per: {
    unit: (unit: string) =>
      unit === 'min'
        ? translation('per minutt', 'per minute', 'per minutt')
        : unit === 'km'
          ? translation('per kilometer', 'per kilometer', 'per kilometer')
          : translation('per', 'per', 'per'),
  },
};

export const BicycleTexts = {
  stations: {
    numBikesAvailable: (n: number) =>
      n === 1
        ? translation('ledig sykkel', 'available bike', 'ledig sykkel')
        : translation('ledige sykler', 'available bikes', 'ledige syklar'),
    numDocksAvailable: (n?: number) =>
      n === undefined
        ? translation('', '', '')
        : n === 1
          ? translation('ledig sykkelplass', 'available dock', 'ledig sykkelplass')
          : translation('ledige sykkelplasser', 'available docks', 'ledige sykkelplassar'),
    unknownDocksAvailable: translation('Ukjent antall', 'Unknown', 'Ukjent antal'),
  },
  humanPoweredBike: translation('Sykkel', 'Bicycle', 'Sykkel'),
  loadingFailed: translation(
    'Ops! Vi fant ikke denne sykkelstasjonen',
    "Ops! We couldn't find this bike station",
    'Ops! Vi fann ikkje denne sykkelstasjonen',
  ),
};

export const CarSharingTexts = {
  stations: {
    carsAvailable: (n: number, total?: number) =>
      total === undefined
        ? translation(`${n}`, `${n}`, `${n}`)
        : translation(`${n} av ${total}`, `${n} of ${total}`, `${n} av ${total}`),
    carsAvailableLabel: translation('biler ledig', 'cars available', 'bilar ledige'),
    noCarsAvailable: translation('Ingen ledige biler', 'No available cars', 'Ingen ledige bilar'),
  },
  loadingFailed: translation(
    'Ops! Vi fant ikke denne parkeringen',
    "Ops! We couldn't find this car sharing station",
    'Ops! Vi fann ikkje denne parkeringa',
  ),
  propultionType: (type: string) =>
    type === 'ELECTRIC'
      ? translation('Elektrisk', 'Electric', 'Elektrisk')
      : type === 'COMBUSTION_DIESEL'
        ? translation('Diesel', 'Diesel', 'Diesel')
        : type === 'COMBUSTION'
          ? translation('Bensin', 'Petrol', 'Bensin')
          : type === 'PLUG_IN_HYBRID'
            ? translation('Plug-in hybrid', 'Plug-in hybrid', 'Plug-in hybrid')
            : type === 'HYDROGEN_FUEL_CELL'
              ? translation('Hydrogen', 'Hydrogen', 'Hydrogen')
              : type === 'HYBRID'
                ? translation('Hybrid', 'Hybrid', 'Hybrid')
                : translation('Ukjent drivstofftype', 'Unknown propultion type', 'Ukjent drivstofftype'),
};

export const ParkAndRideTexts = {
  title: translation('Innfartsparkering', "Park'n Ride", 'Innfartsparkering'),
  parkingFor: (kind: string) =>
    kind === 'pedalCycle'
      ? translation('Sykkelparkering', 'Bike parking', 'Sykkelparkering')
      : translation('Bilparkering', 'Car parking', 'Bilparkering'),
  disclaimer: translation(
    'Betaling eller andre vilkår kan gjelde på denne innfartsparkeringen',
    'Payment or other terms and conditions may apply to this parking',
    'Betaling eller andre vilkår kan gjelde på denne innfartsparkeringa',
  ),
  capacity: translation('Plasser totalt', 'Parking spaces', 'Plassar totalt'),
  unknownCapacity: translation('Ukjent antall plasser', 'Unknown number of spaces', 'Ukjend antal plassar'),
};

export const GeofencingZoneExplanations = {
  allowed: {
    title: translation('Tillatt område', 'Allowed Area', 'Tillatt område'),
    description: translation(
      'Her kan du både kjøre og parkere',
      'Here you can both drive and park',
      'Her kan du både køyre og parkere',
    ),
  },
  slow: {
    title: translation('Saktesone', 'Slow Zone', 'Saktesone'),
    description: translation(
      'Farten blir redusert i dette området',
      'The speed will be reduced in this area',
      'Farta vert redusert i dette området',
    ),
  },
  noParking: {
    title: translation('Parkering forbudt-sone', 'No Parking Zone', 'Parkering forboden-sone'),
    description: translation(
      'Du kan ikke parkere i dette området',
      'You cannot park in this area',
      'Du kan ikkje parkere i dette området',
    ),
  },
  noEntry: {
    title: translation('Kjøring forbudt-sone', 'No Riding Zone', 'Kjøring forboden-sone'),
    description: translation(
      'Du kan ikke kjøre inn i dette området',
      'You cannot ride in this area',
      'Du kan ikkje køyre inn i dette området',
    ),
  },
  unspecified: {
    title: translation('Uspesifisert', 'Unspecified', 'Uspesifisert'),
    description: translation(
      'Ingen regler angitt for dette området',
      'No rules defined for this area',
      'Ingen reglar angitt for dette området',
    ),
  },
};

export const GeofencingZoneExtraExplanations = {
  isStationParking: translation(
    'Se etter parkeringssoner i kartet.',
    'Look for parking zones on the map.',
    'Se etter parkeringssoner i kartet.',
  ),
};
