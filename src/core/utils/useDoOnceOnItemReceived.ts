import { useDoOnceWhen } from './useDoOnceWhen';

/** Hands over the first item that arrives, and none after it. */
export const useDoOnceOnItemReceived = <Item>(
  callback: ((item: NonNullable<Item>) => void) | undefined,
  item: Item,
) => useDoOnceWhen(() => item && callback?.(item), !!item, true);
