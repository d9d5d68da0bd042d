import { useEffect, useRef } from 'react';
import { FirebaseAuthIdHeaderName } from '@/core/api/requestHeaders';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useIntercomMetadata } from '@/core/utils/useIntercomMetadata';
import type { AuthUser } from '@/platform/firebase/auth';
import { supportChat } from '@/platform/supportChat';
import type { AuthState } from './authReducer';
import { mapAuthenticationType } from './mapAuthenticationType';

/** Lets the customer service see who writes to them. After a log-out the phone is somebody else's, and so is the chat. */
export function useUpdateIntercomOnUserChange({ user }: AuthState) {
  const { enable_intercom: isEnabled } = useRemoteConfigContext();
  const { updateMetadata } = useIntercomMetadata();
  const loggedInUser = useRef<AuthUser>(undefined);

  useEffect(() => {
    if (!user) return;
    const hasLeft = loggedInUser.current && loggedInUser.current.uid !== user.uid;
    loggedInUser.current = user.isAnonymous ? undefined : user;
    if (hasLeft && isEnabled) supportChat.registerNextUser().catch(notifyBugsnag);
  }, [user, isEnabled]);

  useEffect(() => {
    updateMetadata({
      [FirebaseAuthIdHeaderName]: user?.uid,
      'Orv-Auth-Type': mapAuthenticationType(user),
    });
  }, [user, updateMetadata]);
}
