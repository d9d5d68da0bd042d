import { QueryClientContext } from '@tanstack/react-query';
import type { PropsWithChildren, ReactNode } from 'react';
import { useOwnAnswers } from '@/core/api/useOwnAnswers';
import { ErrorBoundary } from './ErrorBoundary';

type RetryBoundaryProps = PropsWithChildren<{
  drawFailure: (retry: () => void) => ReactNode;
  /** What is drawn. Another one is tried at once. */
  subject?: unknown;
}>;

/**
 * For what may fail without the rest of the app. Another try asks the operator anew, because the same answers would
 * fail again.
 */
export function RetryBoundary({ drawFailure, subject, children }: RetryBoundaryProps) {
  const { client, forgetAnswers } = useOwnAnswers();
  return (
    <ErrorBoundary
      type="restartable"
      subject={subject}
      drawFailure={(restart) =>
        drawFailure(() => {
          forgetAnswers();
          restart();
        })
      }
    >
      <QueryClientContext value={client}>{children}</QueryClientContext>
    </ErrorBoundary>
  );
}
