import { isStoreUncertain, storage } from './storage';

/** Tells a key that is absent from one that could not be read, which must not be written over. */
export async function readStored(key: string): Promise<{ isRead: boolean; value?: string }> {
  const value = await storage.get(key);
  if (value !== undefined) return { isRead: true, value };
  const pairs = await storage.getMulti([key]);
  const found = pairs?.[0]?.[1];
  return { isRead: found !== undefined || (pairs !== undefined && !isStoreUncertain()), value: found };
}
