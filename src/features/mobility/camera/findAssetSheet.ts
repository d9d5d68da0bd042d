import type { AutoSelectRequest } from '@/domain/mobility/MapContext';
import { findSharedItemKind } from '@/domain/mobility/mapItemKinds';
import type { Asset } from '@/domain/mobility/types';

/** The map's sheet for what a code stands on. A vehicle at a station counts as the vehicle. */
export function findAssetSheet({
  id: vehicleId,
  stationId,
  formFactor,
}: Asset): AutoSelectRequest | undefined {
  const type = formFactor && findSharedItemKind(formFactor, Boolean(vehicleId));
  const id = vehicleId || stationId;
  return type && id ? { type, id } : undefined;
}
