import { CommonActions, getActionFromState } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigationRef } from '@/core/navigation/openRoute';
import { followLinks } from '@/platform/linkBus';
import { linkConfig, readLink } from './readLink';

/**
 * Goes where the links lead that reach the running app. The container could do it by itself on the phone, but in the
 * browser it would write every screen's parameters into the address.
 */
export function useFollowLinks() {
  useEffect(() => followLinks(openLink), []);
}

function openLink(url: string) {
  const state = readLink(url);
  if (!state || !navigationRef.isReady()) return;
  const hasTabs = navigationRef.getRootState()?.routes[0]?.name === 'Root_TabNavigatorStack';
  // Above a new traveller's login the tabs could be closed again, and its "Close" would lead nowhere.
  const action = hasTabs ? getActionFromState(state, linkConfig) : CommonActions.reset(state);
  if (action) navigationRef.dispatch(action);
}
