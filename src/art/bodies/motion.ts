const ROUND = 2 * Math.PI;

/** A sine wave from -1 to 1, with `swings` periods in an animation; `ahead` shifts it by periods. */
export const wave = (share: number, swings = 1, ahead = 0) => Math.sin((share * swings + ahead) * ROUND);

/** 0 to 1 and back to 0, so many hops in an animation. */
export const hop = (share: number, hops = 1) => Math.abs(Math.sin(share * hops * Math.PI));

/** 0 before the first share, 1 after the second, smooth between. */
export function ramp(share: number, from: number, to: number): number {
  const t = Math.min(1, Math.max(0, (share - from) / (to - from)));
  return t * t * (3 - 2 * t);
}

/** Up from 0 to 1 and down to 0 again between two shares. */
export const swell = (share: number, from: number, to: number) =>
  Math.sin(Math.min(1, Math.max(0, (share - from) / (to - from))) * Math.PI);

const beasts = ['green', 'rose', 'steel', 'amber', 'sky', 'purple', 'red', 'jade'];
const lights = [0x7fe3cb, 0xffd45e, 0x79cbff, 0xff9d6a, 0xc39bf2, 0xffa3c4] as const;

function number(name: string): number {
  let sum = 7;
  for (let i = 0; i < name.length; i++) sum = (sum * 31 + name.charCodeAt(i)) % 65521;
  return sum;
}

/** Always the same colour for the same name. */
export const tintOf = (name: string, tints = beasts) => tints[number(name) % tints.length];
export const lightOf = (name: string) => lights[number(name) % lights.length];
