import { expect, test, vi } from 'vitest';
import { outline, whole } from './outlines';

const pack = vi.hoisted(() => vi.fn());
vi.mock('virtual:icons', () => ({ default: { near: 'M0 0', far: 0 }, packs: [pack] }));

test('a drawing waits for outlines that are still to come, through a lost network too', async () => {
  vi.useFakeTimers();
  pack.mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ default: { far: 'M1 1' } });
  const drawings = Promise.all(['near', 'far'].map((name) => whole(() => `${outline('near')} ${outline(name)}`)));
  await vi.advanceTimersByTimeAsync(5000);
  expect(await drawings).toEqual(['M0 0 M0 0', 'M0 0 M1 1']);
  expect(pack).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});
