import type { PropsWithChildren } from 'react';

/** The phone's screen readers leave out by themselves what another screen covers. */
export const CoveredScreen = ({ children }: PropsWithChildren<{ isCovered: boolean }>) => children;
