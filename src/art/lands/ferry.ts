import { cosOf, sinOf } from '#engine/angles';
import { box, disc, fall, glow, path } from '../paint';
import type { Land } from './land';
import { along, bank, edge, floating, mist, oval, ridge, roof, round, stroke } from './pens';

const GROUND = 290;

function bridge(x: number): string {
  const walk = `M${x - 230} ${GROUND + 6}Q${x - 120} 168 ${x} 160Q${x + 120} 168 ${x + 230} ${GROUND + 6}`;
  const arch = (dx: number, r: number) =>
    `M${x + dx - r} ${GROUND + 6}V${GROUND - r * 0.7}A${r} ${r} 0 0 1 ${x + dx + r} ${GROUND - r * 0.7}V${GROUND + 6}Z`;
  const posts = [-170, -114, -58, 0, 58, 114, 170].map((dx) => {
    const y = round(160 + (dx / 230) ** 2 * 128);
    return box(x + dx - 5, y - 34, 10, 38, 2, 'fill="#4a3350"') + disc(x + dx, y - 36, 7, 'fill="#6f4c70"');
  });
  return (
    path(`${walk}Z${arch(0, 46)}${arch(-104, 26)}${arch(104, 26)}`, 'fill="url(#stone)" fill-rule="evenodd"') +
    posts.join('') +
    stroke(`M${x - 172} 216Q${x - 90} 142 ${x} 138Q${x + 90} 142 ${x + 172} 216`, '#6f4c70', 6) +
    stroke(walk, '#8f6484', 5)
  );
}

/** A lantern on a bent pole. */
export const lantern = (x: number, high: number, way: 1 | -1) =>
  stroke(`M${x} ${GROUND + 6}V${GROUND - high}q0 -18 ${18 * way} -18h${10 * way}`, '#2c1c34', 6) +
  disc(x + 28 * way, GROUND - high + 12, 44, 'fill="url(#soul)"') +
  stroke(`M${x + 28 * way} ${GROUND - high - 18}v12`, '#2c1c34', 3) +
  path(`M${x + 28 * way - 12} ${GROUND - high - 4}h24l-4 32h-16Z`, 'fill="#9ffff0"') +
  path(`M${x + 28 * way - 6} ${GROUND - high + 2}h12l-2 20h-8Z`, 'fill="#f0fffb"');

/** A red spider lily. */
export const lily = (x: number, y: number, s: number) =>
  stroke(`M${x} ${y}q${2 * s} ${-12 * s} 0 ${-24 * s}`, '#4a6a4c', 2.6 * s) +
  stroke(
    [-70, -40, -14, 14, 40, 70]
      .map((turn) => {
        return `M${x} ${round(y - 24 * s)}q${round(sinOf(turn) * 11 * s)} ${round(-cosOf(turn) * 4 * s - 4 * s)} ${round(sinOf(turn) * 15 * s)} ${round(-cosOf(turn) * 14 * s + 2 * s)}`;
      })
      .join(''),
    '#ff4a4a',
    3 * s,
  );

const shrine = (x: number) =>
  box(x - 40, 206, 80, 88, 0, 'fill="#3a2440"') +
  box(x - 14, 230, 28, 64, 3, 'fill="#9ffff0" fill-opacity=".85"') +
  disc(x, 262, 56, 'fill="url(#soul)"') +
  roof(x, 208, 104, 32, '#241430', '#6a4470');

const haze = glow('mist', 0.5, 0.5, 0.5, ['#ff9a8a', 0, 0.6], ['#ff9a8a', 0.5, 0.24], ['#ff9a8a', 1, 0]);
export const soul = glow('soul', 0.5, 0.5, 0.5, ['#7dffe6', 0, 0.6], ['#5ae0d0', 0.45, 0.22], ['#5ae0d0', 1, 0]);

/** The landing on the river between the worlds. */
export const ferry: Land = {
  sky: ['#0e0a1e', '#26163e', '#552654', '#a04560', '#e88a70'],
  depth: [
    ['#4a2a54', 0],
    ['#2f2044', 0.16],
    ['#1c1834', 0.42],
    ['#131228', 1],
  ],
  air: '#a05068',
  orb: {
    at: [140, 372],
    glow: '#ff6a5a',
    draw: () =>
      `<defs>${glow('moon', 0.4, 0.36, 0.8, '#ffb09a', '#e0503f', '#a82c38')}</defs>${disc(140, 140, 104, 'fill="url(#moon)"')}` +
      disc(110, 112, 18, 'fill="#7a1c30" fill-opacity=".2"') +
      disc(176, 160, 25, 'fill="#7a1c30" fill-opacity=".16"'),
  },
  far: () =>
    `<defs>${haze}${fall('far', ['#5a2a54', 0], ['#c06a70', 1, 0.3])}${fall('mid', ['#3a1c44', 0], ['#8a4462', 1, 0.4])}</defs>` +
    path(ridge({ seed: 7, width: 960, foot: 320, height: 250, peaks: 6, slim: 2.6, rough: 0.05 }), 'fill="url(#far)"') +
    path(
      ridge({ seed: 39, width: 960, foot: 320, height: 140, peaks: 8, slim: 2.2, rough: 0.05 }),
      'fill="url(#mid)"',
    ) +
    mist(960, 480, 300, 480, 44, 1),
  near: () =>
    `<defs>${haze}${soul}${fall('stone', '#5f4262', '#3a2644')}</defs>${mist(1200, 800, 250, 480, 46, 0.8)}` +
    lantern(44, 104, 1) +
    bridge(330) +
    lantern(620, 128, -1) +
    shrine(800) +
    lantern(920, 92, 1) +
    lantern(1120, 118, -1) +
    along(4, 1200, 20, (x, roll) => lily(x, GROUND + 6, 0.7 + roll() * 0.3)),
  road: () =>
    `<defs>${fall('slab', ['#8a6078', 0], ['#634662', 0.45], ['#3c2c4a', 1])}${fall('lip', '#2e2040', '#1f1830')}</defs>` +
    path(`${edge(960, 16, 3, 4)}V128H0Z`, 'fill="url(#slab)"') +
    stroke(edge(960, 16, 3, 4), '#ffb8a4', 2.6, 'stroke-opacity=".5"') +
    along(
      6,
      960,
      20,
      (x, roll) => {
        const [y, wide] = [round(46 + roll() * 50), round(16 + roll() * 16)];
        return path(
          `M${x - wide} ${y}l${round(wide * 0.4)} -6h${wide}l${round(wide * 0.5)} 6l${round(-wide * 0.5)} 7h${-wide}Z`,
          'fill="#a87c90" fill-opacity=".35"',
        );
      },
      44,
    ) +
    path(bank(960, 120, 3, 4), 'fill="url(#lip)"') +
    along(15, 960, 22, (x, roll) => lily(x, 130, 0.85 + roll() * 0.3), 24),
  water: () =>
    // Floating lanterns for the dead
    floating(
      25,
      13,
      220,
      (x, y, size, opacity) =>
        `<g opacity="${opacity}">${oval(x, y + size * 0.5, size * 1.7, size * 0.5, 'fill="#7dffe6" fill-opacity=".28"')}${path(`M${round(x - size * 0.6)} ${y}h${round(size * 1.2)}l${round(-size * 0.2)} ${round(-size * 1.1)}h${round(-size * 0.8)}Z`, 'fill="#9ffff0"')}${stroke(`M${round(x - size * 0.9)} ${y}h${round(size * 1.8)}`, '#5a3a5c', 3)}</g>`,
    ) +
    floating(8, 16, 220, (x, y, size, opacity) =>
      stroke(
        `M${round(x - size * 1.6)} ${y}h${round(size * 3.2)}`,
        '#e88a70',
        2.6,
        `stroke-opacity="${round(opacity * 0.35)}"`,
      ),
    ),
  weather: [
    {
      picture: 'effect/glow',
      count: 10,
      life: 8,
      scale: [0.12, 0.24],
      tints: [0x7dffe6, 0xb4fff0],
      at: [20, 40],
      reach: [420, 60],
      way: [-70, 320],
      sway: 36,
      alpha: 0.8,
    },
    {
      picture: 'effect/petal',
      count: 6,
      life: 8,
      scale: [0.4, 0.7],
      tints: [0xff5a5a],
      at: [160, 330],
      reach: [430, 120],
      way: [-250, -310],
      sway: 40,
      spin: 300,
    },
  ],
};
