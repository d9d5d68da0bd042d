import type { TransitionOverride } from '@/core/navigation/routeParams';
import type { HeaderButtonProps } from '@/ui/components/HeaderButton';

/** What came up from the bottom is closed; what slid in leads back. */
export const getLeaveButton = (transitionOverride?: TransitionOverride): HeaderButtonProps => ({
  type: transitionOverride === 'slide-from-bottom' ? 'close' : 'back',
});
