import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Spinner } from '@/ui/components/Spinner';
import { StyleSheet } from '@/ui/theme';

type Props = PropsWithChildren<{
  title: string;
  onClose?: () => void;
  /** The share of the window's height that the sheet may take. */
  maxHeightValue: number;
  disableClose?: boolean;
  isLoading?: boolean;
  /** Stands in for the content where there is none. */
  errorMessage?: string;
  /** Stays in sight below the content. */
  footer?: ReactNode;
}>;

/** The sheet of one vehicle, station or trip. */
export function MobilitySheet({ isLoading = false, errorMessage, footer, children, ...props }: Props) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const content = errorMessage ? <MessageInfoBox type="error" message={errorMessage} /> : children;
  const hasFooter = Boolean(footer) && !errorMessage;
  const end = { paddingBottom: Math.max(bottom, styles.content.gap) };
  return (
    <BottomSheetContainer {...props}>
      {isLoading ? (
        <Spinner size="large" style={styles.spinner} />
      ) : (
        <>
          <ScrollView style={styles.scroll} contentContainerStyle={[styles.content, !hasFooter && end]}>
            {content}
          </ScrollView>
          {hasFooter ? <View style={[styles.footer, end]}>{footer}</View> : null}
        </>
      )}
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  spinner: { marginBottom: spacing.xLarge },
  scroll: { flexShrink: 1 },
  content: { gap: spacing.medium, marginHorizontal: spacing.medium },
  footer: { gap: spacing.medium, paddingTop: spacing.medium, paddingHorizontal: spacing.medium },
}));
