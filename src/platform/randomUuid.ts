import { randomUUID } from 'expo-crypto';

/** Version 4, from the phone's secure random source. */
export const randomUuid = (): string => randomUUID();
