import { translation } from '@/core/translations/commons';

export const TravelAidTexts = {
  close: translation('Lukk Reisehjelp', 'Close Journey Aid', 'Lukk Reisehjelp'),
  stopPlaceHeader: {
    from: translation('Fra:', 'From:', 'Frå:'),
    nextStop: translation('Neste holdeplass:', 'Next stop:', 'Neste haldeplass:'),
    endOfLine: translation('Siste holdeplass:', 'Last stop:', 'Siste haldeplass:'),
  },
  scheduledTime: (time: string) =>
    translation(`Rutetid kl. ${time}`, `Scheduled at ${time}`, `Rutetid kl. ${time}`),
  scheduledTimeA11yLabel: (time: string) =>
    translation(`Rutetid klokken. ${time}`, `Scheduled at ${time}`, `Rutetid klokken. ${time}`),
  stopButton: {
    text: translation('Send stopp', 'Send stop', 'Send stopp'),
    successMessage: translation('Stoppet er sendt!', 'The stop is sent!', 'Stoppet er sendt!'),
    notAvailable: translation(
      'Ikke mulig å sende stopp signal nå',
      'Not possible to send stop signal now',
      'Ikke mogleg å sende stopp signal no',
    ),
  },
  apiError: {
    message: translation(
      'Det oppstod en feil ved henting av reisedata for denne avgangen.',
      'There was a problem loading travel data for this trip.',
      'Det oppstod ein feil då vi prøvde å hente reisedata for denne avgangen.',
    ),
  },
  noEstimatedCallsError: {
    message: translation(
      'Denne reisen har ingen kommende avganger.',
      'This journey has no upcoming departures.',
      'Denne reisa har ingen kommende avgangar.',
    ),
  },
  noRealtimeError: {
    title: translation(
      'Reisehjelp utilgjengelig for avgangen',
      'Journey aid unavailable for this departure',
      'Reisehjelp utilgjengeleg for denne avgangen',
    ),
    message: translation(
      'Vi har ingen kontakt med kjøretøyet. Prøv igjen senere eller velg en annen avgang.',
      'We currently have no contact with the vehicle. Please try again later or choose a different departure.',
      'Vi har ingen kontakt med køyretøyet. Prøv igjen seinare eller velg ein annan avgang.',
    ),
  },
};
