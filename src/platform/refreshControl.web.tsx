import { type CSSProperties, type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps } from 'react-native';

/** Nothing can be pulled here: a button stands over the list while that is at its top. */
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

  return (
    <div ref={frame} style={frameStyle}>
      {children}
      {enabled && (isAtTop || refreshing) && (
        <button
          type="button"
          aria-label={labels[document.documentElement.lang] ?? labels.nb}
          aria-busy={refreshing}
          // Not disabled meanwhile, which would cost it the keyboard.
          onClick={() => refreshing || onRefresh?.()}
          style={buttonStyle}
        >
          {refreshing ? <ActivityIndicator size="small" color="currentColor" /> : <RefreshIcon />}
        </button>
      )}
    </div>
  );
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
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  flexGrow: 1,
  flexShrink: 1,
  minHeight: 0,
};

const buttonStyle: CSSProperties = {
  position: 'absolute',
  right: 12,
  bottom: 12,
  zIndex: 1,
  display: 'grid',
  placeItems: 'center',
  width: 44,
  height: 44,
  padding: 0,
  border: 0,
  borderRadius: 22,
  background: 'light-dark(#ffffff, #2b353a)',
  color: 'light-dark(#000000, #ffffff)',
  boxShadow: '0 1px 4px rgb(0 0 0 / 30%)',
  cursor: 'pointer',
};
