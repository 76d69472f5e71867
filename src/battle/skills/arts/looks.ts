import { REACH } from '#battle/art/marks';
import { fade, fly, type LookMaker, radiusOf, rise, rush, scatter, shining, tail } from '#battle/scene/look';
import { cosOf, sinOf } from '#engine/angles';

// Looks of the martial arts, as far as no other skill has the same.

const GOLD = 0xffe29a;

export const kaitian: LookMaker = (sheet) => {
  const wave = sheet.picture('bullet/swordlight');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 112;
    tail(swarm, light, one, age, 420 * size, 170 * size, GOLD, 0.4);
    fly(swarm, wave, one, size * (0.7 + 0.3 * rush(age, 0.15)));
  };
};

/** Frost on everything in view. */
export const bingfeng: LookMaker = (sheet) => {
  const circle = sheet.picture('mark/circle');
  return (one, age, swarm) => {
    const alpha = 0.3 * fade(one, 0.4) * rush(age, 0.1);
    swarm.put(circle, one.x, one.y, radiusOf(one) / REACH, undefined, 0, 0xbfe9ff, alpha);
  };
};

export const mingwang: LookMaker = (sheet) => {
  const shield = sheet.picture('bullet/goldshield');
  const glow = sheet.picture('effect/glow');
  return (one, age, swarm) => {
    const size = (radiusOf(one) / 34) * rush(age, 0.2);
    swarm.put(glow, one.x, one.y, 1.1 * size, undefined, 0, 0xffc64a, 0.5, shining);
    swarm.put(shield, one.x, one.y, size, undefined, 60 * age);
  };
};

/** Petals whirl outwards in three rings. */
export const baihua: LookMaker = (sheet) => {
  const petal = sheet.picture('effect/petal');
  const glow = sheet.picture('effect/glow');
  return (one, age, swarm) => {
    const radius = radiusOf(one);
    const alpha = fade(one, 0.25);
    const out = rush(age, 0.6);
    swarm.put(glow, one.x, one.y, (radius * out) / 64, undefined, 0, 0x7fe0a0, 0.5 * alpha, shining);
    for (let i = 0; i < 3; i++) {
      scatter(swarm, petal, one, 14 + 4 * i, radius * out * (0.4 + 0.28 * i), 1.3, i % 2 ? 0xfff0f6 : 0xf77fa8, alpha);
    }
  };
};

export const fengjuan: LookMaker = (sheet) => {
  const gust = sheet.picture('bullet/gust');
  return (one, age, swarm) => {
    const size = (radiusOf(one) / REACH) * rush(age, 0.3);
    const alpha = fade(one, 0.3);
    swarm.put(gust, one.x, one.y, size, undefined, 320 * age, 0xffffff, 0.7 * alpha);
    swarm.put(gust, one.x, one.y, 0.5 * size, undefined, 560 * age, 0xffffff, 0.6 * alpha);
  };
};

export const jingang: LookMaker = (sheet) => {
  const palm = sheet.picture('bullet/palm');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    const size = (radiusOf(one) / 100) * (0.5 + 0.5 * rush(age, 0.2));
    tail(swarm, light, one, age, 260 * size, 110 * size, 0xffc64a, 0.4 * fade(one, 0.2));
    fly(swarm, palm, one, size);
  };
};

/** Golden swords that point outwards. */
export const jianwu: LookMaker = (sheet) => {
  const sword = sheet.picture('bullet/goldsword');
  const glow = sheet.picture('effect/glow');
  return (one, _age, swarm) => {
    const size = radiusOf(one) / 38;
    swarm.put(glow, one.x, one.y, size, undefined, 0, 0xffc64a, 0.45, shining);
    swarm.put(sword, one.x, one.y, size, undefined, one.angle + 90);
  };
};

/** px from the middle of a drawn stone to the ground. */
const FOOT = 36;

/** Stones break out of the cracked ground, the nearest first. */
export const dilie: LookMaker = (sheet) => {
  const stone = sheet.picture('bullet/stalagmite');
  const fan = sheet.picture('mark/fan90');
  return (one, age, swarm) => {
    const reach = radiusOf(one);
    const alpha = fade(one, 0.12);
    swarm.put(fan, one.x, one.y, reach / REACH, undefined, one.angle, 0x6a4a30, 0.4 * alpha);
    for (let row = 3; row > 0; row--) {
      const grown = Math.min(rush(age - 0.05 * row, 0.1), alpha);
      for (let i = -row; i <= row; i += 2) {
        const turn = one.angle + (i / row) * 28;
        const way = (reach * row) / 3.4;
        const [x, y] = [one.x + way * cosOf(turn), one.y + way * sinOf(turn)];
        rise(swarm, stone, x, y, 0.8 + 0.2 * row, FOOT, grown);
      }
    }
  };
};

/** A pillar of fire on a foe that lightning has struck. */
export const leihuo: LookMaker = (sheet) => {
  const pillar = sheet.picture('effect/pillar');
  const flame = sheet.picture('bullet/flame');
  return (one, age, swarm) => {
    const up = rush(age, 0.2);
    const alpha = fade(one, 0.2);
    swarm.put(pillar, one.x, one.y + 110 * up, 0.9, up, 0, 0xffa03a, 0.9 * alpha);
    for (let i = -1; i < 2; i++) {
      const size = (1.5 - 0.4 * Math.abs(i)) * up * alpha;
      swarm.put(flame, one.x + 34 * i, one.y + 18 * size, size, size * (1 + 0.1 * Math.sin(30 * age + i)));
    }
  };
};

/** Seconds from one element to the next. */
const TURN = 0.6;
const elements = [
  ['bullet/goldsword', 0xffd45e],
  ['bullet/willowleaf', 0x5fd08a],
  ['bullet/icicle', 0x70bdee],
  ['bullet/flame', 0xf2713a],
  ['bullet/rock', 0xc98f4e],
] as const;

/** Each burst shows another element. */
export const guiyi: LookMaker = (sheet) => {
  const pictures = elements.map(([path]) => sheet.picture(path));
  const circle = sheet.picture('mark/circle');
  const edge = sheet.picture('mark/circleedge');
  return (one, age, swarm) => {
    const born = one.battle.clock.timers.now - age;
    const element = Math.round(born / TURN) % elements.length;
    const [, tint] = elements[element];
    const radius = radiusOf(one) * rush(age, 0.35);
    const alpha = fade(one, 0.2);
    swarm.put(circle, one.x, one.y, radius / REACH, undefined, 0, tint, 0.25 * alpha);
    swarm.put(edge, one.x, one.y, radius / REACH, undefined, 0, tint, alpha);
    scatter(swarm, pictures[element], one, 16, 0.9 * radius, 1.1, 0xffffff, alpha);
  };
};
