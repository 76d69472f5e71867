import { REACH } from '#battle/art/marks';
import { fade, type LookMaker, radiusOf, rush, scatter, shining, tail } from '#battle/scene/look';

// Looks of the beasts' skills.

const JADE = 0x8fffdc;
const AMBER = 0xffb24a;

export const huhuo: LookMaker = (sheet) => {
  const light = sheet.picture('bullet/tail');
  const glow = sheet.picture('effect/glow');
  const heart = sheet.picture('bullet/dot');
  return (one, age, swarm) => {
    tail(swarm, light, one, age, 80, 26, JADE, 0.7);
    swarm.put(glow, one.x, one.y, 0.42 + 0.06 * Math.sin(18 * age), undefined, 0, JADE, 0.9, shining);
    swarm.put(heart, one.x, one.y, 1.1);
  };
};

export const puyao: LookMaker = (sheet) => {
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => tail(swarm, light, one, age, 150, 70, JADE, 0.6);
};

export const fenyu: LookMaker = (sheet) => {
  const light = sheet.picture('bullet/tail');
  const feather = sheet.picture('bullet/gleam');
  return (one, age, swarm) => {
    tail(swarm, light, one, age, 70, 18, AMBER, 0.5);
    swarm.put(feather, one.x, one.y, 0.9, 0.6, one.angle - 90, AMBER);
    swarm.put(feather, one.x, one.y, 0.4, 0.4, one.angle - 90);
  };
};

/** Three cuts side by side. */
export const lizhua: LookMaker = (sheet) => {
  const cut = sheet.picture('bullet/gleam');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 42;
    for (let i = -1; i <= 1; i++) {
      const long = size * rush(age - 0.03 * (i + 1), 0.12);
      swarm.put(cut, one.x + 26 * i, one.y - 10 * i, size, long, -32, JADE, fade(one, 0.14));
    }
  };
};

export const luming: LookMaker = (sheet) => {
  const ring = sheet.picture('mark/circleedge');
  const petal = sheet.picture('effect/petal');
  return (one, age, swarm) => {
    const radius = radiusOf(one) * rush(age, 0.5);
    const alpha = fade(one, 0.3);
    swarm.put(ring, one.x, one.y, radius / REACH, undefined, 0, JADE, alpha);
    swarm.put(ring, one.x, one.y, (0.7 * radius) / REACH, undefined, 0, JADE, 0.6 * alpha);
    scatter(swarm, petal, one, 10, radius, 0.9, JADE, alpha);
  };
};

/** px a second at which the pestle falls. */
const FALL = 1300;

export const daoyao: LookMaker = (sheet) => {
  const pestle = sheet.picture('bullet/pestle');
  const ring = sheet.picture('mark/circleedge');
  return (one, age, swarm) => {
    const { x, y } = one;
    const size = radiusOf(one) / 95;
    if (age >= 0) swarm.put(ring, x, y, (size * 95 * rush(age, 0.2)) / REACH, undefined, 0, JADE, fade(one, 0.2));
    swarm.put(pestle, x, y + 40 * size + Math.max(0, -age * FALL), size, undefined, 0, 0xffffff, fade(one, 0.15));
  };
};

/** A bolt stands between sky and ground. */
export const luolei: LookMaker = (sheet) => {
  const bolt = sheet.picture('bullet/tail');
  const flare = sheet.picture('bullet/flare');
  return (one, age, swarm) => {
    const alpha = fade(one, 0.18);
    swarm.put(bolt, one.x, one.y + 120, 1.2, 1.8, 180, 0xb8d4ff, 0.6 * alpha, shining);
    swarm.put(bolt, one.x, one.y + 120, 0.4, 1.8, 180, 0xffffff, alpha);
    swarm.put(flare, one.x, one.y, 1.6 * rush(age, 0.1), undefined, 45, 0xffffff, alpha);
  };
};
