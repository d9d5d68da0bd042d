import {
  type PropsWithChildren,
  type ReactNode,
  type RefCallback,
  type RefObject,
  createContext,
  useCallback,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { followHardwareBack } from '@/platform/hardwareBack';
import { isBrowser } from '@/platform/isBrowser';
import { keepBehindDialog } from '@/platform/keepBehindDialog';
import { giveFocus } from '@/ui/accessibility/giveFocus';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { FailureBox } from '../FailureBox';
import { RetryBoundary } from '../RetryBoundary';
import { BottomSheetOnBackDrop, SHEET_TITLE_ID } from './BottomSheetOnBackDrop';

type ReturnFocusRef = RefObject<View | null>;

export interface BottomSheetState {
  /**
   * Shows what the function draws, in place of any sheet that is open. The element of the reference gets the
   * screen reader's focus when the sheet closes. Without a backdrop the screen behind can still be used.
   */
  open: (drawContent: () => ReactNode, returnFocusRef?: ReturnFocusRef, hasBackdrop?: boolean) => void;
  close: () => void;
  isOpen: () => boolean;
  /** Of the open sheet; 0 when there is none. */
  height: number;
  /** For the element in the sheet where the screen reader begins. */
  onOpenFocusRef: RefCallback<View>;
}

const BottomSheetContext = createContext<BottomSheetState | undefined>(undefined);

/** The one bottom sheet of the app, over everything else. */
export function BottomSheetContextProvider({ children }: PropsWithChildren) {
  const [drawContent, setDrawContent] = useState<() => ReactNode>();
  const [hasBackdrop, setHasBackdrop] = useState(true);
  const [height, setHeight] = useState(0);
  const returnFocusRef = useRef<ReturnFocusRef>(undefined);
  const appRef = useRef<View>(null);
  const onOpenFocusRef = useFocusOnLoad();
  const isOpen = !!drawContent;
  // A browser's keyboard still reaches what lies beside a sheet without a backdrop, so it must be read too.
  const isAppHidden = isOpen && (hasBackdrop || !isBrowser);

  const open: BottomSheetState['open'] = (newDrawContent, newReturnFocusRef, newHasBackdrop = true) => {
    setDrawContent(() => newDrawContent);
    setHasBackdrop(newHasBackdrop);
    returnFocusRef.current = newReturnFocusRef;
  };

  // The effect below depends on it.
  const close = useCallback(() => {
    setDrawContent(undefined);
    setHeight(0);
    giveFocus(returnFocusRef.current);
    returnFocusRef.current = undefined;
  }, []);

  useEffect(() => {
    if (!isOpen) return;
    return followHardwareBack(() => {
      close();
      return true;
    });
  }, [isOpen, close]);

  useEffect(() => {
    if (!isOpen) return;
    return keepBehindDialog(hasBackdrop ? appRef.current : null);
  }, [isOpen, hasBackdrop]);

  return (
    <BottomSheetContext value={{ open, close, isOpen: () => isOpen, height, onOpenFocusRef }}>
      <View ref={appRef} style={styles.app} {...accessibilityProps({ isHidden: isAppHidden })}>
        {children}
      </View>
      <BottomSheetOnBackDrop
        isOpen={isOpen}
        hasBackdrop={hasBackdrop}
        height={height}
        onHeightChange={setHeight}
        close={close}
      >
        {drawContent ? (
          <RetryBoundary
            subject={drawContent}
            drawFailure={(retry) => (
              <View id={SHEET_TITLE_ID}>
                <FailureBox onRetry={retry} onBack={close} focusRef={onOpenFocusRef} />
              </View>
            )}
          >
            <SheetContent draw={drawContent} />
          </RetryBoundary>
        ) : null}
      </BottomSheetOnBackDrop>
    </BottomSheetContext>
  );
}

const SheetContent = ({ draw }: { draw: () => ReactNode }) => draw();

export function useBottomSheetContext() {
  const state = useContext(BottomSheetContext);
  if (!state) throw new Error('useBottomSheet must be used within a BottomSheetContextProvider');
  return state;
}

const styles = StyleSheet.create({ app: { flex: 1 } });
