import type { StopSignalModeAndSubmodes } from './types';

// Apart from the formats, whose library is too large for the first screen.

export const defaultVatPercent = 12;

export const defaultStopSignalButtonConfig = {
  activationWindowStartMinutesBefore: 60,
  activationWindowEndMinutesBefore: 2,
  modes: [{ mode: 'bus' }, { mode: 'tram' }] satisfies StopSignalModeAndSubmodes[],
};
