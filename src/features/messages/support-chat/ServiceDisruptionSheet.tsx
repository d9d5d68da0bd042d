import { ScrollView } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { openPublishedUrl } from '@/platform/openUrl';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { Button } from '@/ui/components/Button';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ExternalLink } from '@/ui/theme/icons/navigation';
import { GlobalMessage } from '../global-messages/GlobalMessage';
import { GlobalMessageContextEnum } from '../global-messages/types';
import { ServiceDisruptionsTexts } from '../ServiceDisruptionsTexts';

export function ServiceDisruptionSheet() {
  const { t } = useTranslation();
  const { neutral } = useThemeContext().theme.color.background;
  const styles = useStyles();
  const { service_disruption_url: url } = useRemoteConfigContext();
  return (
    <BottomSheetContainer
      title={t(ServiceDisruptionsTexts.header.title)}
      testID="serviceDisruptionsBottomSheet"
    >
      <ScrollView>
        <FullScreenFooter>
          <GlobalMessage
            globalMessageContext={GlobalMessageContextEnum.appServiceDisruptions}
            includeDismissed
            textColor={neutral[1]}
            style={styles.spaceBelow}
          />
          {url ? (
            <>
              <Section style={styles.spaceBelow}>
                <GenericSectionItem>
                  <ThemeText>{t(ServiceDisruptionsTexts.body)}</ThemeText>
                </GenericSectionItem>
              </Section>
              <Button
                expanded
                mode="secondary"
                backgroundColor={neutral[1]}
                text={t(ServiceDisruptionsTexts.button.text)}
                accessibilityHint={t(ServiceDisruptionsTexts.button.a11yHint)}
                accessibilityRole="link"
                rightIcon={{ svg: ExternalLink }}
                onPress={() => openPublishedUrl(url).catch(notifyBugsnag)}
                testID="navigateToServiceDisruptions"
              />
            </>
          ) : null}
        </FullScreenFooter>
      </ScrollView>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  spaceBelow: { marginBottom: spacing.medium },
}));
