import { REACH } from '#battle/art/marks';
import type { AuraMaker } from '#battle/scene/auras/aura';
import { rush, shining } from '#battle/scene/look';
import { look } from '#engine/picture/sprite';

const ROUND = 2 * Math.PI;
/** Takes on the tint. */
const dyed = look('far');

/** Flames lick up from the feet. */
export const burning: AuraMaker = (sheet) => {
  const flame = sheet.picture('state/flame');
  return {
    draw(swarm, x, y, size, age) {
      for (let i = -1; i <= 1; i++) {
        const lick = 0.8 + 0.22 * Math.sin(15 * age + 2.3 * i);
        swarm.put(flame, x + 17 * i * size, y + (i ? 12 : 6) * size * lick, 0.72 * size, 0.72 * size * lick);
      }
    },
  };
};

export const poisoned: AuraMaker = (sheet) => {
  const bubble = sheet.picture('state/bubble');
  return {
    tint: 0x86c832,
    draw(swarm, x, y, size, age) {
      for (let i = 0; i < 3; i++) {
        const way = (0.9 * age + i / 3) % 1;
        const aside = 15 * (i - 1) + 5 * Math.sin(5 * age + i);
        swarm.put(
          bubble,
          x + aside * size,
          y + 48 * way * size,
          size * (0.5 + 0.5 * way),
          undefined,
          0,
          0xffffff,
          1 - way ** 3,
        );
      }
    },
  };
};

/** Ice around the feet. */
export const slowed: AuraMaker = (sheet) => {
  const rime = sheet.picture('state/rime');
  return { draw: (swarm, x, y, size, age) => swarm.put(rime, x, y, 0.9 * size * rush(age, 0.15)) };
};

export const frozen: AuraMaker = (sheet) => {
  const ice = sheet.picture('state/ice');
  return {
    tint: 0x7fc4f5,
    isStill: true,
    draw: (swarm, x, y, size, age) => swarm.put(ice, x, y, size * (1.3 - 0.3 * rush(age, 0.12))),
  };
};

/** Stars circle over the head. */
export const stunned: AuraMaker = (sheet) => {
  const star = sheet.picture('state/star');
  return {
    tint: 0x9a9ca3,
    isStill: true,
    draw(swarm, x, y, size, age) {
      for (let i = 0; i < 3; i++) {
        const turn = 4.5 * age + (i * ROUND) / 3;
        const near = Math.sin(turn);
        swarm.put(star, x + 25 * Math.cos(turn) * size, y - 8 * near * size, size * (0.78 + 0.16 * near));
      }
    },
  };
};

export const confused: AuraMaker = (sheet) => {
  const swirl = sheet.picture('state/swirl');
  return { draw: (swarm, x, y, size, age) => swarm.put(swirl, x, y, 0.8 * size, undefined, -300 * age) };
};

export const sundered: AuraMaker = (sheet) => {
  const crack = sheet.picture('state/crack');
  return {
    draw(swarm, x, y, size, age) {
      const pop = 1.6 - rush(age, 0.18);
      swarm.put(crack, x, y, 0.64 * size * pop, undefined, 12);
    },
  };
};

export const entangled: AuraMaker = (sheet) => {
  const vine = sheet.picture('state/vine', 2);
  return {
    draw: (swarm, x, y, size, age) =>
      swarm.put(vine, x, y, 0.9 * size, 0.9 * size * rush(age, 0.2), 2 * Math.sin(6 * age)),
  };
};

/** About to explode: the spark on its head beats faster and faster. */
export const fused: AuraMaker = (sheet) => {
  const [flame, spark] = [sheet.picture('state/flame'), sheet.picture('effect/spark')];
  return {
    tint: 0xff5a3c,
    draw(swarm, x, y, size, age) {
      const beat = 0.75 + 0.35 * Math.sin(age * (10 + 14 * age));
      swarm.put(flame, x, y + 8 * size, 0.6 * size * beat);
      swarm.put(spark, x, y, 0.95 * size * beat, undefined, 200 * age, 0xffe29a, 1, shining);
    },
  };
};

/** About to escape: the ground glows. */
export const fleeing: AuraMaker = (sheet) => {
  const glow = sheet.picture('effect/glow', 2);
  return {
    rim: 0xe2442c,
    draw(swarm, x, y, size, age) {
      const breath = 1 + 0.12 * Math.sin(9 * age);
      swarm.put(glow, x, y + 16, 1.5 * size * breath, size * breath, 0, 0xff4a2a, 0.8, shining);
    },
  };
};
export const spotted: AuraMaker = (sheet) => {
  const mark = sheet.picture('state/alarm');
  return {
    draw: (swarm, x, y, size, age) => swarm.put(mark, x, y + 5 * Math.abs(Math.sin(8 * age)), 0.5 + 0.25 * size),
  };
};

/** Second colours of the bosses, by chapter. */
const colours = [0xff4a28, 0xd8303c, 0x6fd0ff, 0x5a7cff, 0x6fe04a, 0xff8a4a, 0x8ad4ff, 0xffd23a, 0x5ff0c0, 0xffa63a];

/** A boss gets angry: it takes on its second colour, and rings spread from it. */
const roaring =
  (tint: number): AuraMaker =>
  (sheet) => {
    const ring = sheet.picture('mark/circleedge', 2);
    return {
      seconds: 0.7,
      tint,
      draw(swarm, x, y, size, age) {
        for (let i = 0; i < 3; i++) {
          const share = (age - 0.12 * i) / 0.45;
          const wide = (110 * size * share) / REACH;
          if (share > 0 && share < 1) swarm.put(ring, x, y, wide, undefined, 0, tint, 1 - share, shining);
        }
      },
    };
  };
export const [roar1, roar2, roar3, roar4, roar5, roar6, roar7, roar8, roar9, roar10] = colours.map(roaring);

/** Flames at its back for the rest of the battle. */
const raging =
  (tint: number): AuraMaker =>
  (sheet) => {
    const [flame, glow] = [sheet.picture('state/flame', 3), sheet.picture('effect/glow', 3)];
    return {
      draw(swarm, x, y, size, age) {
        swarm.put(glow, x, y + 34 * size, size * (1.15 + 0.1 * Math.sin(7 * age)), undefined, 0, tint, 0.5, shining);
        for (let i = -3; i <= 3; i++) {
          const high = size * (1.5 - 0.2 * Math.abs(i)) * (1 + 0.22 * Math.sin(12 * age + 1.9 * i));
          swarm.put(flame, x + 12 * i * size, y + 34 * high, 0.9 * size, high, -9 * i, tint, 1, dyed);
        }
      },
    };
  };
export const [rage1, rage2, rage3, rage4, rage5, rage6, rage7, rage8, rage9, rage10] = colours.map(raging);
