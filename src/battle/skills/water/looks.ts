import { REACH } from '#battle/art/marks';
import { fade, fly, type LookMaker, radiusOf, rush, scatter, shining, tail } from '#battle/scene/look';
import { cosOf, sinOf } from '#engine/angles';

const FOAM = 0xe9fbff;
const ICE = 0x70bdee;

export const bingzhui: LookMaker = (sheet) => {
  const icicle = sheet.picture('bullet/icicle');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 21;
    tail(swarm, light, one, age, 70 * size, 14 * size, 0x9fdcff, 0.55);
    fly(swarm, icicle, one, size);
  };
};

export const bingzhuisplinters: LookMaker = (sheet) => {
  const shard = sheet.picture('bullet/shard');
  return (one, age, swarm) => {
    scatter(swarm, shard, one, 6, radiusOf(one) * rush(age, 0.2), 0.55, 0xffffff, fade(one, 0.15));
  };
};

/** px a second at which hail falls. */
const FALL = 1300;

export const luobao: LookMaker = (sheet) => {
  const hail = sheet.picture('bullet/hail');
  const shard = sheet.picture('bullet/shard');
  const ring = sheet.picture('mark/circleedge');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    const { x, y } = one;
    const size = radiusOf(one) / 62;
    if (age < 0) {
      const above = -age * FALL;
      swarm.put(light, x, y + above + 60, 1.8 * size, 0.8, 180, FOAM, 0.5);
      swarm.put(hail, x, y + above, 1.1 * size, undefined, 400 * age);
      return;
    }
    const out = rush(age, 0.25);
    const alpha = fade(one, 0.2);
    swarm.put(ring, x, y, (radiusOf(one) / REACH) * (0.4 + 0.6 * out), undefined, 0, FOAM, alpha);
    swarm.put(hail, x, y + 6, 0.9 * size * (1 + 0.3 * (1 - out)), 0.9 * size * (0.6 + 0.4 * out), 0, 0xffffff, alpha);
    scatter(swarm, shard, one, 7, radiusOf(one) * (0.5 + 0.5 * out), 0.42 * size, 0xffffff, alpha);
  };
};

export const luobaoice: LookMaker = (sheet) => {
  const plate = sheet.picture('bullet/iceplate');
  return (one, age, swarm) => {
    const size = (radiusOf(one) / REACH) * rush(age, 0.2);
    swarm.put(plate, one.x, one.y, size, undefined, 47 * one.index, 0xffffff, 0.5 * fade(one, 0.4));
  };
};

/** A wave, and a lower one behind it. */
export const tuilang: LookMaker = (sheet) => {
  const wave = sheet.picture('bullet/wave');
  return (one, age, swarm) => {
    const size = (radiusOf(one) / 92) * (0.5 + 0.5 * rush(age, 0.25));
    const alpha = fade(one, 0.25);
    const [x, y] = [one.x - 52 * size * cosOf(one.angle), one.y - 52 * size * sinOf(one.angle)];
    swarm.put(wave, x, y, 0.74 * size, 0.7 * size, one.angle - 90, 0xffffff, 0.5 * alpha);
    const roll = 1 + 0.08 * Math.sin(16 * age);
    swarm.put(wave, one.x, one.y, size, size * roll, one.angle - 90, 0xffffff, 0.9 * alpha);
  };
};

/** It turns faster and faster, and brighter. */
export const xuanwo: LookMaker = (sheet) => {
  const whirl = sheet.picture('bullet/whirl');
  return (one, age, swarm) => {
    const size = (radiusOf(one) / REACH) * (0.3 + 0.7 * rush(age, 0.4));
    const alpha = fade(one, 0.2);
    swarm.put(whirl, one.x, one.y, size, undefined, 130 * age + 70 * age * age, 0xffffff, 0.7 * alpha);
    swarm.put(
      whirl,
      one.x,
      one.y,
      0.5 * size,
      undefined,
      240 * age + 90 * age * age,
      FOAM,
      0.25 * age * alpha,
      shining,
    );
  };
};

export const xuanwofountain: LookMaker = (sheet) => {
  const pillar = sheet.picture('effect/pillar');
  const ring = sheet.picture('mark/circleedge');
  const pearl = sheet.picture('bullet/pearl');
  return (one, age, swarm) => {
    const radius = radiusOf(one);
    const out = rush(age, 0.28);
    const alpha = fade(one, 0.12);
    swarm.put(pillar, one.x, one.y + 90 * out, radius / 70, 0.9 * out, 0, ICE, 0.8 * alpha);
    swarm.put(ring, one.x, one.y, (radius * out) / REACH, undefined, 0, FOAM, alpha);
    scatter(swarm, pearl, one, 10, 0.9 * radius * out, 0.6, 0xffffff, alpha);
  };
};

const SHARDS = 14;

/** A ring of frost that runs outwards; ice grows along its edge. */
export const shuanghuan: LookMaker = (sheet) => {
  const circle = sheet.picture('mark/circle');
  const edge = sheet.picture('mark/circleedge');
  const shard = sheet.picture('bullet/shard');
  return (one, age, swarm) => {
    const { x, y } = one;
    const out = Math.min(1, age / 0.16);
    const alpha = Math.max(0, Math.min(1, (0.45 - age) / 0.2));
    const radius = radiusOf(one) * (0.35 + 0.65 * Math.sqrt(out));
    swarm.put(circle, x, y, radius / REACH, undefined, 0, 0x9bd8f5, 0.26 * alpha);
    swarm.put(edge, x, y, radius / REACH, undefined, 0, FOAM, alpha);
    swarm.put(edge, x, y, (0.9 * radius) / REACH, undefined, 0, ICE, 0.7 * alpha);
    for (let i = 0; i < SHARDS; i++) {
      const turn = (i / SHARDS) * 2 * Math.PI + one.index;
      const size = out * (0.62 + 0.2 * ((i * 7) % 3)) * (0.6 + 0.4 * alpha);
      const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
      swarm.put(shard, x + radius * cos, y + radius * sin, size, size, -26 * cos, 0xffffff, alpha);
    }
  };
};

export const shuijing: LookMaker = (sheet) => {
  const mirror = sheet.picture('bullet/mirror');
  const glow = sheet.picture('effect/glow');
  return (one, age, swarm) => {
    const size = (radiusOf(one) / 30) * rush(age, 0.2);
    swarm.put(glow, one.x, one.y, 0.9 * size, undefined, 0, ICE, 0.4, shining);
    swarm.put(mirror, one.x, one.y, size * (0.94 + 0.06 * Math.sin(5 * age)), size);
  };
};

/** A drop, stretched by its speed; it trembles. */
export const tiaozhu: LookMaker = (sheet) => {
  const pearl = sheet.picture('bullet/pearl');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 21;
    const tremble = 0.1 * Math.sin(18 * age);
    tail(swarm, light, one, age, 84 * size, 26 * size, 0xbff0ff, 0.5);
    swarm.put(pearl, one.x, one.y, size * (0.96 - tremble), size * (1.06 + tremble), one.angle - 90);
  };
};
