import { useEffect, useState } from 'react';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { supportChat } from '@/platform/supportChat';

/** How many conversations with the operator have something new. */
export function useChatUnreadCount() {
  const { enable_intercom: isEnabled } = useRemoteConfigContext();
  const [count, setCount] = useState(0);

  useEffect(() => {
    if (!isEnabled) return;
    const endFollowing = supportChat.followUnreadCount(setCount);
    return () => {
      endFollowing();
      setCount(0);
    };
  }, [isEnabled]);

  return count;
}
