import { translation } from '@/core/translations/commons';

export const RailReplacementBusMessageTexts = {
  tripIncludesRailReplacementBus: translation(
    'Reisen inkluderer buss for tog.',
    'This trip includes rail replacement bus.',
    'Reisa inkluderer buss for tog.',
  ),
};
