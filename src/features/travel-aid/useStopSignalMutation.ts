import { useSingleMutation } from '@/core/api/useSingleMutation';
import { sendStopSignal } from './travelAidApi';

/** `onSuccess` also runs when the screen has been closed in the meantime. */
export const useStopSignalMutation = (onSuccess: () => void) =>
  useSingleMutation({ mutationFn: sendStopSignal, onSuccess });
