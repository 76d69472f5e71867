import { expect, test } from 'vitest';
import { RATE } from '#engine/sounds/instruments';
import { mix } from '#engine/sounds/mix';

/** The sharpest bend of a wave between two moments: a click is sharper than the tone itself. */
function sharpest(sound: Float32Array, from: number, to: number): number {
  let most = 0;
  for (let i = Math.round(from * RATE); i < to * RATE; i++)
    most = Math.max(most, Math.abs(sound[i - 1] - 2 * sound[i] + sound[i + 1]));
  return most;
}

test.each(['flute', 'bow', 'drone'] as const)('a long note of the %s goes round without a click', (tone) => {
  for (const pitch of [247, 1175]) {
    const sound = mix([{ tone, at: 0, seconds: 5, pitch, volume: 0.5 }]);
    expect(sharpest(sound, 0.9, 4.8) / sharpest(sound, 0.4, 0.9), `${pitch} Hz`).toBeLessThan(1.5);
    expect(sharpest(sound, 5.2, 5.6)).toBeLessThan(sharpest(sound, 4, 4.5));
  }
});
