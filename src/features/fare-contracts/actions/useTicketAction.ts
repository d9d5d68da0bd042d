import { useMutationState, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { getHttpErrorMetadata } from '@/core/api/httpErrors';
import { useSingleMutation } from '@/core/api/useSingleMutation';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { announce } from '@/platform/screenReader';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { REFUND_OPTIONS_QUERY_KEY } from './useRefundOptionsQuery';

interface TicketAction {
  /** Of the ticket or its order. */
  id: string;
  /** Asks it of the operator. */
  request: (id: string) => Promise<unknown>;
  /** The ticket tells that it has happened. */
  hasHappened: boolean;
  /** What a screen reader then says: the row that led here is gone. */
  doneText: TranslatedText;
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
  doneText,
  eventName,
  fareProductType,
  failureName,
}: TicketAction) {
  const { t } = useTranslation();
  const { logEvent } = useAnalyticsContext();
  const { refetchFareContracts } = useTicketingContext();
  const { close } = useBottomSheetContext();
  const queryClient = useQueryClient();
  const tellThatItIsDone = () => {
    logEvent('Ticketing', eventName, { fareProductType });
    // The sheet moves the screen reader when it closes, which would cut the words off.
    setTimeout(() => announce(t(doneText), { queue: true }), ONE_SECOND_MS);
  };

  const mutationKey = [eventName, id];
  const { mutate } = useSingleMutation({
    mutationKey,
    mutationFn: () => request(id),
    onSuccess: tellThatItIsDone,
    onError: (failure) => report(failure, failureName),
    // Live updates may be down, and the answer may be lost though all went well.
    onSettled: () => {
      refetchFareContracts();
      void queryClient.invalidateQueries({ queryKey: [REFUND_OPTIONS_QUERY_KEY] });
    },
  });
  const attempts = useAttempts(mutationKey);
  const status = attempts.at(-1);

  // The answer can get lost though all went well: then the ticket says so.
  const finish = () => {
    if (status === 'error') tellThatItIsDone();
    close();
  };
  useDoOnceWhen(finish, status === 'success' || hasHappened, true);

  return {
    run: () => mutate(),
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
