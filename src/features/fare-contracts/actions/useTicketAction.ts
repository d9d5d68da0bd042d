import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { getHttpErrorMetadata } from '@/core/api/httpErrors';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';

interface TicketAction {
  /** Of the ticket or its order. */
  id: string;
  /** Asks it of the operator. */
  request: (id: string) => Promise<unknown>;
  /** The live ticket tells that it has happened. */
  hasHappened: boolean;
  eventName: string;
  fareProductType?: string;
  /** In reports, after the status of the answer. */
  failureName: string;
}

/** What can be done to a ticket once, from the open sheet, which closes when it is done. */
export function useTicketAction({
  id,
  request,
  hasHappened,
  eventName,
  fareProductType,
  failureName,
}: TicketAction) {
  const { logEvent } = useAnalyticsContext();
  const { close } = useBottomSheetContext();
  const queryClient = useQueryClient();
  const log = () => logEvent('Ticketing', eventName, { fareProductType });

  const mutationKey = [eventName, id];
  const { mutate } = useMutation({
    mutationKey,
    mutationFn: () => request(id),
    onSuccess: log,
    onError: (failure) => report(failure, failureName),
  });
  const attempts = useAttempts(mutationKey);
  const status = attempts.at(-1);

  // The answer can get lost though all went well: then the ticket says so.
  const finish = () => {
    if (status === 'error') log();
    close();
  };
  useDoOnceWhen(finish, status === 'success' || hasHappened, true);

  return {
    run: () => {
      if (queryClient.isMutating({ mutationKey }) === 0) mutate();
    },
    isRunning: status === 'pending',
    isFailed: status === 'error',
    hasEverFailed: attempts.includes('error'),
  };
}

/** How the attempts went since the sheet opened. One that an earlier sheet left running counts too. */
function useAttempts(mutationKey: string[]) {
  const mutations = useQueryClient().getMutationCache();
  const [since] = useState(
    () => mutations.find({ mutationKey, status: 'pending' })?.state.submittedAt ?? Date.now(),
  );
  return useMutationState({
    filters: { mutationKey, predicate: ({ state }) => state.submittedAt >= since },
    select: ({ state }) => state.status,
  });
}

function report(failure: unknown, failureName: string) {
  const metadata = getHttpErrorMetadata(failure);
  const error = new Error(`Error: ${JSON.stringify(metadata)}`);
  error.name = `${metadata.responseStatus} ${failureName}`;
  notifyBugsnag(error);
}
