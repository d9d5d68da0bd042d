import { afterEach, expect, test, vi } from 'vitest';
import { defaultStopSignalButtonConfig } from '@/core/configuration/defaults';
import type { ServiceJourneyCall } from '@/domain/transit/serviceJourneyTypes';
import { isApplicableTransportMode, isStopSignalOpen } from './stopSignalRules';

afterEach(() => void vi.useRealTimers());

test.each([
  ['11:00:00', true, false],
  ['11:00:01', true, true],
  ['11:57:59', true, true],
  ['11:58:00', true, false],
  ['11:30:00', false, false],
])('for a vehicle that comes at 12:00, at %s, realtime %s: %s', (time, realtime, isOpen) => {
  vi.useFakeTimers({ now: new Date(`2025-03-05T${time}Z`) });
  const call = { realtime, expectedArrivalTime: '2025-03-05T12:00:00Z' } as ServiceJourneyCall;
  expect(isStopSignalOpen(call, defaultStopSignalButtonConfig)).toBe(isOpen);
});

test.each([
  [undefined, 'bus', undefined, true],
  [[], 'bus', 'nightBus', true],
  [['localBus'], 'bus', 'localBus', true],
  [['localBus'], 'bus', undefined, false],
  [undefined, 'water', undefined, false],
] as const)('buses %j: %s %s can be stopped: %s', (submodes, transportMode, transportSubmode, applies) => {
  const modes = [{ mode: 'bus' as const, submodes: submodes && [...submodes] }];
  expect(isApplicableTransportMode(modes, { transportMode, transportSubmode })).toBe(applies);
});
