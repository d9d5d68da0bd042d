import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { keepFocus } from './keepFocus';

/**
 * What lies below another screen can't be reached with the keyboard, nor is it read aloud. Whoever comes back goes on
 * from the element with which they left.
 */
export function CoveredScreen({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) {
  const screenRef = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (!isCovered || !screenRef.current?.contains(document.activeElement)) return;
    const giveFocusBack = keepFocus();
    // The screen in front is covered a moment later.
    return () => void setTimeout(giveFocusBack);
  }, [isCovered]);
  return (
    <div ref={screenRef} data-screen inert={isCovered} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
