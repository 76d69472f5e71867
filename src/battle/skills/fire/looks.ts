import { REACH } from '#battle/art/marks';
import { fade, type LookMaker, radiusOf, rush, scatter, shining, tail } from '#battle/scene/look';
import { cosOf, sinOf } from '#engine/angles';

const EMBER = 0xff9a3a;
const GOLD = 0xffe07a;

export const liehuo: LookMaker = (sheet) => {
  const ball = sheet.picture('bullet/fireball');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    tail(swarm, light, one, age, 110, 26, EMBER, 0.45);
    swarm.put(ball, one.x, one.y, 0.82, 0.82 + 0.1 * Math.sin(40 * age), one.angle - 90);
  };
};

export const liehuoburst: LookMaker = (sheet) => {
  const blast = sheet.picture('bullet/blast');
  const gleam = sheet.picture('bullet/gleam');
  return (one, age, swarm) => {
    const radius = radiusOf(one);
    const out = rush(age, 0.16);
    const alpha = fade(one, 0.16);
    swarm.put(blast, one.x, one.y, (radius / REACH) * (0.45 + 0.55 * out), undefined, 50 * one.x, 0xffffff, alpha);
    scatter(swarm, gleam, one, 8, radius * (0.6 + 0.5 * out), 0.4, GOLD, alpha);
  };
};

/** Where the flames of a patch stand, as shares of its radius. */
const places = [
  [-0.1, 0.42],
  [0.5, 0.15],
  [-0.55, -0.02],
  [0.12, -0.34],
] as const;

/** Low flames on burnt ground. */
export const flames: LookMaker = (sheet) => {
  const flame = sheet.picture('bullet/flame');
  const circle = sheet.picture('mark/circle');
  return (one, age, swarm) => {
    const radius = radiusOf(one);
    const grown = Math.min(rush(age, 0.2), fade(one, 0.4));
    swarm.put(circle, one.x, one.y, radius / REACH, undefined, 0, 0x3a1c14, 0.32 * grown);
    for (let i = 0; i < places.length; i++) {
      const [x, y] = places[i];
      const flicker = Math.sin(11 * age + 2 * i + one.x);
      const size = (radius / 56) * grown * (1 + 0.08 * flicker);
      const lift = 14 * size;
      swarm.put(flame, one.x + radius * x, one.y + radius * y + lift, size, size * (1 + 0.1 * flicker), 5 * flicker);
    }
  };
};

export const huofeng: LookMaker = (sheet) => {
  const bird = sheet.picture('bullet/firebird');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    const size = (radiusOf(one) / 62) * rush(age, 0.2);
    tail(swarm, light, one, age, 190 * size, 70 * size, EMBER, 0.35);
    swarm.put(bird, one.x, one.y, size * (0.9 + 0.14 * Math.sin(14 * age)), size, one.angle - 90);
  };
};

const TONGUES = 22;

/** Tongues of fire that run outwards within their cone, bright at the root. */
export const longxi: LookMaker = (sheet) => {
  const flame = sheet.picture('bullet/flame');
  const fan = sheet.picture('mark/fan60');
  const glow = sheet.picture('effect/glow');
  return (one, age, swarm) => {
    const { x, y, angle } = one;
    const reach = radiusOf(one) * rush(age, 0.25);
    const alpha = fade(one, 0.2);
    swarm.put(fan, x, y, reach / REACH, undefined, angle, EMBER, 0.3 * alpha);
    for (let i = TONGUES; i > 0; i--) {
      const way = (i / TONGUES + 1.7 * age) % 1;
      const aside = 25 * (((i * 7) % 11) / 5 - 1);
      const turn = angle + aside;
      const [atX, atY] = [x + 0.9 * reach * way * cosOf(turn), y + 0.9 * reach * way * sinOf(turn)];
      const size = (0.5 + 1.3 * way) * (reach / 260);
      swarm.put(flame, atX, atY, size, 1.2 * size, angle + aside - 90, 0xffffff, Math.min(1, 3 * (1 - way)) * alpha);
    }
    swarm.put(glow, x, y, 0.9, undefined, 0, GOLD, 0.7 * alpha, shining);
  };
};

/** px a second at which stars fall, and how much they come from the side. */
const FALL = 1250;
const SLANT = 0.45;

export const yunxing: LookMaker = (sheet) => {
  const meteor = sheet.picture('bullet/meteor');
  const crater = sheet.picture('bullet/crater');
  const blast = sheet.picture('bullet/blast');
  const shadow = sheet.picture('effect/shadow');
  return (one, age, swarm) => {
    const { x, y } = one;
    const radius = radiusOf(one);
    if (age < 0) {
      const above = -age * FALL;
      swarm.put(shadow, x, y, (radius / 48) * (1 + age), undefined, 0, 0xffffff, 0.8);
      swarm.put(meteor, x + SLANT * above, y + above, radius / 118, undefined, -24);
      return;
    }
    swarm.put(crater, x, y, radius / REACH, undefined, 40 * one.index, 0xffffff, 0.85 * fade(one, 0.2));
    const out = rush(age, 0.16);
    const alpha = Math.max(0, 1 - age / 0.22);
    swarm.put(blast, x, y, (radius / REACH) * (0.5 + 0.5 * out), undefined, 20, 0xffffff, alpha);
  };
};

/** It spins on an arc through the air. */
export const baozhu: LookMaker = (sheet) => {
  const cracker = sheet.picture('bullet/cracker');
  const shadow = sheet.picture('effect/shadow');
  return (one, age, swarm) => {
    const height = 74 * Math.sin(Math.min(1, age / 0.5) * Math.PI);
    swarm.put(shadow, one.x, one.y - 14, 0.34, undefined, 0, 0xffffff, 0.7);
    swarm.put(cracker, one.x, one.y + height, 0.72, undefined, -620 * age);
  };
};

/** Golden stars and red paper. */
export const baozhuburst: LookMaker = (sheet) => {
  const glow = sheet.picture('effect/glow');
  const flare = sheet.picture('effect/spark');
  const paper = sheet.picture('effect/petal');
  const ring = sheet.picture('mark/circleedge');
  return (one, age, swarm) => {
    const radius = radiusOf(one);
    const out = rush(age, 0.22);
    const alpha = fade(one, 0.14);
    swarm.put(glow, one.x, one.y, (radius / 64) * out, undefined, 0, 0xfff3c4, 0.75 * alpha);
    swarm.put(ring, one.x, one.y, (radius * out) / REACH, undefined, 0, GOLD, 0.8 * alpha);
    scatter(swarm, paper, one, 9, 0.6 * radius * out, 0.7, 0xe2402c, alpha);
    scatter(swarm, flare, one, 8, 0.95 * radius * out, 0.75, 0xfff3b8, alpha);
  };
};

/** A wheel with teeth, and three fading copies behind it. */
export const chiri: LookMaker = (sheet) => {
  const wheel = sheet.picture('bullet/sunwheel');
  return (one, age, swarm) => {
    const size = (1.05 * radiusOf(one)) / 50;
    const { centerX, centerY } = one.bindEntity;
    const [dx, dy] = [one.x - centerX, one.y - centerY];
    for (let i = 3; i > 0; i--) {
      const turn = -0.13 * i;
      const [x, y] = [dx * Math.cos(turn) - dy * Math.sin(turn), dx * Math.sin(turn) + dy * Math.cos(turn)];
      swarm.put(wheel, centerX + x, centerY + y, size * (1 - 0.1 * i), undefined, -500 * age, EMBER, 0.36 - 0.08 * i);
    }
    swarm.put(wheel, one.x, one.y, size, undefined, -500 * age);
  };
};
