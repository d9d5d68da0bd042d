import { useIsFocused } from '@react-navigation/native';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { FailureBox } from '@/ui/components/FailureBox';
import { EmptyScreen } from './EmptyScreen';

/** Stands in for a screen that did not arrive, or that fails while it is drawn. */
export function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const focusRef = useFocusOnLoad(useIsFocused());
  return (
    <EmptyScreen>
      <FailureBox onRetry={onRetry} focusRef={focusRef} />
    </EmptyScreen>
  );
}
