import { expect, test } from 'vitest';
import * as tunes from '#art/sounds/music/tunes';
import { read } from '#art/sounds/notation';

test('every verse has eight bars of four beats, and a root for each', () => {
  const beats = (bar: string) => read(`${bar} 1`).at(-1)![0];
  for (const { tune, ground } of Object.values(tunes).flat()) {
    expect(tune.split('|').map(beats)).toEqual(Array(8).fill(4));
    expect(read(ground)).toHaveLength(8);
  }
});
