import { useEffect, useState } from 'react';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { followDocuments } from '@/platform/firebase/documents';
import { ExpandableSectionItem } from '@/ui/components/sections/ExpandableSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { mapToTips } from './mapToTips';

/** What the operator has to say about tickets in general. One tip is open at a time. */
export function TipsAndInformation() {
  const tips = useTips();
  const [openTip, setOpenTip] = useState<string>();
  return (
    <Section>
      {tips.map(({ id, title, description }) => (
        <ExpandableSectionItem
          key={id}
          text={title}
          textType="body__primary--bold"
          expanded={id === openTip}
          onPress={(isExpanded) => setOpenTip(isExpanded ? id : undefined)}
          expandContent={
            <ThemeText typography="body__secondary" color="secondary" isMarkdown>
              {description}
            </ThemeText>
          }
        />
      ))}
    </Section>
  );
}

/** Those that say something in the app's language, by title. */
function useTips() {
  const { language } = useTranslation();
  const [tips, setTips] = useState<ReturnType<typeof mapToTips>>([]);
  useEffect(
    () =>
      followDocuments('tipsAndInformation', {
        onChange: ({ documents }) => setTips(mapToTips(documents)),
        onError: (error) => console.warn('Tips are no longer followed', error),
      }),
    [],
  );
  return tips
    .map(({ id, title, description }) => ({
      id,
      title: getTextForLanguage(title, language) ?? '',
      description: getTextForLanguage(description, language) ?? '',
    }))
    .filter(({ title, description }) => title && description)
    .sort((a, b) => a.title.localeCompare(b.title, language));
}
