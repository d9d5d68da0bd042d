import { useEffect } from 'react';
import { useIntercomMetadata } from '@/core/utils/useIntercomMetadata';
import type { Token } from '@/platform/mobile-token/types';
import type { ReadStatus } from './getMobileTokenStatus';
import { tokenService } from './tokenService';

/** Tells the operator, and who helps in the support chat, how the phone fares with its token. */
export function useReportTokenStatus(status: ReadStatus, token: Token | undefined, traceId: string) {
  const { updateMetadata } = useIntercomMetadata();
  const { tokenId, isAttested } = token ?? {};

  useEffect(() => {
    if (status === 'loading') return;
    const report =
      status === 'success'
        ? ({ mobileTokenId: tokenId, mobileTokenStatus: isAttested ? 'attested' : 'non-attested' } as const)
        : ({ mobileTokenStatus: 'error', mobileTokenErrorCorrelationId: traceId } as const);
    updateMetadata({
      'Orv-Mobile-Token-Id': report.mobileTokenId,
      'Orv-Mobile-Token-Status': report.mobileTokenStatus,
      'Orv-Mobile-Token-Error-Correlation-Id': report.mobileTokenErrorCorrelationId,
    });
    tokenService.postTokenStatus(report).catch(() => undefined);
  }, [status, tokenId, isAttested, traceId, updateMetadata]);
}
