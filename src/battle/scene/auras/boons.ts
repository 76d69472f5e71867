import { REACH } from '#battle/art/marks';
import type { Aura, AuraMaker } from '#battle/scene/auras/aura';
import { rush, shining } from '#battle/scene/look';
import type { Sheet } from '#engine/picture/sheet';

const swell = (share: number) => Math.sin(Math.min(1, Math.max(0, share)) * Math.PI);

/** Green signs rise from a ring of light. */
export const healed: AuraMaker = (sheet) => {
  const [plus, ring] = [sheet.picture('state/plus'), sheet.picture('mark/circleedge')];
  return {
    seconds: 0.9,
    draw(swarm, x, y, size, age) {
      const wide = (54 * size * rush(age, 0.4)) / REACH;
      swarm.put(ring, x, y, wide, 0.42 * wide, 0, 0x8ff06a, 1 - age / 0.9, shining);
      for (let i = 0; i < 5; i++) {
        const share = (age - 0.07 * i) / 0.6;
        const aside = (((i * 3) % 5) - 2) * 15;
        swarm.put(plus, x + aside * size, y + (10 + 80 * share) * size, 0.85 * size * swell(share));
      }
    },
  };
};

/** A revival: a pillar of fire and gold. */
export const reborn: AuraMaker = (sheet) => {
  const [pillar, ring, flame] = [
    sheet.picture('effect/pillar', 1.6),
    sheet.picture('mark/circleedge', 1.6),
    sheet.picture('state/flame'),
  ];
  return {
    seconds: 1.1,
    draw(swarm, x, y, size, age) {
      const wide = (190 * size * rush(age, 0.9)) / REACH;
      const left = 1 - age / 1.1;
      swarm.put(pillar, x, y + 170 * size, 1.5 * size * swell(age / 1.1), 1.25 * size, 0, 0xffd45e, left, shining);
      swarm.put(ring, x, y, wide, 0.5 * wide, 0, 0xffb04a, left, shining);
      for (let i = 0; i < 8; i++) {
        const turn = (i * Math.PI) / 4 + 2 * age;
        const way = 80 * rush(age, 0.7) * size;
        swarm.put(
          flame,
          x + way * Math.cos(turn),
          y + (0.5 * way * Math.sin(turn) + 60 * age * size),
          0.9 * size * left,
        );
      }
    },
  };
};

/** A bell of light stands over its bearer. */
export const belled: AuraMaker = (sheet) => {
  const bell = sheet.picture('state/bell');
  return {
    draw: (swarm, x, y, size, age) =>
      swarm.put(bell, x, y, 0.82 * size, undefined, 0, 0xffffff, 0.78 + 0.14 * Math.sin(4 * age)),
  };
};
/** The bell flashes when it appears, and when it is struck. */
export const rung: AuraMaker = (sheet) => {
  const bell = sheet.picture('state/bell');
  return {
    seconds: 0.3,
    draw(swarm, x, y, size, age) {
      const wide = size * (0.82 + 0.22 * rush(age, 0.3));
      swarm.put(bell, x, y, wide, undefined, 0, 0xfff3c4, 1 - age / 0.3, shining);
    },
  };
};

/** A mirror of water took a blow, and breaks. */
export const splashed: AuraMaker = (sheet) => {
  const [pearl, ring] = [sheet.picture('bullet/pearl'), sheet.picture('mark/circleedge')];
  return {
    seconds: 0.4,
    draw(swarm, x, y, size, age) {
      const out = rush(age, 0.4);
      const left = 1 - age / 0.4;
      swarm.put(ring, x, y, (80 * size * out) / REACH, undefined, 0, 0xbfe9ff, left, shining);
      for (let i = 0; i < 9; i++) {
        const turn = (i / 9) * 2 * Math.PI;
        const way = (24 + 66 * out) * size;
        const drop = 70 * age * age * size;
        swarm.put(pearl, x + way * Math.cos(turn), y + way * Math.sin(turn) - drop, 0.42 * size * left);
      }
    },
  };
};

/** Wind behind a hero who has walked far. */
export const hasty: AuraMaker = (sheet) => {
  const gust = sheet.picture('state/gust');
  return {
    draw(swarm, x, y, size, age, { orient }) {
      for (let i = 0; i < 3; i++) {
        const way = (2.2 * age + i / 3) % 1;
        const at = x - orient * (14 + 46 * way) * size;
        swarm.put(
          gust,
          at,
          y + (30 * i - 26) * size,
          -orient * 0.62 * size,
          0.62 * size,
          0,
          0xcffff0,
          0.9 * swell(way),
        );
      }
    },
  };
};

/** Fire at the back of a hero who faces many foes. */
export const valiant: AuraMaker = (sheet) => {
  const [flame, glow] = [sheet.picture('state/flame', 1.4), sheet.picture('effect/glow', 1.6)];
  return {
    draw(swarm, x, y, size, age) {
      swarm.put(glow, x, y + 34 * size, size * (1.3 + 0.1 * Math.sin(6 * age)), undefined, 0, 0xff9a3c, 0.55, shining);
      for (let i = -2; i <= 2; i++) {
        const lick = 1 + 0.2 * Math.sin(11 * age + 2.1 * i);
        const high = (1.35 - 0.16 * Math.abs(i)) * size * lick;
        swarm.put(flame, x + 14 * i * size, y + 30 * high, size, high, -6 * i, 0xffffff, 0.85);
      }
    },
  };
};

/** A coloured ring around the feet. */
const ringed =
  (tint: number): AuraMaker =>
  (sheet: Sheet): Aura => {
    const ring = sheet.picture('mark/circleedge');
    return {
      draw(swarm, x, y, size, age) {
        const wide = ((46 + 4 * Math.sin(5 * age)) * size) / REACH;
        swarm.put(ring, x, y, wide, 0.42 * wide, 0, tint, 0.9, shining);
      },
    };
  };
export const mighty = ringed(0xff7a4a);
export const guarded = ringed(0x4fa3e0);

/** Rings close in on a hero who gets all experience on the map. */
export const calling: AuraMaker = (sheet) => {
  const ring = sheet.picture('mark/circleedge', 2);
  return {
    seconds: 0.8,
    draw(swarm, x, y, size, age) {
      for (let i = 0; i < 3; i++) {
        const share = (age - 0.15 * i) / 0.5;
        const wide = (360 * size * (1 - share)) / REACH;
        if (share > 0 && share < 1) swarm.put(ring, x, y, wide, undefined, 0, 0xc78bff, share, shining);
      }
    },
  };
};

/** Slabs of rock, as long as they weaken blows. */
export const rocky: AuraMaker = (sheet) => {
  const slabs = sheet.picture('state/slabs');
  return { draw: (swarm, x, y, size) => swarm.put(slabs, x, y, 0.85 * size) };
};
