import { REACH } from '#battle/art/marks';
import { fade, type LookMaker, radiusOf, rise, rush, scatter, tail } from '#battle/scene/look';
import { cosOf, sinOf } from '#engine/angles';

const DUST = 0xd8c0a0;

/** It rolls, and raises dust. */
export const gunshi: LookMaker = (sheet) => {
  const boulder = sheet.picture('bullet/boulder');
  const cloud = sheet.picture('bullet/cloud');
  const shadow = sheet.picture('effect/shadow');
  return (one, age, swarm) => {
    const { x, y, angle } = one;
    const radius = radiusOf(one);
    swarm.put(shadow, x, y - 0.8 * radius, radius / 40);
    for (let i = 2; i > 0; i--) {
      const way = radius * (0.5 + 0.55 * i);
      const [atX, atY] = [x - way * cosOf(angle), y - way * sinOf(angle) - 0.4 * radius];
      const size = (radius / 130) * (1 + 0.2 * Math.sin(9 * age + 2 * i));
      swarm.put(cloud, atX, atY, size, undefined, 60 * i, DUST, 0.45 / i);
    }
    const way = cosOf(angle) < 0 ? 1 : -1;
    swarm.put(boulder, x, y, radius / 52, undefined, way * 300 * age);
  };
};

/** px from the middle of a drawn stone to the ground. */
const FOOT = 36;

export const shilin: LookMaker = (sheet) => {
  const stone = sheet.picture('bullet/stalagmite');
  const cloud = sheet.picture('bullet/cloud');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 48;
    const grown = Math.min(rush(age, 0.12), fade(one, 0.12));
    rise(swarm, stone, one.x, one.y, size, FOOT, grown);
    const dust = Math.max(0, 1 - age / 0.35);
    swarm.put(cloud, one.x, one.y - 30 * size, size * (0.5 + 0.5 * rush(age, 0.3)), 0.5 * size, 0, DUST, 0.6 * dust);
  };
};

/** The ground cracks in a ring, and stones leap. */
export const zhenshan: LookMaker = (sheet) => {
  const cracks = sheet.picture('bullet/cracks');
  const stone = sheet.picture('bullet/stonelet');
  return (one, age, swarm) => {
    const radius = radiusOf(one);
    const out = rush(age, 0.12);
    const alpha = fade(one, 0.14);
    swarm.put(cracks, one.x, one.y, (radius / REACH) * (0.6 + 0.4 * out), undefined, radius, 0xffffff, 0.9 * alpha);
    const height = 34 * Math.sin(Math.min(1, age / 0.3) * Math.PI);
    for (let i = 0; i < 10; i++) {
      const turn = (i / 10) * 2 * Math.PI + 0.3;
      const way = radius * (0.72 + 0.12 * (i % 3)) * out;
      const [x, y] = [one.x + way * Math.cos(turn), one.y + way * Math.sin(turn)];
      swarm.put(stone, x, y + height * (1 + 0.3 * (i % 3)), 0.9, undefined, 300 * age + 40 * i, 0xffffff, alpha);
    }
  };
};

export const guijia: LookMaker = (sheet) => {
  const shell = sheet.picture('bullet/shell');
  return (one, age, swarm) => {
    const size = (radiusOf(one) / 36) * rush(age, 0.2);
    swarm.put(shell, one.x, one.y, size, size, 8 * Math.sin(2 * age));
  };
};

/** What is left of a shell flies apart in a ring. */
export const guijiashock: LookMaker = (sheet) => {
  const edge = sheet.picture('mark/circleedge');
  const circle = sheet.picture('mark/circle');
  const shell = sheet.picture('bullet/shell');
  return (one, age, swarm) => {
    const radius = radiusOf(one) * rush(age, 0.25);
    const alpha = fade(one, 0.15);
    swarm.put(circle, one.x, one.y, radius / REACH, undefined, 0, 0xc9a05e, 0.3 * alpha);
    swarm.put(edge, one.x, one.y, radius / REACH, undefined, 0, 0xf0d89a, alpha);
    scatter(swarm, shell, one, 8, 0.9 * radius, 0.4, 0xffffff, alpha);
  };
};

export const liusha: LookMaker = (sheet) => {
  const rings = sheet.picture('bullet/sandrings');
  return (one, age, swarm) => {
    const size = (radiusOf(one) / REACH) * (0.3 + 0.7 * rush(age, 0.4));
    const alpha = fade(one, 0.4);
    swarm.put(rings, one.x, one.y, size, undefined, 55 * age, 0xffffff, 0.68 * alpha);
    swarm.put(rings, one.x, one.y, 0.55 * size, undefined, 120 * age, 0xffffff, 0.4 * alpha);
  };
};

/** On its circle it leaves dust. */
export const bashan: LookMaker = (sheet) => {
  const rock = sheet.picture('bullet/rock');
  const cloud = sheet.picture('bullet/cloud');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 38;
    const { centerX, centerY } = one.bindEntity;
    const [dx, dy] = [one.x - centerX, one.y - centerY];
    for (let i = 2; i > 0; i--) {
      const turn = -0.24 * i;
      const [x, y] = [dx * Math.cos(turn) - dy * Math.sin(turn), dx * Math.sin(turn) + dy * Math.cos(turn)];
      swarm.put(cloud, centerX + x, centerY + y, 0.5 * size, undefined, 70 * i, DUST, 0.5 / i);
    }
    swarm.put(rock, one.x, one.y, size, undefined, 200 * age + 60 * one.index);
  };
};

export const bashanthrown: LookMaker = (sheet) => {
  const rock = sheet.picture('bullet/rock');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 38;
    tail(swarm, light, one, age, 120 * size, 44 * size, DUST, 0.5);
    swarm.put(rock, one.x, one.y, size, undefined, 500 * age);
  };
};

export const bashandust: LookMaker = (sheet) => {
  const cloud = sheet.picture('bullet/cloud');
  const stone = sheet.picture('bullet/stonelet');
  return (one, age, swarm) => {
    const radius = radiusOf(one);
    const out = rush(age, 0.25);
    const alpha = fade(one, 0.2);
    scatter(swarm, cloud, one, 6, 0.6 * radius * out, radius / 110, DUST, 0.6 * alpha);
    scatter(swarm, stone, one, 9, radius * out, 0.9, 0xffffff, alpha);
  };
};

const MOUNDS = 5;

/** A fin, and the earth that it has thrown up. */
export const dilong: LookMaker = (sheet) => {
  const fin = sheet.picture('bullet/fin');
  const mound = sheet.picture('bullet/mound');
  return (one, age, swarm) => {
    const { x, y, angle } = one;
    const size = radiusOf(one) / 46;
    for (let i = MOUNDS; i > 0; i--) {
      const way = 30 * i * size;
      if (way > 420 * age) continue;
      const aside = 7 * size * Math.sin(9 * age - i);
      const [atX, atY] = [x - way * cosOf(angle) - aside * sinOf(angle), y - way * sinOf(angle) + aside * cosOf(angle)];
      swarm.put(mound, atX, atY, size * (1 - 0.12 * i), undefined, 50 * i, 0xffffff, 1 - 0.12 * i);
    }
    const up = size * (1.1 + 0.1 * Math.sin(18 * age));
    swarm.put(fin, x, y + 8 * size, cosOf(angle) < 0 ? -size : size, up);
  };
};

export const dilongspikes: LookMaker = (sheet) => {
  const stone = sheet.picture('bullet/stalagmite');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 64;
    const grown = Math.min(rush(age, 0.12), fade(one, 0.15));
    rise(swarm, stone, one.x - 24 * size, one.y + 6, 0.7 * size, FOOT, grown);
    rise(swarm, stone, one.x + 26 * size, one.y + 2, 0.8 * size, FOOT, grown);
    rise(swarm, stone, one.x, one.y - 14, size, FOOT, grown);
  };
};
