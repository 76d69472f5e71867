import { REACH } from '#battle/art/marks';
import { fade, type LookMaker, radiusOf, rush, scatter, shining, tail } from '#battle/scene/look';

// Looks of foes' blows. Danger always has this red.

const CINNABAR = 0xee3a1e;
const GLOW = 0xff9d6a;
/** Seconds of the white flash in which a blow falls. */
const FLASH = 0.07;

/** Colour and opacity of a blow on an area: a white flash, then it fades. */
function fallen(one: Parameters<typeof fade>[0], age: number): readonly [tint: number, alpha: number] {
  return age < FLASH ? [0xffffff, 0.9] : [CINNABAR, 0.6 * fade(one, 0.13)];
}

export const foeslam: LookMaker = (sheet) => {
  const circle = sheet.picture('mark/circle');
  const edge = sheet.picture('mark/circleedge');
  const dust = sheet.picture('bullet/cloud');
  return (one, age, swarm) => {
    const radius = radiusOf(one);
    const [tint, alpha] = fallen(one, age);
    swarm.put(circle, one.x, one.y, radius / REACH, undefined, 0, tint, alpha);
    swarm.put(edge, one.x, one.y, (radius / REACH) * (1 + 0.25 * rush(age, 0.2)), undefined, 0, GLOW, alpha);
    scatter(swarm, dust, one, 7, radius * (0.7 + 0.4 * rush(age, 0.2)), 0.3, 0xd9c7b0, alpha);
  };
};

/** A flash along its line. */
export const foeline: LookMaker = (sheet) => {
  const box = sheet.picture('mark/box');
  return (one, age, swarm) => {
    const { width, height } = one.prop.node_bullet;
    const [tint, alpha] = fallen(one, age);
    swarm.put(box, one.x, one.y, width / 16, (height / 16) * (0.3 + 0.7 * fade(one, 0.2)), one.angle, tint, alpha);
  };
};

/** As large as its warning. */
export const foefan: LookMaker = (sheet) => (one, age, swarm) => {
  const { width, height } = one.prop.warnSize;
  const size = width / 2 / REACH;
  const [tint, alpha] = fallen(one, age);
  swarm.put(sheet.picture(`mark/fan${height}`), one.x, one.y, size, undefined, one.angle, tint, alpha);
  swarm.put(sheet.picture(`mark/fanedge${height}`), one.x, one.y, size, undefined, one.angle, GLOW, alpha);
};

/** It goes on pulling after its blow. */
export const foewhirl: LookMaker = (sheet) => {
  const whirl = sheet.picture('bullet/whirl');
  const circle = sheet.picture('mark/circle');
  const edge = sheet.picture('mark/circleedge');
  return (one, age, swarm) => {
    const size = radiusOf(one) / REACH;
    const alpha = fade(one, 0.3);
    swarm.put(circle, one.x, one.y, size, undefined, 0, CINNABAR, 0.45 * alpha);
    swarm.put(whirl, one.x, one.y, size, undefined, 260 * age, 0xffffff, 0.75 * alpha);
    swarm.put(edge, one.x, one.y, size * (1 - 0.5 * ((2 * age) % 1)), undefined, 0, CINNABAR, 0.8 * alpha);
  };
};

/** Ground that burns behind a foe. */
export const foefire: LookMaker = (sheet) => {
  const flame = sheet.picture('bullet/flame');
  const circle = sheet.picture('mark/circle');
  const edge = sheet.picture('mark/circleedge');
  return (one, age, swarm) => {
    const radius = radiusOf(one);
    const alpha = fade(one, 0.4);
    swarm.put(circle, one.x, one.y, radius / REACH, undefined, 0, CINNABAR, 0.35 * alpha);
    swarm.put(edge, one.x, one.y, radius / REACH, undefined, 0, GLOW, 0.8 * alpha);
    for (let i = -1; i <= 1; i++) {
      const high = 0.7 + 0.12 * Math.sin(13 * age + 2 * i);
      swarm.put(flame, one.x + 0.5 * radius * i, one.y + 12 - 6 * i * i, 0.7, high, 0, 0xffffff, alpha);
    }
  };
};

/** A trail of light behind a running foe. */
export const foebody: LookMaker = (sheet) => {
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    const wide = 1.5 * radiusOf(one);
    tail(swarm, light, one, age, 3 * wide, wide, GLOW, 0.5);
  };
};

/** A ball with a glow; `isTurned`: it points where it flies. */
const ball =
  (picture: string, isTurned: boolean): LookMaker =>
  (sheet) => {
    const stamp = sheet.picture(`bullet/${picture}`);
    const glow = sheet.picture('effect/glow');
    return (one, age, swarm) => {
      swarm.put(glow, one.x, one.y, 0.5, undefined, 0, CINNABAR, 0.6, shining);
      swarm.put(stamp, one.x, one.y, 1 + 0.08 * Math.sin(14 * age), undefined, isTurned ? one.angle - 90 : 90 * age);
    };
  };

export const foeball = ball('dread', false);
export const foeseeker = ball('seeker', true);
