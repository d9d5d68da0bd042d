import { type QueryClient, queryOptions } from '@tanstack/react-query';
import { readStored } from '@/core/storage/readStored';
import { runInQueue } from '@/core/storage/runInQueue';
import { storage } from '@/core/storage/storage';
import { getServerNow } from '@/core/time/serverTime';
import { type RememberedRide, RememberedRideSchema, takeInBooking } from './ride';
import type { ShmoBooking } from './types';

// The phone remembers each traveller's ride from the press on "Start trip" until the operator says that it is over, so
// that it stays in sight whatever happens to the app, and while the operator is silent.

const keyOf = (userId: string) => `@ORV_scooter_ride_${userId}`;

export const getRememberedRideOptions = (userId: string) =>
  queryOptions({
    queryKey: ['rememberedRide', userId],
    queryFn: () => readRide(userId),
    staleTime: Infinity,
  });

async function readRide(userId: string): Promise<RememberedRide | null> {
  const { value = 'null' } = await readStored(keyOf(userId));
  try {
    return RememberedRideSchema.nullable().parse(JSON.parse(value));
  } catch {
    return null;
  }
}

type Change = (remembered: RememberedRide | null) => RememberedRide | null;

/** Resolves to what was remembered before. */
export async function changeRide(queryClient: QueryClient, userId: string | undefined, change: Change) {
  if (!userId) return null;
  return runInQueue(keyOf(userId), async () => {
    const options = getRememberedRideOptions(userId);
    const remembered = await queryClient.fetchQuery(options);
    const changed = change(remembered);
    if (changed === remembered) return remembered;
    queryClient.setQueryData(options.queryKey, changed);
    if (changed) await storage.set(keyOf(userId), JSON.stringify(changed));
    else await storage.remove(keyOf(userId));
    return remembered;
  });
}

/** Takes in what the operator says: null between rides. */
export const noteBooking = (
  queryClient: QueryClient,
  booking: ShmoBooking | null,
  userId: string | undefined,
) => changeRide(queryClient, userId, (remembered) => takeInBooking(remembered, booking, getServerNow()));
