import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { openPublishedUrl } from '@/platform/openUrl';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ProfileTexts } from '../ProfileTexts';

const texts = ProfileTexts.sections.information.linkSectionItems;

const links = [
  { name: 'ticketingInfo', text: texts.ticketing, testID: 'ticketingInfoButton' },
  { name: 'termsInfo', text: texts.terms, testID: 'termsInfoButton' },
  { name: 'inspectionInfo', text: texts.inspection, testID: 'inspectionInfoButton' },
  { name: 'refundInfo', text: texts.refund, testID: 'refundInfoButton' },
  { name: 'appA11yStatement', text: texts.accessibilityStatement, testID: 'a11yStatementButton' },
] as const;

/** The operator's own pages. */
export function InformationSection() {
  const { t, language } = useTranslation();
  const { configurableLinks } = useFirestoreConfigurationContext();
  return (
    <Section>
      {links.map(({ name, text, testID }) => {
        const url = getTextForLanguage(configurableLinks?.[name], language);
        return url ? (
          <LinkSectionItem
            key={name}
            text={t(text.label)}
            icon="external-link"
            accessibility={{ accessibilityRole: 'link', accessibilityHint: t(text.a11yLabel) }}
            onPress={() => openPublishedUrl(url).catch(notifyBugsnag)}
            testID={testID}
          />
        ) : null;
      })}
    </Section>
  );
}
