import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';

interface ExternalLinkSectionProps {
  title: TranslatedText;
  subtitle?: TranslatedText;
  a11yHint: TranslatedText;
  open: () => Promise<void>;
  testID: string;
}

/** A row of its own that leads out of the app. */
export function ExternalLinkSection({ title, subtitle, a11yHint, open, testID }: ExternalLinkSectionProps) {
  const { t } = useTranslation();
  return (
    <Section>
      <LinkSectionItem
        text={t(title)}
        subtitle={subtitle && t(subtitle)}
        icon="external-link"
        accessibility={{ accessibilityRole: 'link', accessibilityHint: t(a11yHint) }}
        onPress={() => open().catch(notifyBugsnag)}
        testID={testID}
      />
    </Section>
  );
}
