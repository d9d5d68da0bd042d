import { useMutation, useMutationState, useQuery, useQueryClient } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import {
  type ConfigChange,
  type NotificationConfig,
  getNotificationConfig,
  updateNotificationConfig,
} from './notificationApi';

const NOTIFICATION_CONFIG_QUERY_KEY = 'notification/config';

/** The traveller's settings. A change shows at once, and no longer when it could not be stored. */
export function useNotificationConfig() {
  const { authStatus, userId } = useAuthContext();
  const queryClient = useQueryClient();
  const queryKey = [NOTIFICATION_CONFIG_QUERY_KEY, userId];
  const { data } = useQuery({
    queryKey,
    queryFn: getNotificationConfig,
    enabled: authStatus === 'authenticated',
  });
  const { mutate, isError } = useMutation({
    mutationKey: queryKey,
    mutationFn: updateNotificationConfig,
    // The change counts as under way until its result has been fetched.
    onSuccess: () => queryClient.invalidateQueries({ queryKey: [NOTIFICATION_CONFIG_QUERY_KEY] }),
  });
  const pendingChanges = useMutationState({
    filters: { mutationKey: queryKey, status: 'pending' },
    select: ({ state }) => state.variables as ConfigChange,
  });
  return {
    config: pendingChanges.reduce(applyChange, data),
    updateConfig: (change: ConfigChange) => mutate(change),
    hasUpdateFailed: isError,
  };
}

function applyChange(
  config: NotificationConfig = { modes: [], groups: [] },
  { config_type: type, id, enabled }: ConfigChange,
): NotificationConfig {
  const list = type === 'mode' ? 'modes' : 'groups';
  const others = (config[list] ?? []).filter((setting) => setting && setting.id !== id);
  return { ...config, [list]: [...others, { id, enabled }] };
}
