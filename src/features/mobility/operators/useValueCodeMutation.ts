import { useMutation } from '@tanstack/react-query';
import { getHttpErrorMetadata } from '@/core/api/httpErrors';
import { post } from '@/core/api/requests';
import { useAuthContext } from '@/core/auth/AuthContext';

/** A fresh code each time. It is good for one ride, and must not be kept or reported. */
async function getValueCode(operatorId?: string): Promise<string | null> {
  if (!operatorId) return null;
  const { code } = await post<{ code: unknown }>(
    `/mobility/code/${operatorId}`,
    {},
    {
      authWithIdToken: true,
      skipErrorLogging: (failure) => getHttpErrorMetadata(failure).responseStatus === 404,
    },
  );
  return code ? String(code) : null;
}

/** Gets the code with which an operator's app gives the traveller a benefit. */
export function useValueCodeMutation(operatorId?: string) {
  const { userId } = useAuthContext();
  return useMutation({
    mutationKey: ['mobilityValueCode', userId, operatorId],
    mutationFn: () => getValueCode(operatorId),
  });
}
