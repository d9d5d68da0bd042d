import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

export const LoadingScreenTexts = orgSpecificTranslations(
  {
    error: {
      heading: translation('Noe gikk galt', 'Something went wrong', 'Noko gjekk gale'),
      description: translation(
        'Vi har trøbbel med å starte opp appen. Hvis problemet vedvarer så kan du forsøke å:\n\n  • Forsikre deg om at du har nett\n  • Lukke og åpne appen på nytt\n  • Reinstallere appen\n  • Kontakte kundeservice',
        'We are having trouble starting the app properly. If the problem continues you can try to:\n\n  • Ensure that you have Internet connection\n  • Close and reopen the app\n  • Reinstall the app\n  • Contact customer service',
        'Vi har trøbbel med å starte opp appen. Hvis problemet held fram så kan du forsøke å:\n  • Forsikre deg om at du har nett\n  • Lukke og åpne appen på nytt\n  • Reinstallere appen\n  • Kontakte kundeservice',
      ),
      installId: (id: string) => translation(`Install-id: ${id}`, `Install-id: ${id}`, `Install-id: ${id}`),
      contactButton: {
        text: translation('Kontakt kundeservice', 'Contact customer support', 'Kontakt kundeservice'),
        a11yLabel: translation(
          'Kontakt kundeservice, åpner side i nettleser',
          'Contact customer service, opens page in browser',
          'Kontakt kundeservice, åpner side i nettlesar',
        ),
      },
    },
  },
  {},
);
