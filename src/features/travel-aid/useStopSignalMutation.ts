import { useMutation } from '@tanstack/react-query';
import { sendStopSignal } from './travelAidApi';

/** `onSuccess` also runs when the screen has been closed in the meantime. */
export const useStopSignalMutation = (onSuccess: () => void) =>
  useMutation({ mutationFn: sendStopSignal, onSuccess });
