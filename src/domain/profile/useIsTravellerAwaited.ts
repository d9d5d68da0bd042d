import { useAuthContext } from '@/core/auth/AuthContext';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useDelayGate } from '@/ui/components/useDelayGate';

/** How long whoever asks for something waits. On a bad line it could take minutes. */
const PATIENCE_MS = 10 * ONE_SECOND_MS;

/** Whether the operator is about to know the traveller, which takes a moment after the app has opened. */
export function useIsTravellerAwaited() {
  const { authStatus } = useAuthContext();
  return !useDelayGate(PATIENCE_MS, authStatus === 'fetching-id-token');
}
