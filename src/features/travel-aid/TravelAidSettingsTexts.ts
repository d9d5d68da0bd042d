import { translation } from '@/core/translations/commons';

export const TravelAidSettingsTexts = {
  header: {
    accessibility: {
      title: translation('Tilgjengelighet', 'Accessibility', 'Tilgjengelegheit'),
    },
    howTo: {
      title: translation('Viktig å vite', 'Important information', 'Viktig å vite'),
    },
  },
  toggle: {
    title: translation('Reisehjelp', 'Journey Aid', 'Reisehjelp'),
    subText: translation(
      `Reisehjelp er en enklere visning av buss- og trikkeavganger for deg som trenger ekstra støtte på reisen. Der finner du raskt sanntid og neste holdeplass.

- Slå på Reisehjelp med bryteren øverst til høyre.
- Velg holdeplassen din under Avganger.
- Velg riktig buss eller trikk i listen.
- Trykk på Reisehjelp øverst i visningen av avgangen.

Vi utvikler fortsatt denne funksjonen. Fortell oss gjerne hva du synes!`,
      `Journey Aid is a simpler view of bus and tram departures for travellers who need extra support. It gives you quick access to realtime arrival times and the next stop.

- Turn on Journey Aid with the switch at the top right.
- Choose your stop under Departures.
- Choose the right bus or tram from the list.
- Press Journey Aid at the top of the departure's view.

We are still developing this feature. Please tell us what you think!`,
      `Reisehjelp er ei enklare vising av buss- og trikkeavgangar for deg som treng ekstra støtte på reisa. Der finn du raskt sanntid og neste haldeplass.

- Slå på Reisehjelp med brytaren øvst til høgre.
- Vel haldeplassen din under Avgangar.
- Vel rett buss eller trikk i lista.
- Trykk på Reisehjelp øvst i visinga av avgangen.

Vi utviklar framleis denne funksjonen. Fortel oss gjerne kva du synest!`,
    ),
  },
  button: {
    contact: {
      title: translation('Ring kundeservice', 'Call Customer Service', 'Ring kundeservice'),
      a11yHint: translation(
        'Aktivér for å ringe kundeservice',
        'Activate to call customer service',
        'Trykk for å ringe kundeservice',
      ),
    },
    importantInfo: {
      title: translation('Viktig å vite', 'Important information', 'Viktig å vite'),
      a11yHint: translation(
        'Aktivér for å vise informasjonsside',
        'Activate to show information page',
        'Aktivér for å vise informasjonsside',
      ),
    },
  },
  information: {
    howTo: {
      title: translation('Hvordan sende stopp', 'How to send a stop', 'Hvordan sende stopp'),
      content: translation(
        `Når du sender et stoppsignal fra appen, får føreren vite at noen med ekstra behov vil av eller på.

- Velg holdeplassen du reiser fra under Avganger.
- Velg bussen eller trikken i listen.
- Trykk på Reisehjelp i visningen av avgangen.
- Trykk på Send stopp i Reisehjelp.`,
        `When you send a stop signal from the app, the driver is told that someone with extra needs wants to get off or on.

- Choose the stop you travel from under Departures.
- Choose the bus or tram from the list.
- Press Journey Aid in the departure's view.
- Press Send stop in Journey Aid.`,
        `Når du sender eit stoppsignal frå appen, får føraren vite at nokon med ekstra behov vil av eller på.

- Vel haldeplassen du reiser frå under Avgangar.
- Vel bussen eller trikken i lista.
- Trykk på Reisehjelp i visinga av avgangen.
- Trykk på Send stopp i Reisehjelp.`,
      ),
    },
    keepInMind: {
      title: translation('Husk:', 'Keep in mind:', 'Husk:'),
      content: translation(
        `- Følg retningslinjene for å vise at du vil være med: Stå på ledelinjen eller helt fremme på holdeplassen.
- Du kan bare stoppe én buss eller trikk om gangen.
- Et stoppsignal som er sendt, kan ikke trekkes tilbake.`,
        `- Follow the guidelines for showing that you want to board: stand on the tactile guide line or at the front of the stop.
- You can only stop one bus or tram at a time.
- A stop signal that has been sent cannot be withdrawn.`,
        `- Følg retningslinjene for å vise at du vil vere med: Stå på leielinja eller heilt framme på haldeplassen.
- Du kan berre stoppe éin buss eller trikk om gongen.
- Eit stoppsignal som er sendt, kan ikkje trekkjast tilbake.`,
      ),
    },
  },
};
