import { AnonymousPurchasesTexts } from '@/core/translations/AnonymousPurchasesTexts';
import { useTranslation } from '@/core/translations/commons';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { StyleSheet } from '@/ui/theme';

const texts = AnonymousPurchasesTexts.warning;

export function AnonymousPurchaseWarning({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <MessageInfoBox
      type="warning"
      title={t(texts.title)}
      message={t(texts.message)}
      isMarkdown
      onPressConfig={{ text: t(texts.checkHere), action: onPress }}
      style={styles.box}
      testID="anonymousWarning"
    />
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  box: { margin: spacing.medium, marginTop: spacing.xLarge },
}));
