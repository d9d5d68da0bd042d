import type { Ref } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { ScreenHeaderTexts } from '@/core/translations/ScreenHeaderTexts';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Button } from './Button';
import { MessageInfoBox } from './MessageInfoBox';

interface FailureBoxProps {
  onRetry: () => void;
  onBack?: () => void;
  /** The screen reader begins with the message. */
  focusRef: Ref<View>;
}

/** Stands in for a screen or a sheet that can't be shown. */
export function FailureBox({ onRetry, onBack, focusRef }: FailureBoxProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <MessageInfoBox
        type="error"
        message={t(dictionary.genericErrorMsg)}
        onPressConfig={{ action: onRetry, text: t(dictionary.retry) }}
        focusRef={focusRef}
      />
      {onBack ? (
        <Button
          expanded
          mode="secondary"
          backgroundColor={theme.color.background.neutral[1]}
          text={t(ScreenHeaderTexts.headerButton.back.text)}
          onPress={onBack}
        />
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  box: { gap: spacing.medium, padding: spacing.medium },
}));
