import { REACH } from '#battle/art/marks';
import { fade, fly, type LookMaker, radiusOf, rise, rush, shining, tail } from '#battle/scene/look';
import { cosOf, sinOf } from '#engine/angles';

const GOLD = 0xffe29a;

export const feijian: LookMaker = (sheet) => {
  const sword = sheet.picture('bullet/slimsword');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 26;
    tail(swarm, light, one, age, 150 * size, 15 * size, GOLD);
    fly(swarm, sword, one, size);
  };
};

/** It spins, and leaves two fading copies behind it. */
export const yuelun: LookMaker = (sheet) => {
  const moon = sheet.picture('bullet/moonblade');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 48;
    for (let i = 2; i >= 0; i--) {
      const way = 26 * i * size;
      const [x, y] = [one.x - way * cosOf(one.angle), one.y - way * sinOf(one.angle)];
      swarm.put(moon, x, y, size, size, -1100 * (age - 0.03 * i), 0xffffff, i ? 0.5 / i : 1);
    }
  };
};

/** Half the length of the drawn blade. */
const BLADE = 44;
/** Pictures of the trail, from its end: turned back, narrower and paler. Computed once, for there are many swords. */
const TRAIL = [5, 4, 3, 2, 1].map((i) => ({
  cos: cosOf(7 * i),
  sin: sinOf(7 * i),
  width: 1 - i / 9,
  alpha: 0.55 * (1 - i / 6),
}));

/** Swords that circle, each with a trail of light behind it. */
export const jianhuan: LookMaker = (sheet) => {
  const sword = sheet.picture('bullet/sword');
  const gleam = sheet.picture('bullet/gleam');
  return (one, _age, swarm) => {
    const { x, y, angle, bindEntity } = one;
    const { centerX, centerY } = bindEntity;
    const size = (1.15 * radiusOf(one)) / BLADE;
    const dx = x - centerX;
    const dy = y - centerY;
    const along = size * cosOf(angle);
    const across = size * sinOf(angle);
    for (const { cos, sin, width, alpha } of TRAIL) {
      const a = along * cos + across * sin;
      const b = across * cos - along * sin;
      const atX = centerX + dx * cos + dy * sin;
      const atY = centerY + dy * cos - dx * sin;
      swarm.set(gleam, a * width, b * width, -b, a, atX, atY, 0x8fffdc, alpha, 0);
    }
    swarm.set(sword, along, across, -across, along, x, y, 0xffffff, 1, 0);
  };
};

/** It has its full size at once, and fades quickly. */
export const duanyue: LookMaker = (sheet) => {
  const cut = sheet.picture('bullet/widecut');
  return (one, age, swarm) => {
    const size = radiusOf(one) / REACH;
    const left = 1 - age / 0.26;
    swarm.put(cut, one.x, one.y, size * (0.86 + 0.14 * rush(age, 0.08)), size, one.angle, 0xffffff, left);
    swarm.put(cut, one.x, one.y, 0.78 * size, 0.9 * size, one.angle + 5, 0xffffff, 0.35 * left);
  };
};

export const chuanyun: LookMaker = (sheet) => {
  const arrow = sheet.picture('bullet/arrow');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 30;
    tail(swarm, light, one, age, 330 * size, 20 * size, GOLD, 0.55);
    tail(swarm, light, one, age, 240 * size, 8 * size, 0xffffff, 0.9);
    fly(swarm, arrow, one, size);
  };
};

export const baoyu: LookMaker = (sheet) => {
  const needle = sheet.picture('bullet/needle');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    tail(swarm, light, one, age, 62, 6, 0xffffff, 0.6);
    fly(swarm, needle, one, radiusOf(one) / 12);
  };
};

/** px from the middle of a drawn sword to the ground. */
const FOOT = 36;

export const jianzhong: LookMaker = (sheet) => {
  const sword = sheet.picture('bullet/stonesword');
  return (one, age, swarm) => {
    rise(swarm, sword, one.x, one.y, radiusOf(one) / 52, FOOT, Math.min(rush(age, 0.1), fade(one, 0.08)));
  };
};

/** px a second at which swords fall. */
const FALL = 1900;

export const wanjian: LookMaker = (sheet) => {
  const sword = sheet.picture('bullet/goldsword');
  const light = sheet.picture('bullet/tail');
  const ring = sheet.picture('mark/circleedge');
  return (one, age, swarm) => {
    const { x, y } = one;
    const above = Math.max(0, -age) * FALL;
    const left = age < 0 ? 1 : fade(one, 0.15);
    const size = radiusOf(one) / 60;
    swarm.put(light, x, y + above + 130 * size, 1.1 * size, 1.5 * size, 180, GOLD, 0.75 * left);
    swarm.put(sword, x, y + above + 34 * size, size, size, 0, 0xffffff, left);
    if (age < 0) return;
    const reach = (radiusOf(one) / REACH) * (0.4 + 0.6 * rush(age, 0.12));
    swarm.put(ring, x, y, reach, reach, 0, GOLD, left);
  };
};

/** Light that rises where a sword fell. */
export const wanjianlight: LookMaker = (sheet) => {
  const pillar = sheet.picture('effect/pillar');
  const ring = sheet.picture('mark/circleedge');
  return (one, age, swarm) => {
    const size = radiusOf(one);
    const left = 1 - age / 0.3;
    swarm.put(pillar, one.x, one.y + 60, (size / 100) * left, 0.7, 0, GOLD, 0.8 * left, shining);
    swarm.put(ring, one.x, one.y, (size / REACH) * rush(age, 0.2), undefined, 0, 0xfff6d2, left);
  };
};
