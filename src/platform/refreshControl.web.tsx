import {
  type CSSProperties,
  type PropsWithChildren,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ActivityIndicator, type RefreshControlProps } from 'react-native';
import { accessibilityProps } from './accessibilityProps';

const BUTTON_HEIGHT = 44;

/** Nothing can be pulled here: a button stands under the list while that is at its top. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  children,
}: PropsWithChildren<RefreshControlProps>) {
  const frame = useRef<HTMLDivElement>(null);
  const [isAtTop, setIsAtTop] = useState(true);

  useEffect(() => {
    const list = frame.current?.firstElementChild;
    const follow = () => setIsAtTop(!!list && list.scrollTop <= 0);
    list?.addEventListener('scroll', follow, { passive: true });
    return () => list?.removeEventListener('scroll', follow);
  }, []);

  // The list takes over the button's room, and has as much more to scroll: else its end would jump.
  const endRoom = enabled && !isAtTop ? BUTTON_HEIGHT : 0;
  useLayoutEffect(() => setEndRoom(frame.current?.firstElementChild, endRoom), [endRoom]);

  return (
    <div ref={frame} style={frameStyle}>
      {children}
      {enabled && isAtTop && (
        <button
          type="button"
          aria-busy={refreshing}
          // Not disabled meanwhile, which would cost it the keyboard.
          onClick={() => refreshing || onRefresh?.()}
          style={buttonStyle}
        >
          {refreshing ? (
            <ActivityIndicator
              {...accessibilityProps({ isHidden: true })}
              size="small"
              color="currentColor"
            />
          ) : (
            <RefreshIcon />
          )}
          {labels[document.documentElement.lang] ?? labels.nb}
        </button>
      )}
    </div>
  );
}

function setEndRoom(list: Element | null | undefined, points: number) {
  if (list instanceof HTMLElement) list.style.paddingBottom = `${points}px`;
}

const RefreshIcon = () => (
  <svg
    width={20}
    height={20}
    viewBox="0 0 24 24"
    fill="none"
    stroke="currentColor"
    strokeWidth={2}
    aria-hidden
  >
    <path d="M20 12a8 8 0 1 1-2.5-5.8M20 3v5h-5" strokeLinecap="round" strokeLinejoin="round" />
  </svg>
);

const labels: Record<string, string> = { nb: 'Oppdater', nn: 'Oppdater', en: 'Refresh' };

const frameStyle: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flexGrow: 1,
  flexShrink: 1,
  minHeight: 0,
};

const buttonStyle: CSSProperties = {
  flexShrink: 0,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 4,
  height: BUTTON_HEIGHT,
  padding: 0,
  border: 0,
  outlineOffset: -4,
  background: 'none',
  color: 'light-dark(#000000, #ffffff)',
  font: "400 14px -apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif",
  cursor: 'pointer',
};
