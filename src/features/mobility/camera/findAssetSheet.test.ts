/*
 * Checks, row by row, which sheet an asset opens, written as type and id, or undefined for none.
 * Several form factors share a type, and a vehicle id outranks a station id: a car with both opens
 * nothing, though the station alone would open.
 */
import { expect, test } from 'vitest';
import type { Asset } from '@/domain/mobility/types';
import { findAssetSheet } from './findAssetSheet';

const operator = { id: 'kystspark', name: 'Kystspark' };

test.each<[Partial<Asset>, string | undefined]>([
  [{ formFactor: 'SCOOTER', id: 'v', stationId: 's' }, 'SCOOTER v'],
  [{ formFactor: 'SCOOTER_SEATED', id: 'v' }, 'SCOOTER v'],
  [{ formFactor: 'CARGO_BICYCLE', id: 'v' }, 'BICYCLE v'],
  [{ formFactor: 'CARGO_BICYCLE', id: '', stationId: 's' }, 'BIKE_STATION s'],
  [{ formFactor: 'CAR', stationId: 's' }, 'CAR_STATION s'],
  [{ formFactor: 'CAR', id: 'v', stationId: 's' }, undefined],
  [{ formFactor: 'SCOOTER', stationId: 's' }, undefined],
  [{ formFactor: 'BICYCLE' }, undefined],
  [{ id: 'v' }, undefined],
])('the code of %j opens %s', (asset, opened) => {
  // The operator plays no part in the choice and is the same for each row.
  const sheet = findAssetSheet({ operator, ...asset });
  expect(sheet && `${sheet.type} ${sheet.id}`).toBe(opened);
});
