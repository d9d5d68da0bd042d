import {
  type PropsWithChildren,
  type RefObject,
  createContext,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { keepBehindDialog } from '@/platform/keepBehindDialog';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { giveFocus } from '@/ui/accessibility/giveFocus';
import { type OneTimePopOverKey, OneTimePopOverTexts } from './OneTimePopOverTexts';
import { POPOVER_ANIMATION_DURATION, PopOver } from './PopOver';
import { useOneTimePopover } from './useOneTimePopover';

export interface PopOverRequest {
  oneTimeKey: OneTimePopOverKey;
  /** What the popover points at. */
  target: RefObject<View | null>;
}

interface PopOverContextState {
  /** Shows a popover once those before it are closed, unless the traveller has ever seen it. */
  addPopOver: (request: PopOverRequest) => void;
}

const PopOverContext = createContext<PopOverContextState>({ addPopOver: () => undefined });

export const usePopOverContext = () => useContext(PopOverContext);

/** Introduces what is new, one popover at a time. They wait while a screen reader is on. */
export function PopOverContextProvider({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const { isScreenReaderEnabled } = useAccessibilityContext();
  const { isPopOverSeen, setPopOverSeen } = useOneTimePopover();
  const [queue, setQueue] = useState<PopOverRequest[]>([]);
  const [closingKey, setClosingKey] = useState<OneTimePopOverKey>();
  const appRef = useRef<View>(null);

  const shown = isScreenReaderEnabled
    ? undefined
    : queue.find(({ oneTimeKey }) => oneTimeKey === closingKey || !isPopOverSeen(oneTimeKey));
  const isOpen = !!shown && shown.oneTimeKey !== closingKey;

  useEffect(() => {
    if (!isOpen) return;
    return keepBehindDialog(appRef.current);
  }, [isOpen]);

  const addPopOver = (request: PopOverRequest) => {
    if (isPopOverSeen(request.oneTimeKey)) return;
    setQueue((waiting) =>
      waiting.some(({ oneTimeKey }) => oneTimeKey === request.oneTimeKey) ? waiting : [...waiting, request],
    );
  };
  const remove = (key: OneTimePopOverKey) =>
    setQueue((waiting) => waiting.filter(({ oneTimeKey }) => oneTimeKey !== key));

  async function close({ oneTimeKey: key, target }: PopOverRequest) {
    if (closingKey) return;
    setClosingKey(key);
    giveFocus(target);
    await setPopOverSeen(key);
    setTimeout(() => {
      remove(key);
      setClosingKey(undefined);
    }, POPOVER_ANIMATION_DURATION);
  }

  return (
    <PopOverContext value={{ addPopOver }}>
      <View ref={appRef} style={styles.app} {...accessibilityProps({ isHidden: isOpen })}>
        {children}
      </View>
      {shown ? (
        <PopOver
          key={shown.oneTimeKey}
          from={shown.target}
          isOpen={isOpen}
          onClose={() => void close(shown)}
          onAnchorGone={() => remove(shown.oneTimeKey)}
          heading={t(OneTimePopOverTexts[shown.oneTimeKey].heading)}
          text={t(OneTimePopOverTexts[shown.oneTimeKey].text)}
        />
      ) : null}
    </PopOverContext>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
