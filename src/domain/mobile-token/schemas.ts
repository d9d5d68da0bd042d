import { z } from 'zod';

const tokenId = z.string().min(1);

export const Initiation = z.object({ pendingTokenDetails: z.object({ tokenId, key: z.string().min(1) }) });

export const Activation = z.object({
  activeTokenDetails: z.object({ tokenId, validityStart: z.number(), validityEnd: z.number() }),
});

/** Only ever compared: what can't be read is not the same. */
const deviceDetail = z.string().optional().catch(undefined);

/** One of the account's tokens, as the token service lists it. */
const ListedToken = z.object({
  id: tokenId,
  /** What the owner calls the phone. */
  name: z.string().optional(),
  type: z.string(),
  allowedActions: z.array(z.string()).optional(),
  keyValues: z.array(z.object({ key: z.string(), value: z.string().optional() })).optional(),
  osVersion: deviceDetail,
  osApiLevel: deviceDetail,
  appVersion: deviceDetail,
  appVersionCode: deviceDetail,
  deviceId: deviceDetail,
  libraryVersion: deviceDetail,
});
export type ListedToken = z.infer<typeof ListedToken>;

/** All or nothing: without one of its tokens it would say that another phone counts, or none. */
export const TokenList = z.object({ tokens: z.array(ListedToken) });

/** A service that has answered has removed the token, unless it says otherwise. */
export const Removal = z.object({ removed: z.boolean() }).catch({ removed: true });

/** How often inspection may move in a month, and how often it has. */
export const TokenToggleDetails = z.object({
  toggleMaxLimit: z.number().optional(),
  toggledCount: z.number().optional(),
});
export type TokenToggleDetails = z.infer<typeof TokenToggleDetails>;
