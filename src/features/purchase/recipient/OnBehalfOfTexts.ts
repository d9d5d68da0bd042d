import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

export const OnBehalfOfTexts = orgSpecificTranslations(
  {
    chooseReceiver: {
      header: translation('Kjøp for andre', 'Buy for others', 'Kjøp for andre'),
      title: translation(
        'Hvem skal motta billetten?',
        'Who will receive the ticket?',
        'Kven skal få billetten?',
      ),
      description: translation(
        'Husk at mottakeren må ha Orv-appen for å få billetten.',
        'Remember that the person receiving the ticket must have the Orv app to get the ticket.',
        'Husk at mottakaren må ha Orv-appen for å få billetten.',
      ),
    },
    tooManyRecipients: translation(
      'Du kan ikke legge til flere mottakere. Om du ønsker å sende til noen andre, må du fjerne en av mottakerne i listen ovenfor.',
      "You can't add more recipients. If you wish to send to someone else, then you need to remove one of the recipients in the list above.",
      'Du kan ikkje leggje til fleire mottakarar. Om du ønskjer sende til nokon andre, må du fjerne ein av mottakarane i lista ovanfor.',
    ),
    newRecipientLabel: translation('Ny mottaker', 'New recipient', 'Ny mottakar'),
    nameInputLabel: translation('Navn', 'Name', 'Namn'),
    nameInputPlaceholder: translation('Skriv inn navn', 'Enter name', 'Skriv inn namn'),
    sendToOtherButton: translation('Send til noen andre', 'Send to someone else', 'Send til nokon andre'),
    saveCheckBoxLabel: translation(
      'Lagre denne mottakeren til senere',
      'Save this recipient for later',
      'Lagre denne mottakaren til seinare',
    ),
    deleteAlert: {
      title: (recipientName: string) =>
        translation(`Fjern ${recipientName}?`, `Remove ${recipientName}?`, `Fjern ${recipientName}?`),
      message: translation(
        'Er du sikker på at du vil fjerne denne mottakeren?',
        'Are you sure you want to remove this recipient?',
        'Er du sikker på at du vil fjerne denne mottakaren?',
      ),
    },
    errors: {
      fetch_recipients_failed: translation(
        'Kunne ikke laste mottakere',
        "Couldn't retrieve recipients",
        'Kunne ikkje laste mottakarar',
      ),
      no_recipient_selected: translation(
        'Du må velge mottaker',
        'You need to choose recipient',
        'Du må velje mottakar',
      ),
      delete_recipient_failed: translation(
        'Klarte ikke å slette mottaker',
        "Weren't able to delete recipient",
        'Klarte ikkje å slette mottakar',
      ),
      missing_recipient_name: translation(
        'Du må legge inn navn på mottaker',
        'You need too add recipient name',
        'Du må leggja inn namn på mottakar',
      ),
      too_long_recipient_name: translation(
        'Navnet er for langt',
        'The name is too long',
        'Namnet er for langt',
      ),
      name_already_exists: translation(
        'Navnet er allerede tilknyttet en annen mottaker',
        'The name is already used for another recipient',
        'Namnet er allerede knytta til ein annan mottakar',
      ),
    },
  },
  {},
);
