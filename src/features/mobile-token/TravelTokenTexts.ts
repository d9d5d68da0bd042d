/*
 * Supplies the wording for showing and switching the token that carries the tickets, each text in
 * Bokmål, English and Nynorsk, in that order. The branch travelToken covers the header, the
 * notices about remaining switches and the questions with their answers, while toggleToken covers
 * the choice between card and phone. Most entries are finished translations that go straight to t.
 * Those that depend on a number or a date are functions, which must be called first and whose
 * result then goes to t. The addresses from editionSettings are put into their texts once, when
 * this module is loaded.
 */
import { translation } from '@/core/translations/commons';
import { editionSettings } from '@/core/translations/editionSettings';
import { orgSpecificTranslations } from '@/core/translations/orgSpecificTranslations';

/**
 * Several texts exist twice, with and without the travel card. The lists faqs and
 * faqsWithoutTravelcard repeat the entries on e-mail login and on further questions word for word,
 * so an edit to one belongs in the other as well. In radioBox.zolCard, a11yLabel is the title and
 * the description joined by a full stop, and has to follow both. The text noTravelCard holds a
 * link in Markdown form, which plain text would show with its brackets. The suffix for this device
 * brings its own leading space, since it is appended directly to a name: "Tablet (this device)".
 */
export const TravelTokenTexts = orgSpecificTranslations(
  {
    travelToken: {
      header: {
        title: translation(
          'Bruk billett på Zolkort / mobil',
          'Use ticket on Zolcard / phone',
          'Bruk billett på Zolkort / mobil',
        ),
        titleWithoutTravelcard: translation(
          'Bruk billett på mobil',
          'Use ticket on phone',
          'Bruk billett på mobil',
        ),
      },
      changeTokenButton: translation(
        'Bytt mellom Zolkort / mobil',
        'Switch between Zolcard / phone',
        'Byt mellom Zolkort / mobil',
      ),
      changeTokenWithoutTravelcardButton: translation(
        'Bytt mellom mobiler',
        'Switch between phones',
        'Byt mellom mobilar',
      ),
      // For two or more switches left. The count is what remains, not what has been used: with 1
      // of 4 used the caller passes 3, which gives "You have 3 switches left." and, on a new line,
      // when more will come. Neither argument is checked or formatted here, so 1 would give "1
      // switches", and the date has to arrive as readable text in the user's language. The word
      // "left" matters beyond the wording, because the tests of the selection screen wait for it
      // to know that the count has been loaded.
      toggleCountLimitInfo: (count: number, date: string) =>
        translation(
          `Du har ${count} bytter igjen.\nFlere bytter blir tilgjengelig ${date}.`,
          `You have ${count} switches left. \nMore will be available on ${date}.`,
          `Du har ${count} bytte igjen.\nFleire bytte blir tilgjengeleg ${date}.`,
        ),
      // For exactly one switch left, as after 3 of 4. It is separate because the noun changes in
      // number in Bokmål ("bytter" to "bytte") and in English ("switches" to "switch"), whereas in
      // Nynorsk "bytte" serves for both. The 1 is written into the sentence, so only the date is
      // passed. The second line is the same as in toggleCountLimitInfo and should be kept in step
      // with it, or the notice would change its wording as the count goes down.
      oneToggleCountLeftInfo: (date: string) =>
        translation(
          `Du har 1 bytte igjen.\nFlere bytter blir tilgjengelig ${date}.`,
          `You have 1 switch left. \nMore will be available on ${date}.`,
          `Du har 1 bytte igjen.\nFleire bytte blir tilgjengeleg ${date}.`,
        ),
      // For no switches left. The Norwegian sentences are phrased differently, as "you cannot
      // switch any more times", so putting 0 into toggleCountLimitInfo would not give the same
      // text. The tests expect this notice also when more has been used than the limit allows: 6
      // of 4 leaves -2, and the profile still says "You have no switches left." A caller must
      // therefore choose it for negative remainders too, not just for 0.
      zeroToggleCountLeftInfo: (date: string) =>
        translation(
          `Du kan ikke bytte flere ganger.\nFlere bytter blir tilgjengelig ${date}.`,
          `You have no switches left. \nMore will be available on ${date}.`,
          `Du kan ikkje bytte fleire gongar.\nFleire bytte blir tilgjengeleg ${date}.`,
        ),
      faq: {
        title: translation('Ofte stilte spørsmål', 'Frequently asked questions', 'Ofte stilte spørsmål'),
      },
      faqs: [
        {
          question: translation(
            'Hva skjer om jeg mister Zolkortet eller mobilen?',
            'What happens if I lose my Zolcard or phone?',
            'Kva skjer om eg mistar Zolkortet eller mobilen?',
          ),
          answer: translation(
            'Billetten ligger trygt lagret på Min profil. Du kan velge å bruke den på en annen mobil eller et annet Zolkort.',
            'Your ticket is safely stored in My profile. You can choose to use it on another phone or Zolcard.',
            'Billetten ligg trygt lagra på Min profil. Du kan velje å bruke han på ein annan mobil eller eit anna Zolkort.',
          ),
        },
        {
          question: translation(
            'Kan jeg bruke billetten på både Zolkort og mobil samtidig?',
            'Can I use the ticket on both Zolcard and mobile phone at the same time?',
            'Kan eg bruke billetten på både Zolkort og mobil samtidig?',
          ),
          answer: translation(
            'Nei, du kan bare bruke billetten på ett sted om gangen, og du kan ikke dele den med andre reisende.',
            'No, you can only use the ticket in one place at a time, and you cannot share it with other travellers.',
            'Nei, du kan berre bruke billetten på éin stad om gongen, og du kan ikkje dele han med andre reisande.',
          ),
        },
        {
          question: translation(
            'Kan jeg reise uten Zolkort eller mobil?',
            'Can I travel without my Zolcard or phone?',
            'Kan eg reise utan Zolkort eller mobil?',
          ),
          answer: translation(
            'Du må alltid ha med deg Zolkortet eller mobilen du har valgt å bruke billetten på.',
            'You must always bring the Zolcard or phone that you have chosen for your ticket.',
            'Du må alltid ha med deg Zolkortet eller mobilen du har valt å bruke billetten på.',
          ),
        },
        {
          question: translation(
            'Jeg får ikke logget inn i appen Orv med e-post',
            'I can not log into the Orv app with e-mail',
            'Eg får ikkje logga inn i appen Orv med e-post',
          ),
          answer: translation(
            'Det er for tiden ikke mulig å logge inn med e-post. Du kan fortsette å bruke Zolkortet, eller opprette en ny profil med mobilnummeret som innlogging. Billettene blir ikke flyttet til den nye profilen. Kundeservice kan refundere dem hvis du likevel vil ha en ny profil.',
            'It is currently not possible to log in with e-mail. You can keep using your Zolcard, or create a new profile with your phone number as login. Your tickets will not be moved to the new profile. Customer service can refund them if you still want a new profile.',
            'Det er for tida ikkje mogleg å logge inn med e-post. Du kan halde fram med å bruke Zolkortet, eller opprette ein ny profil med mobilnummeret som innlogging. Billettane blir ikkje flytta til den nye profilen. Kundeservice kan refundere dei om du likevel vil ha ein ny profil.',
          ),
        },
        {
          question: translation(
            'Har du flere spørsmål om billettkjøp?',
            'Do you have any other questions about ticket purchases?',
            'Har du fleire spørsmål om billettkjøp?',
          ),
          answer: translation(
            `Se flere måter å kontakte oss på ${editionSettings.contactPage.nb}`,
            `See more ways to contact us at ${editionSettings.contactPage.en}`,
            `Sjå fleire måtar å kontakte oss på ${editionSettings.contactPage.nb}`,
          ),
        },
      ],
      faqsWithoutTravelcard: [
        {
          question: translation(
            'Hva skjer om jeg mister mobilen?',
            'What happens if I lose my phone?',
            'Kva skjer om eg mistar mobilen?',
          ),
          answer: translation(
            'Billetten ligger trygt lagret på Min profil. Du kan velge å bruke den på en annen mobil.',
            'Your ticket is safely stored in My profile. You can choose to use it on another phone.',
            'Billetten ligg trygt lagra på Min profil. Du kan velje å bruke han på ein annan mobil.',
          ),
        },
        {
          question: translation(
            'Kan jeg bruke billetten på flere mobiler samtidig?',
            'Can I use the ticket on several mobile phones at the same time?',
            'Kan eg bruke billetten på fleire mobilar samtidig?',
          ),
          answer: translation(
            'Nei, du kan bare bruke billetten på ett sted om gangen, og du kan ikke dele den med andre reisende.',
            'No, you can only use the ticket in one place at a time, and you cannot share it with other travellers.',
            'Nei, du kan berre bruke billetten på éin stad om gongen, og du kan ikkje dele han med andre reisande.',
          ),
        },
        {
          question: translation(
            'Kan jeg reise uten mobil?',
            'Can I travel without my phone?',
            'Kan eg reise utan mobil?',
          ),
          answer: translation(
            'Du må alltid ha med deg mobilen du har valgt å bruke billetten på.',
            'You must always bring the phone that you have chosen for your ticket.',
            'Du må alltid ha med deg mobilen du har valt å bruke billetten på.',
          ),
        },
        {
          question: translation(
            'Jeg får ikke logget inn i appen Orv med e-post',
            'I can not log into the Orv app with e-mail',
            'Eg får ikkje logga inn i appen Orv med e-post',
          ),
          answer: translation(
            'Det er for tiden ikke mulig å logge inn med e-post. Du kan fortsette å bruke Zolkortet, eller opprette en ny profil med mobilnummeret som innlogging. Billettene blir ikke flyttet til den nye profilen. Kundeservice kan refundere dem hvis du likevel vil ha en ny profil.',
            'It is currently not possible to log in with e-mail. You can keep using your Zolcard, or create a new profile with your phone number as login. Your tickets will not be moved to the new profile. Customer service can refund them if you still want a new profile.',
            'Det er for tida ikkje mogleg å logge inn med e-post. Du kan halde fram med å bruke Zolkortet, eller opprette ein ny profil med mobilnummeret som innlogging. Billettane blir ikkje flytta til den nye profilen. Kundeservice kan refundere dei om du likevel vil ha ein ny profil.',
          ),
        },
        {
          question: translation(
            'Har du flere spørsmål om billettkjøp?',
            'Do you have any other questions about ticket purchases?',
            'Har du fleire spørsmål om billettkjøp?',
          ),
          answer: translation(
            `Se flere måter å kontakte oss på ${editionSettings.contactPage.nb}`,
            `See more ways to contact us at ${editionSettings.contactPage.en}`,
            `Sjå fleire måtar å kontakte oss på ${editionSettings.contactPage.nb}`,
          ),
        },
      ],
      tokenToggleFaq: {
        question: translation(
          'Hvor mange ganger kan jeg bytte?',
          'How many times can I switch?',
          'Kor mange gonger kan eg byte?',
        ),
        // Takes the whole monthly allowance, not what remains: with a limit of 4 and 1 used it
        // still says "up to 4 times a month", while the notices above say 3. This answer is a
        // function, unlike those in faqs, so the entry stands outside that list; code that hands
        // each answer of the list directly to t could not handle it. The text promises new
        // switches on the first day of every month, which has to agree with the date in the
        // notices; the tests expect getFirstOfNextMonth to give that day.
        answer: (toggleMaxLimit: number) =>
          translation(
            `Du kan bytte inntil ${toggleMaxLimit} ganger i måneden. Du får nye bytter den første dagen i hver måned. Du må være ferdig med å bytte før du går om bord, og du kan ikke bytte mens du reiser.`,
            `You can switch up to ${toggleMaxLimit} times a month. You get new switches on the first day of every month. You must finish switching before boarding, and you cannot switch while travelling.`,
            `Du kan byte inntil ${toggleMaxLimit} gonger i månaden. Du får nye byte den første dagen i kvar månad. Du må vere ferdig med å byte før du går om bord, og du kan ikkje byte medan du reiser.`,
          ),
      },
    },
    toggleToken: {
      title: translation(
        'Bytt mellom Zolkort / mobil',
        'Switch between Zolcard / phone',
        'Byt mellom Zolkort / mobil',
      ),
      titleWithoutTravelcard: translation(
        'Bytt mellom mobiler',
        'Switch between phones',
        'Byt mellom mobiltelefonar',
      ),
      radioBox: {
        zolCard: {
          title: translation('Zolkort', 'Zolcard', 'Zolkort'),
          description: translation(
            'Les av Zolkortet ditt på holdeplass eller om bord. Kortet leses av ved kontroll.',
            'Validate your Zolcard at the bus stop or on board. The card will be scanned in a ticket inspection.',
            'Les av Zolkortet ditt på stoppestaden eller om bord. Kortet lesast av ved kontroll.',
          ),
          a11yLabel: translation(
            'Zolkort. Les av Zolkortet ditt på holdeplass eller om bord. Kortet leses av ved kontroll.',
            'Zolcard. Validate your Zolcard at the bus stop or on board. The card will be scanned in a ticket inspection.',
            'Zolkort. Les av Zolkortet ditt på stoppestaden eller om bord. Kortet lesast av ved kontroll.',
          ),
          a11yHint: translation(
            'Aktivér for å velge Zolkort.',
            'Activate to select Zolcard',
            'Aktivér for å velje Zolkort.',
          ),
        },
        phone: {
          title: translation('Mobil', 'Phone', 'Mobil'),
          description: translation(
            'Gå om bord med mobilen. Mobilen vises frem ved kontroll.',
            'Board with your phone. Present the phone for ticket inspection.',
            'Gå om bord med mobiltelefonen din. Mobilen visast fram ved kontroll.',
          ),
          a11yLabel: translation(
            'Mobil. Gå om bord med mobilen. Mobilen vises frem ved kontroll.',
            'Board with your phone. Present the phone for ticket inspection.',
            'Mobil. Gå om bord med mobiltelefonen din. Mobilen visast fram ved kontroll.',
          ),
          a11yHint: translation(
            'Aktivér for å velge mobil.',
            'Activate to select phone',
            'Aktivér for å velje mobil.',
          ),
          selection: {
            heading: translation('Velg enhet', 'Select device', 'Vel eining'),
            thisDeviceSuffix: translation(' (denne enheten)', ' (this device)', ' (denne eininga)'),
          },
        },
      },
      saveButton: translation('Bekreft valg', 'Confirm selection', 'Bekreft val'),
      noTravelCard: translation(
        `Du har ikke et Zolkort registrert. Hvis du ønsker å bruke Zolkort kan du legge til dette på din profil i [nettbutikken](${editionSettings.webShopUrl}).`,
        `You have no Zolcard registered, if you wish to use Zolcard as travel token you may add this to your profile in the [webshop](${editionSettings.webShopUrl}).`,
        `Du har ikkje eit Zolkort registrert. Hvis du ønskjer å bruke Zolkort kan du legge til dette på profilen din i [nettbutikken](${editionSettings.webShopUrl}).`,
      ),
      noMobileToken: translation(
        'Vi forsøker å klargjøre din mobil til å kunne bruke billettene på den, men det ser ut som det tar litt tid. Du kan sjekke om du har nettilgang og hvis ikke så vil appen forsøke på nytt neste gang du får tilgang.',
        "We're trying to get your phone ready for ticket usage, but it seems like it's taking some time. Check that your device is connected to the internet, if not we'll try again once the internet connection is restored.",
        'Vi forsøker å klargjere mobilen din til å bruke billettane, men det ser ut til at det tar litt tid. Sjekk om du har tilkopling til internett, og hvis ikkje vil appen prøve på nytt neste gong du får tilkopling.',
      ),
      unnamedDevice: translation('Enhet uten navn', 'Unnamed device', 'Eining utan namn'),
    },
  },
  {},
);
