import { View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { useSearchHistoryContext } from '@/features/location/SearchHistoryContext';
import { useBeaconsContext } from '@/features/travel-habits/BeaconsContext';
import { Button } from '@/ui/components/Button';
import { destructiveAlert } from '@/ui/components/destructiveAlert';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Delete } from '@/ui/theme/icons/actions';
import { ProfileTexts } from '../ProfileTexts';
import { useExclusiveAction } from '../useExclusiveAction';
import { PrivacySettingsTexts } from './PrivacySettingsTexts';

const { clearHistory: historyTexts } = ProfileTexts.sections.privacy.linkSectionItems;
const { clearCollectedData: collectedDataTexts } = PrivacySettingsTexts;

export function DeletionButtons() {
  const styles = useStyles();
  const { clearHistory } = useSearchHistoryContext();
  const { isBeaconsSupported, deleteCollectedData } = useBeaconsContext();
  const deletion = useExclusiveAction('deleteCollectedData', () =>
    deleteCollectedData().catch(notifyBugsnag),
  );
  return (
    <View style={styles.buttons}>
      <DeletionButton texts={historyTexts} onConfirm={clearHistory} testID="deleteLocalSearchDataButton" />
      {isBeaconsSupported ? (
        <DeletionButton
          texts={collectedDataTexts}
          onConfirm={deletion.run}
          isRunning={deletion.isRunning}
          testID="deleteCollectedDataButton"
        />
      ) : null}
    </View>
  );
}

interface DeletionButtonProps {
  texts: {
    label: TranslatedText;
    confirmTitle: TranslatedText;
    alert: { cancel: TranslatedText; confirm: TranslatedText };
  };
  onConfirm: () => void;
  isRunning?: boolean;
  testID: string;
}

function DeletionButton({ texts, onConfirm, isRunning, testID }: DeletionButtonProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const ask = () =>
    destructiveAlert({
      alertTitleString: t(texts.confirmTitle),
      cancelAlertString: t(texts.alert.cancel),
      confirmAlertString: t(texts.alert.confirm),
      destructiveArrowFunction: onConfirm,
    });
  return (
    <Button
      expanded
      interactiveColor={theme.color.interactive.destructive}
      leftIcon={{ svg: Delete }}
      text={t(texts.label)}
      onPress={ask}
      loading={isRunning}
      disabled={isRunning}
      testID={testID}
    />
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  buttons: { gap: spacing.medium },
}));
