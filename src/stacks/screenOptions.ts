import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import type { TransitionOverride } from '@/core/navigation/routeParams';

const TRANSITIONS: Record<TransitionOverride, StackNavigationOptions> = {
  'slide-from-bottom': TransitionPresets.ModalSlideFromBottomIOS,
  'slide-from-right': TransitionPresets.SlideFromRightIOS,
};

/** A route's options: its usual transition, unless whoever opened it asked for another one. */
export const screenOptions =
  (transition: TransitionOverride, options?: StackNavigationOptions) =>
  ({ route }: { route: { params?: object } }): StackNavigationOptions => ({
    ...options,
    ...TRANSITIONS[readOverride(route.params) ?? transition],
  });

const readOverride = (params: { transitionOverride?: TransitionOverride } = {}) => params.transitionOverride;
