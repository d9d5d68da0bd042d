/*
 * Holds the wording for asking travellers what they think: the rating, the alternatives to tick,
 * the thanks and the ways to say more.
 */
import { translation } from '@/core/translations/commons';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

/**
 * Texts come as Bokmål, English and Nynorsk, in that order. The hints under a11yHints are keyed by
 * the present state but tell what a press will do: checked holds the hint for unchecking,
 * unchecked the one for checking. Swapping them would mislead those who use a screen reader. Under
 * additionalFeedback, text is the question, and the two buttons name different places to turn to:
 * the app team or customer support.
 */
export const FeedbackTexts = orgSpecificTranslations(
  {
    alternatives: {
      a11yHints: {
        checked: translation(
          'Aktivér for å fjerne markeringen på dette alternativet.',
          'Activate to uncheck this alternative.',
          'Aktivér for å fjerne markeringa på alternativet.',
        ),
        unchecked: translation(
          'Aktivér for å velge dette alternativet.',
          'Activate to check this alternative.',
          'Aktivér for å velje dette alternativet.',
        ),
      },
    },
    goodOrBadTexts: {
      good: translation('Bra', 'Good', 'Bra'),
      bad: translation('Dårlig', 'Bad', 'Dårleg'),
      doNotShowAgain: translation(
        'Ikke vis dette spørsmålet igjen',
        'Do not show this question again',
        'Ikkje vis dette spørsmålet igjen',
      ),
    },
    submitText: {
      submitFeedback: translation('Send tilbakemelding', 'Submit feedback', 'Send tilbakemelding'),
    },
    submittedText: {
      thanks: translation(
        'Takk for tilbakemeldingen! 🎉',
        'Thanks for the feedback! 🎉',
        'Takk for tilbakemeldinga! 🎉',
      ),
    },
    additionalFeedback: {
      text: translation(
        'Mer på hjertet? Vi hører gjerne fra deg!',
        'Additional thoughts? Please tell us!',
        'Meir på hjartet? Vi ønsker å høyre frå deg!',
      ),
      intercomButton: translation('Snakk med app-teamet', 'Chat with the app team', 'Snakk med app-teamet'),
      contactsheetButton: translation(
        'Kontakt kundeservice',
        'Contact customer support',
        'Kontakt kundeservice',
      ),
    },
  },
  {},
);
