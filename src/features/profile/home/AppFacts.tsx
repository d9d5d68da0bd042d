import { View } from 'react-native';
import { useLocalConfig } from '@/core/local-config/useLocalConfig';
import { useTranslation } from '@/core/translations/commons';
import { editionSettings } from '@/core/translations/editionSettings';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { appVersion, buildNumber } from '@/platform/deviceInfo';
import { ScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import { ClickableCopy } from '@/ui/components/ClickableCopy';
import { ThemeText, type ThemeTextProps } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ProfileTexts } from '../ProfileTexts';

const { installId: texts, orgNumber, orgNumberA11yLabel } = ProfileTexts;

/** What customer service asks for. */
export function AppFacts() {
  const { t } = useTranslation();
  const styles = useStyles();
  const installId = useLocalConfig()?.installId;
  const { organisationNumber } = editionSettings;
  const wasCopied = t(texts.wasCopiedAlert);

  return (
    <View style={styles.facts}>
      <Fact>{`v${appVersion} (${buildNumber})`}</Fact>
      {installId ? (
        <ClickableCopy
          copyContent={installId}
          successElement={
            <>
              <ScreenReaderAnnouncement message={wasCopied} />
              <Fact>{`✅ ${wasCopied}`}</Fact>
            </>
          }
          accessibilityLabel={t(texts.a11yLabel(installId))}
          accessibilityHint={t(texts.a11yHint)}
        >
          <Fact>{t(texts.label(installId))}</Fact>
        </ClickableCopy>
      ) : null}
      <Fact {...accessibilityProps({ label: t(orgNumberA11yLabel(organisationNumber)) })}>
        {t(orgNumber(organisationNumber))}
      </Fact>
    </View>
  );
}

const Fact = (props: ThemeTextProps) => (
  <ThemeText typography="body__secondary" color="secondary" style={{ textAlign: 'center' }} {...props} />
);

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  facts: { alignItems: 'center', gap: spacing.small, marginVertical: spacing.medium },
}));
