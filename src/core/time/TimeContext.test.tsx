import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { Surroundings } from '@/testing/Surroundings';
import { getServerNow } from './serverTime';
import { TimeContextProvider, useServerTimeReading } from './TimeContext';

const HOUR_MS = 3_600_000;
const NOON = Date.UTC(2026, 0, 1, 12);

beforeEach(() => void vi.useFakeTimers({ now: NOON }));
afterEach(() => void vi.useRealTimers());

const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));

test("tickets follow the operator's clock, unless it is switched off", async () => {
  let isEnabled = true;
  let drawings = 0;
  const { result, rerender } = renderHook(
    () => {
      drawings++;
      return useServerTimeReading((serverNow) => new Date(serverNow).getUTCHours());
    },
    {
      wrapper: ({ children }) => (
        <Surroundings remoteConfig={{ enable_server_time: isEnabled }}>
          <TimeContextProvider>{children}</TimeContextProvider>
        </Surroundings>
      ),
    },
  );
  expect(result.current).toBe(12);

  client.defaults.adapter = async (config) => {
    const headers = { date: new Date(Date.now() + HOUR_MS).toUTCString() };
    return { data: {}, status: 200, statusText: '', headers, config };
  };
  await client.get('/any');
  await pass(1000);
  expect(result.current).toBe(13);
  const drawingsBefore = drawings;
  await pass(10_000);
  expect(drawings).toBe(drawingsBefore);

  isEnabled = false;
  rerender();
  await pass(0);
  expect(result.current).toBe(12);
  expect(getServerNow()).toBe(Date.now());
});
