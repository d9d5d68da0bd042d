import type { ReactElement } from 'react';
import { View } from 'react-native';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Button } from './Button';
import { ThemeText } from './ThemeText';

interface EmptyStateProps {
  title?: string;
  details?: string;
  illustrationComponent?: ReactElement;
  buttonProps?: { text: string; onPress: () => void };
  testID?: string;
}

/** Stands where a list has nothing to show. */
export function EmptyState({ title, details, illustrationComponent, buttonProps, testID }: EmptyStateProps) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  return (
    <View style={styles.container} testID={testID ? `${testID}EmptyStateView` : 'emptyStateView'}>
      {illustrationComponent}
      {title ? (
        <ThemeText typography="body__primary--bold" color="secondary" style={styles.title}>
          {title}
        </ThemeText>
      ) : null}
      {details ? (
        <ThemeText typography="body__secondary" color="secondary" style={styles.details}>
          {details}
        </ThemeText>
      ) : null}
      {buttonProps ? (
        <Button {...buttonProps} type="small" mode="primary" interactiveColor={theme.color.interactive[3]} />
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  container: { alignItems: 'center', margin: spacing.medium },
  title: { textAlign: 'center', marginVertical: spacing.xSmall },
  details: { textAlign: 'center', marginBottom: spacing.medium },
}));
