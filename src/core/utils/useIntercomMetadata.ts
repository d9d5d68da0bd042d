import { useCallback } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { supportChat } from '@/platform/supportChat';

type Attributes = Record<string, string | number | boolean | undefined>;

/** Tells the support chat about its user. Attributes without a value are left out. */
export function useIntercomMetadata() {
  const { enable_intercom: isEnabled } = useRemoteConfigContext();

  // Effects depend on it: they send their attributes again when the chat is switched on.
  const updateMetadata = useCallback(
    (attributes: Attributes) => {
      if (!isEnabled) return;
      const present = Object.entries(attributes).filter(
        (entry): entry is [string, string | number | boolean] => entry[1] !== undefined,
      );
      supportChat.updateAttributes(Object.fromEntries(present)).catch(notifyBugsnag);
    },
    [isEnabled],
  );
  return { updateMetadata };
}
