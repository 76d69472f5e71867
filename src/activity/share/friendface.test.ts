import { afterEach, expect, test, vi } from 'vitest';
import { friendFace } from '#activity/share/friendface';

afterEach(() => vi.restoreAllMocks());

const picture = { 'content-type': 'image/png', 'content-length': '900' };

test.each<[string, string, Record<string, string>, boolean]>([
  ['a small picture', 'https://faces.example/1', picture, true],
  ['an open link', 'http://faces.example/1', picture, false],
  ['a script', 'javascript:alert(1)', picture, false],
  [
    'a drawing that may hold scripts',
    'https://faces.example/1',
    { ...picture, 'content-type': 'image/svg+xml' },
    false,
  ],
  ['a page', 'https://faces.example/1', { ...picture, 'content-type': 'text/html' }, false],
  ['a huge picture', 'https://faces.example/1', { ...picture, 'content-length': '9000000' }, false],
  ['a picture of unknown size', 'https://faces.example/1', { 'content-type': 'image/png' }, false],
])('a friend with %s as his face', async (_, address, headers, isShown) => {
  vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('picture', { headers }));
  expect(!!(await friendFace(address))).toBe(isShown);
});
