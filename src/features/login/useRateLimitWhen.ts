import { useEffect, useRef, useState } from 'react';
import type { PhoneSignInError } from '@/core/auth/AuthContext';

export const isTooManyAttempts = (error: PhoneSignInError) => error === 'too_many_attempts';

/** Holds further attempts back for a while after each error that the test picks. */
export function useRateLimitWhen<ErrorCode>(
  isLimiting: (errorCode: ErrorCode) => boolean,
  durationMs = 10_000,
) {
  const [isRateLimited, setIsRateLimited] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const rateLimitIfNeeded = (errorCode: ErrorCode) => {
    if (!isLimiting(errorCode)) return;
    clearTimeout(timer.current);
    setIsRateLimited(true);
    timer.current = setTimeout(() => setIsRateLimited(false), durationMs);
  };

  return { isRateLimited, rateLimitIfNeeded };
}
