import { View } from 'react-native';
import { Button } from '@/ui/components/Button';
import { MessageInfoText } from '@/ui/components/MessageInfoText';
import { StyleSheet } from '@/ui/theme';

interface Props {
  message: string;
  buttonText: string;
  onPress: () => void;
}

/** What stands in the way, above the button that leads past it. */
export function ButtonInfoTextCombo({ message, buttonText, onPress }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      <MessageInfoText type="warning" message={message} />
      <Button expanded text={buttonText} onPress={onPress} />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ column: { gap: spacing.medium } }));
