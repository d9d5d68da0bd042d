/*
 * Lays the changes that are still on their way over the stored settings at each render, so a
 * failed one vanishes without being rolled back. A successful one is written into the cache before
 * it stops being pending, and the settings are then fetched again.
 */
import { useMutation, useMutationState, useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { runInQueue } from '@/core/storage/runInQueue';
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
  // With the user's id in the key, neither settings nor pending changes show for another
  // traveller.
  const queryKey = [NOTIFICATION_CONFIG_QUERY_KEY, userId];
  const [failure, setFailure] = useState<{ userId?: string }>();

  const { data: storedConfig } = useQuery({
    queryKey,
    queryFn: getNotificationConfig,
    enabled: authStatus === 'authenticated',
  });
  const { mutate } = useMutation({
    mutationKey: queryKey,
    // Changes of one setting go one after the other, so that the last press is what stays. The others don't wait.
    mutationFn: (change: ConfigChange) =>
      runInQueue(`${NOTIFICATION_CONFIG_QUERY_KEY}/${change.config_type}/${change.id}`, () =>
        updateNotificationConfig(change),
      ),
    onSuccess: (_, change) => {
      queryClient.setQueryData<NotificationConfig>(queryKey, (config) => applyChange(config, change));
      void queryClient.invalidateQueries({ queryKey: [NOTIFICATION_CONFIG_QUERY_KEY] });
    },
    // Remembers whose change failed, so that it isn't reported to the next user.
    onError: () => setFailure({ userId }),
  });
  const pendingChanges = useMutationState({
    filters: { mutationKey: queryKey, status: 'pending' },
    select: ({ state }) => state.variables as ConfigChange,
  });

  // With nothing stored and nothing pending the config stays undefined.
  return {
    config: pendingChanges.reduce(applyChange, storedConfig),
    updateConfig: (change: ConfigChange) => {
      setFailure(undefined);
      mutate(change);
    },
    hasUpdateFailed: failure !== undefined && failure.userId === userId,
  };
}

/**
 * Replaces a setting by removing and appending it, so no id occurs twice but the order may change:
 * turning on "push" in [push, mail] gives [mail, push].
 */
function applyChange(
  config: NotificationConfig = { modes: [], groups: [] },
  { config_type: type, id, enabled }: ConfigChange,
): NotificationConfig {
  const list = type === 'mode' ? 'modes' : 'groups';
  const others = config[list].filter((setting) => setting.id !== id);
  return { ...config, [list]: [...others, { id, enabled }] };
}
