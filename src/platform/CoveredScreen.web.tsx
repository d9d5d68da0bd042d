import type { PropsWithChildren } from 'react';

/** What lies below another screen can't be reached with the keyboard, nor is it read aloud. */
export const CoveredScreen = ({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) => (
  <div inert={isCovered} style={{ display: 'contents' }}>
    {children}
  </div>
);
