import { View } from 'react-native';
import { BorderedInfoBox } from '@/ui/components/BorderedInfoBox';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';

/** Small facts about a ticket, each in its box. */
export function FareContractDetailItem({ header, content }: { header?: string; content: string[] }) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  return (
    <View style={styles.item}>
      {header ? (
        <ThemeText typography="body__secondary" color="secondary">
          {header}
        </ThemeText>
      ) : null}
      {content.map((text) => (
        <BorderedInfoBox
          key={text}
          type="small"
          backgroundColor={theme.color.background.neutral[0]}
          text={text}
        />
      ))}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ item: { gap: spacing.small } }));
