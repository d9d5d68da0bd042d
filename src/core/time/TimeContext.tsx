import { type PropsWithChildren, createContext, useContext, useState, useSyncExternalStore } from 'react';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useInterval } from '@/core/utils/useInterval';
import { type ServerClock, createServerClock } from './serverClock';
import { followOperator, getServerNow } from './serverTime';

export const TimeContext = createContext<ServerClock | undefined>(undefined);

/** The time by which tickets are valid: the operator's, also on a phone whose clock is wrong. */
export function TimeContextProvider({ children }: PropsWithChildren) {
  const [clock] = useState(() => createServerClock(Date.now()));
  const { isServerTimeEnabled } = useFeatureTogglesContext();

  const tick = () => {
    followOperator(isServerTimeEnabled);
    clock.set(getServerNow());
  };
  useInterval(tick, [isServerTimeEnabled], ONE_SECOND_MS, false, true);

  return <TimeContext value={clock}>{children}</TimeContext>;
}

/** Draws the component again each second: `useServerTimeReading` does so only when what it shows has changed. */
export const useTimeContext = () => ({ serverNow: useServerTimeReading((serverNow) => serverNow) });

/** What `read` makes of the server's time, such as "valid". */
export function useServerTimeReading<Value extends string | number | boolean | undefined>(
  read: (serverNow: number) => Value,
) {
  const clock = useContext(TimeContext);
  if (!clock) throw new Error('useTimeContextState must be used within a TimeContextProvider');
  return useSyncExternalStore(clock.follow, () => read(clock.now()));
}
