import { getActionFromState } from '@react-navigation/native';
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
  const action = state && getActionFromState(state, linkConfig);
  if (action && navigationRef.isReady()) navigationRef.dispatch(action);
}
