import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { ExpandableSectionItem } from '@/ui/components/sections/ExpandableSectionItem';
import { HeaderSectionItem } from '@/ui/components/sections/HeaderSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { TravelTokenTexts } from './TravelTokenTexts';

const { faq, faqs, faqsWithoutTravelcard, tokenToggleFaq } = TravelTokenTexts.travelToken;

/** Questions that travellers ask about where their tickets can be used. */
export function FaqSection({ toggleMaxLimit }: { toggleMaxLimit?: number }) {
  const { t } = useTranslation();
  const { disable_travelcard } = useRemoteConfigContext();
  const questions = [
    ...(toggleMaxLimit
      ? [{ question: tokenToggleFaq.question, answer: tokenToggleFaq.answer(toggleMaxLimit) }]
      : []),
    ...(disable_travelcard ? faqsWithoutTravelcard : faqs),
  ];
  return (
    <Section>
      <HeaderSectionItem text={t(faq.title)} />
      {questions.map(({ question, answer }) => (
        <ExpandableSectionItem
          key={t(question)}
          text={t(question)}
          expandContent={<ThemeText isMarkdown>{t(answer)}</ThemeText>}
        />
      ))}
    </Section>
  );
}
