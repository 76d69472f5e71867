import { afterEach, expect, test, vi } from 'vitest';
import { storage } from '#engine/platform/storage';

afterEach(() => vi.unstubAllGlobals());

test.each(['getItem', 'setItem', 'removeItem'])('a store whose %s fails costs nobody the start', (broken) => {
  const kept = new Map<string, string>();
  vi.stubGlobal('document', {});
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, text: string) => kept.set(key, text),
    removeItem: (key: string) => kept.delete(key),
    [broken]() {
      throw new Error('corrupt');
    },
  });
  expect(storage.get('never')).toBe(null);
  storage.set('key', 'text');
  expect(storage.get('key')).toBe('text');
  storage.remove('key');
});
