import type { StopSignalModeAndSubmodes } from './types';

// Not in the files of the schemas: those need zod, which is too large for the first script.

export const defaultVatPercent = 12;

export const defaultStopSignalButtonConfig = {
  activationWindowStartMinutesBefore: 60,
  activationWindowEndMinutesBefore: 2,
  modes: [{ mode: 'bus' }, { mode: 'tram' }] satisfies StopSignalModeAndSubmodes[],
};
