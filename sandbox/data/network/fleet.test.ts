/*
 * Moves a fake clock forward and compares what one fleet lists with its list at eight o'clock.
 */
import { expect, test } from 'vitest';
import { Fleet } from './fleet';

const MINUTE = 60_000;

test('vehicles are ridden away, come back elsewhere with less charge, and rest around full hours', () => {
  let time = Date.parse('2025-03-10T08:00:00+01:00');
  const fleet = new Fleet(() => new Date(time));
  const lookAfter = (minutes: number) => {
    time += minutes * MINUTE;
    return new Map(fleet.list().map((vehicle) => [vehicle.id, vehicle]));
  };
  // The minutes add up from call to call: 08:00, 08:04, 08:30 and at last 13:00.
  const morning = lookAfter(0);
  // No ride starts before five past.
  expect(lookAfter(4)).toEqual(morning);

  const later = lookAfter(26);
  expect(later.size).toBeLessThan(morning.size);

  const noon = lookAfter(5 * 60 - 30);
  // Five hours are one full round, so each vehicle has ridden once.
  expect([...noon.keys()]).toEqual([...morning.keys()]);
  const moved = [...noon.values()].filter(({ id, position }) => {
    const [x, y] = morning.get(id)!.position;
    return x !== position[0] || y !== position[1];
  });
  expect(moved.length).toBeGreaterThan(0.9 * noon.size);
  expect(moved.filter(({ id, charge }) => charge < morning.get(id)!.charge).length).toBeGreaterThan(
    moved.length / 2,
  );
  // Before a battery change the charge is 98 - 18 * 5 = 8 at most.
  expect(moved.some(({ charge }) => charge < 10)).toBe(true);
});
