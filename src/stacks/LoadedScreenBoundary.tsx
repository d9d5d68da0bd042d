import { Component, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { StyleSheet } from '@/ui/theme';

/** The network failed while the browser fetched the screen's script. */
export class ScreenNotLoadedError extends Error {
  constructor(
    cause: unknown,
    /** The next try asks for the script again. */
    readonly forget: () => void,
  ) {
    super('The screen could not be loaded', { cause });
  }
}

/** Offers another try for a screen that did not arrive. Any other failure is the whole app's. */
export class LoadedScreenBoundary extends Component<PropsWithChildren, { error?: unknown }> {
  override state: { error?: unknown } = {};

  static getDerivedStateFromError = (error: unknown) => ({ error });

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    if (!(error instanceof ScreenNotLoadedError)) throw error;
    const retry = () => {
      error.forget();
      this.setState({ error: undefined });
    };
    return <NotLoaded onRetry={retry} />;
  }
}

function NotLoaded({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <MessageInfoBox
        type="error"
        message={t(dictionary.genericErrorMsg)}
        onPressConfig={{ action: onRetry, text: t(dictionary.retry) }}
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: {
    flex: 1,
    justifyContent: 'center',
    padding: spacing.medium,
    backgroundColor: color.background.neutral[1].background,
  },
}));
