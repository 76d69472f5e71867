import { REACH } from '#battle/art/marks';
import { fade, fly, type LookMaker, radiusOf, rush, scatter, shining, tail } from '#battle/scene/look';
import { angleOf, cosOf, lengthOf, sinOf } from '#engine/angles';
import type { Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** px from one bend of lightning to the next, and how far it bends. */
const BEND = 30;
const AMPLITUDE = 15;
const BOX = 16;
/** Its colours and widths, the outermost first. */
const bolts = [
  [0x0f4a52, 14, 0.85],
  [0x5fe8d8, 8.5, 1],
  [0xffffff, 3.5, 1],
] as const;

/** A jagged line; another `seed` bends it differently. */
function bolt(
  swarm: Swarm,
  box: Stamp | undefined,
  fromX: number,
  fromY: number,
  toX: number,
  toY: number,
  seed: number,
  alpha: number,
): void {
  const dx = toX - fromX;
  const dy = toY - fromY;
  const length = lengthOf(dx, dy);
  const parts = Math.max(3, Math.round(length / BEND));
  for (const [tint, width, strength] of bolts) {
    let x = fromX;
    let y = fromY;
    for (let i = 1; i <= parts; i++) {
      const aside = i === parts ? 0 : ((i % 2 ? 1 : -1) * AMPLITUDE * (0.4 + ((i * 7 + seed * 5) % 6) / 8)) / length;
      const nextX = fromX + (dx * i) / parts - dy * aside;
      const nextY = fromY + (dy * i) / parts + dx * aside;
      const long = (lengthOf(nextX - x, nextY - y) + width * 0.6) / BOX;
      const angle = angleOf(nextX - x, nextY - y);
      swarm.put(box, (x + nextX) / 2, (y + nextY) / 2, long, width / BOX, angle, tint, strength * alpha);
      x = nextX;
      y = nextY;
    }
  }
}

/** From the hero's hand to the first foe, and on from foe to foe. */
export const leilian: LookMaker = (sheet) => {
  const box = sheet.picture('mark/box');
  const flare = sheet.picture('bullet/flare');
  return (one, age, swarm) => {
    if (!one.link) return;
    const alpha = Math.min(1, (one.prop.node_bullet.seconds - age) / 0.08);
    if (alpha <= 0) return;
    const { bindEntity: owner } = one;
    const { startX, startY, endX, endY, isFirst } = one.link;
    const seed = Math.floor(age * 22) + one.index;
    const size = 0.9 + 0.3 * (seed % 2);
    const turn = 45 * (seed % 2);
    if (isFirst) {
      bolt(swarm, box, owner.centerX, owner.centerY, startX, startY, seed + 2, alpha);
      swarm.put(flare, startX, startY, size, undefined, turn, 0xffffff, alpha);
    }
    bolt(swarm, box, startX, startY, endX, endY, seed, alpha);
    swarm.put(flare, endX, endY, size, undefined, turn, 0xffffff, alpha);
  };
};

/** Vines that grow, and fade. */
export const chanteng: LookMaker = (sheet) => {
  const vines = sheet.picture('bullet/vines');
  return (one, age, swarm) => {
    const size = (1.05 * radiusOf(one)) / REACH;
    const grown = rush(age, 0.35);
    const turn = 50 * (1 - grown) + 5 * Math.sin(3 * age);
    swarm.put(vines, one.x, one.y, size * (0.3 + 0.7 * grown), undefined, turn, 0xffffff, 0.85 * fade(one, 0.3));
  };
};

export const zhuihun: LookMaker = (sheet) => {
  const leaf = sheet.picture('bullet/willowleaf');
  const light = sheet.picture('bullet/tail');
  return (one, age, swarm) => {
    const size = radiusOf(one) / 20;
    tail(swarm, light, one, age, 90 * size, 12 * size, 0x7fe8b4, 0.6);
    fly(swarm, leaf, one, size);
  };
};

const PUFFS = 9;

/** Two colours of mist that turn slowly. */
export const zhangwu: LookMaker = (sheet) => {
  const cloud = sheet.picture('bullet/cloud');
  const edge = sheet.picture('mark/circleedge');
  return (one, age, swarm) => {
    const radius = radiusOf(one) * rush(age, 0.5);
    const alpha = fade(one, 0.4);
    for (let i = 0; i < PUFFS; i++) {
      const turn = (i / PUFFS) * 2 * Math.PI + age * (i % 2 ? 0.5 : 0.75);
      const way = radius * (i % 2 ? 0.62 : 0.3);
      const [x, y] = [one.x + way * Math.cos(turn), one.y + way * Math.sin(turn)];
      swarm.put(cloud, x, y, radius / 118, undefined, 20 * i + 9 * age, i % 2 ? 0x7fae3f : 0x8f5fc0, 0.3 * alpha);
    }
    swarm.put(edge, one.x, one.y, radius / REACH, undefined, 0, 0xa9d86f, 0.45 * alpha);
  };
};

export const baorui: LookMaker = (sheet) => {
  const bud = sheet.picture('bullet/bud');
  return (one, age, swarm) => {
    const breath = 0.05 * Math.sin(5 * age);
    const size = 0.85 * rush(age, 0.25);
    swarm.put(bud, one.x, one.y + 12, size * (1 - breath), size * (1 + breath));
  };
};

/** Petals fly apart. */
export const baoruipetals: LookMaker = (sheet) => {
  const circle = sheet.picture('mark/circle');
  const petal = sheet.picture('effect/petal');
  return (one, age, swarm) => {
    const out = rush(age, 0.25);
    const radius = radiusOf(one);
    const alpha = fade(one, 0.15);
    swarm.put(circle, one.x, one.y, (radius * out) / REACH, undefined, 0, 0xffb0cc, 0.45 * alpha);
    scatter(swarm, petal, one, 12, 0.85 * radius * out, 1.25, 0xf77fa8, alpha);
    scatter(swarm, petal, one, 7, 0.45 * radius * out, 1.1, 0xfff0f6, alpha);
  };
};

export const baoruiseed: LookMaker = (sheet) => {
  const seed = sheet.picture('bullet/seed');
  return (one, _age, swarm) => fly(swarm, seed, one, 1);
};

/** A bee with trembling wings, and a dotted trail behind it. */
export const lingfeng: LookMaker = (sheet) => {
  const bee = sheet.picture('bullet/bee');
  const dot = sheet.picture('bullet/dot');
  return (one, age, swarm) => {
    const { x, y, angle } = one;
    for (let i = 1; i <= 5; i++) {
      const way = 20 * i + 12;
      if (way > 700 * age) break;
      const aside = 6 * Math.sin(20 * age - i);
      const [atX, atY] = [x - way * cosOf(angle) - aside * sinOf(angle), y - way * sinOf(angle) + aside * cosOf(angle)];
      swarm.put(dot, atX, atY, 0.5, undefined, 0, 0xffe07a, 1 - i / 7);
    }
    const size = radiusOf(one) / 20;
    swarm.put(bee, x, y, size * (1 + 0.16 * Math.sin(70 * age)), size, angle - 90);
  };
};

/** A lotus that opens and shines. */
export const huichun: LookMaker = (sheet) => {
  const lotus = sheet.picture('bullet/lotus');
  const glow = sheet.picture('effect/glow');
  return (one, age, swarm) => {
    const size = (radiusOf(one) / REACH) * (0.2 + 0.8 * rush(age, 0.4));
    const alpha = fade(one, 0.4);
    swarm.put(
      glow,
      one.x,
      one.y,
      2.6 * size,
      undefined,
      0,
      0x5ff0c6,
      (0.35 + 0.1 * Math.sin(4 * age)) * alpha,
      shining,
    );
    swarm.put(lotus, one.x, one.y, size, undefined, 12 * age, 0xffffff, 0.5 * alpha);
  };
};
