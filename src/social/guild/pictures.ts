import { stamp } from '#art/icon';
import { mountains } from '#art/land';
import { oval, rolls, roof, round, stroke } from '#art/lands/pens';
import { box, type Drawing, dice, disc, fall, glow, path } from '#art/paint';
import { ownPictures } from '#art/picture';

const lamp = glow('lamp', 0.5, 0.5, 0.5, ['#ffd27a', 0, 0.8], ['#ffb347', 0.4, 0.3], ['#ffb347', 1, 0]);
const pane = fall('pane', '#fff3bd', '#ffb85a');
const tile = ['#1f4a5c', '#4d8a94'] as const;
const wood = '#7c3b33';

/** A lantern that hangs from the given point. */
const lantern = (x: number, y: number, size = 1) =>
  disc(x, y + 16 * size, 44 * size, 'fill="url(#lamp)"') +
  stroke(`M${x} ${y - 6}v${8 * size}`, '#23303c', 2.4) +
  oval(x, y + 14 * size, 12 * size, 13 * size, 'fill="#e9582f"') +
  oval(x, y + 15 * size, 6 * size, 10 * size, 'fill="#ffe29a"') +
  stroke(`M${x} ${y + 28 * size}v${10 * size}`, '#d8452f', 2.8);

/** Lit windows between wooden posts. */
const bays = (x: number, y: number, width: number, height: number, count: number, open = -1) => {
  const each = width / count;
  return (
    box(x, y, width, height, 0, 'fill="#e8d3a4"') +
    box(x, y, width, height * 0.16, 0, 'fill="#8f5a44"') +
    Array.from({ length: count }, (_, i) => {
      const [left, top, wide, high] = [x + i * each + each * 0.16, y + height * 0.26, each * 0.68, height * 0.74];
      const lattice = `M${round(left + wide / 2)} ${round(top)}v${round(high)}M${round(left)} ${round(top + high * 0.36)}h${round(wide)}`;
      return (
        oval(left + wide / 2, top + high / 2, wide * 0.95, high * 0.8, 'fill="url(#lamp)" fill-opacity=".5"') +
        box(
          round(left),
          round(top),
          round(wide),
          round(high),
          2,
          `fill="url(#pane)" stroke="${wood}" stroke-width="4"`,
        ) +
        (i === open ? '' : stroke(lattice, wood, 2.6))
      );
    }).join('') +
    Array.from({ length: count + 1 }, (_, i) => {
      const at = round(x + i * each - 5);
      return box(at, y, 10, height, 2, 'fill="#b04a38"') + box(at, y, 4, height, 2, 'fill="#7e2f2a"');
    }).join('')
  );
};

const steps = (x: number, y: number, width: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    const [left, wide] = [x - width / 2 - i * 12, width + 2 * i * 12];
    return box(left, y + i * 12, wide, 13, 2, 'fill="#6d9a97"') + box(left, y + i * 12, wide, 4, 2, 'fill="#b7d6c6"');
  }).join('');

const hall: Drawing = {
  width: 520,
  height: 330,
  draw: () =>
    `<defs>${lamp}${pane}${fall('gold', '#fff0bd', '#f0b04a', '#b4742a')}</defs>` +
    oval(260, 310, 250, 18, 'fill="#0a1018" fill-opacity=".35"') +
    steps(260, 276, 440, 3) +
    bays(70, 186, 380, 92, 7, 3) +
    lantern(118, 196, 1.1) +
    lantern(402, 196, 1.1) +
    roof(260, 186, 420, 62, ...tile) +
    bays(142, 88, 236, 42, 5) +
    roof(260, 92, 280, 58, ...tile) +
    path('M260 8L268 22Q272 32 260 36Q248 32 252 22Z', 'fill="url(#gold)"') +
    stroke('M166 34Q260 40 354 34', '#f0b04a', 4) +
    // The board for the guild's name
    box(178, 128, 164, 50, 8, 'fill="#0a1018" fill-opacity=".45"') +
    box(178, 124, 164, 50, 8, 'fill="#173444" stroke="url(#gold)" stroke-width="4.5"') +
    box(185, 131, 150, 36, 4, 'fill="none" stroke="#ffe29a" stroke-opacity=".35" stroke-width="1.4"'),
};

/** A stele with the names of the best. */
const ranks: Drawing = {
  width: 220,
  height: 230,
  draw: () =>
    `<defs>${lamp}${fall('stone', '#b9d2c8', '#7fa6a4')}${fall('gold', '#fff0bd', '#f0b04a', '#b4742a')}</defs>` +
    oval(110, 214, 104, 14, 'fill="#0a1018" fill-opacity=".35"') +
    steps(110, 190, 150, 2) +
    box(50, 66, 120, 126, 6, 'fill="#4f7a7e"') +
    box(58, 66, 112, 126, 6, 'fill="url(#stone)"') +
    [0, 1, 2]
      .map((i) =>
        [
          disc(
            78,
            112 + i * 27,
            9,
            `fill="${['#f0b04a', '#dfe6ea', '#c98a4d'][i]}" stroke="#35585e" stroke-width="2.5"`,
          ),
          stroke(`M96 ${112 + i * 27}h${56 - i * 10}`, '#35585e', 5.5),
        ].join(''),
      )
      .join('') +
    roof(110, 74, 150, 36, ...tile) +
    stamp('icon/trophy-cup', 84, -6, 52, 'fill="url(#gold)" stroke="#23303c" stroke-width="26" paint-order="stroke"') +
    lantern(24, 78, 0.9) +
    lantern(196, 78, 0.9),
};

/** A censer under the tree of wishes. */
const gifts: Drawing = {
  width: 260,
  height: 270,
  draw() {
    const roll = rolls(44);
    const leaves = [
      [70, 92, 62, '#8f3d4c'],
      [188, 88, 64, '#8f3d4c'],
      [130, 62, 76, '#b45062'],
      [86, 66, 44, '#c9697a'],
      [172, 58, 44, '#c9697a'],
      [128, 38, 46, '#e08d98'],
    ] as const;
    const blossoms = Array.from({ length: 46 }, () => {
      const [angle, far] = [roll() * 6.3, Math.sqrt(roll())];
      const [x, y] = [130 + Math.cos(angle) * far * 108, 76 + Math.sin(angle) * far * 50];
      return oval(x, y, 6 + roll() * 5, 5 + roll() * 3, `fill="${roll() > 0.4 ? '#f3b4bd' : '#d5707f'}"`);
    });
    const ribbons = Array.from({ length: 11 }, (_, i) => {
      const [x, long] = [36 + i * 19, 22 + roll() * 24];
      return stroke(
        `M${round(x)} ${round(112 + 14 * Math.sin(i * 1.7))}q${round(roll() * 10 - 5)} ${round(long / 2)} 0 ${round(long)}`,
        ['#f0553a', '#ffd27a'][i % 2],
        5,
      );
    });
    return (
      `<defs>${lamp}${fall('bronze', '#f2c56a', '#b5772f', '#6f4222')}${glow('smoke', 0.5, 0.5, 0.5, ['#fff6e2', 0, 0.5], ['#fff6e2', 1, 0])}</defs>` +
      oval(130, 252, 118, 15, 'fill="#0a1018" fill-opacity=".35"') +
      stroke('M134 236Q122 170 132 96M130 150Q104 122 82 106M130 140Q160 118 180 104', '#4a3038', 17) +
      leaves.map(([x, y, r, colour]) => oval(x, y, r, r * 0.66, `fill="${colour}"`)).join('') +
      blossoms.join('') +
      ribbons.join('') +
      steps(130, 228, 150, 2) +
      oval(130, 190, 78, 50, 'fill="url(#lamp)"') +
      path('M86 186H174L164 218Q130 232 96 218Z', 'fill="url(#bronze)" stroke="#3a2620" stroke-width="3.5"') +
      path('M80 178H180V190H80Z', 'fill="#f2c56a" stroke="#3a2620" stroke-width="3.5"') +
      stroke('M102 222v12M158 222v12M80 184q-14 -12 -2 -22M180 184q14 -12 2 -22', '#6f4222', 7) +
      stroke('M114 178v-26M130 178v-34M146 178v-26', '#c8452f', 4) +
      [114, 130, 146].map((x, i) => disc(x, i === 1 ? 142 : 150, 5, 'fill="#ffe9a0"')).join('') +
      oval(136, 118, 20, 30, 'fill="url(#smoke)"') +
      oval(122, 86, 26, 30, 'fill="url(#smoke)"')
    );
  },
};

const shop: Drawing = {
  width: 240,
  height: 230,
  draw: () =>
    `<defs>${lamp}${fall('wood', '#a9714a', '#70452f')}</defs>` +
    oval(120, 214, 112, 14, 'fill="#0a1018" fill-opacity=".35"') +
    box(30, 92, 180, 84, 0, 'fill="#5f3a2e"') +
    oval(120, 130, 100, 56, 'fill="url(#lamp)"') +
    box(44, 118, 152, 6, 0, 'fill="#8f5f42"') +
    stamp('icon/covered-jar', 52, 84, 36, 'fill="#e9b25a"') +
    stamp('icon/porcelain-vase', 98, 80, 40, 'fill="#d6e8ee"') +
    stamp('icon/scroll-unfurled', 150, 86, 34, 'fill="#f6e7c0"') +
    box(24, 156, 192, 54, 5, 'fill="url(#wood)"') +
    box(24, 154, 192, 11, 4, 'fill="#d9a064"') +
    stamp('icon/two-coins', 102, 166, 38, 'fill="#ffd45e"') +
    box(24, 74, 9, 134, 2, 'fill="#b04a38"') +
    box(207, 74, 9, 134, 2, 'fill="#b04a38"') +
    Array.from({ length: 8 }, (_, i) =>
      path(
        `M${20 + i * 25} 62h25v28q0 16 -12.5 16q-12.5 0 -12.5 -16Z`,
        `fill="${i % 2 ? '#fbf0d4' : '#3fa592'}" stroke="#1d4a4e" stroke-opacity=".5" stroke-width="2"`,
      ),
    ).join('') +
    roof(120, 66, 200, 44, ...tile) +
    lantern(12, 78, 0.9) +
    lantern(228, 78, 0.9),
};

/** The gate, behind which the boss looks out. */
const boss: Drawing = {
  width: 260,
  height: 260,
  draw() {
    const eye = (x: number, side: 1 | -1) =>
      disc(x, 142, 24, 'fill="url(#ember)"') +
      path(`M${x - 14 * side} 132L${x + 13 * side} 142Q${x + 4 * side} 154 ${x - 11 * side} 148Z`, 'fill="#ffd45e"') +
      oval(x - side, 143, 3.2, 6, 'fill="#3a1420"');
    const bars = [-54, -27, 0, 27, 54].map((x) => `M${130 + x} ${82 + Math.abs(x) * 0.4}V218`).join('');
    const flame = (x: number) =>
      disc(x, 96, 46, 'fill="url(#lamp)"') +
      box(x - 13, 122, 26, 96, 4, 'fill="#4c5a6c"') +
      box(x - 18, 116, 36, 12, 4, 'fill="#7d8ea0"') +
      path(
        `M${x - 14} 116Q${x - 18} 92 ${x - 2} 74Q${x + 2} 88 ${x + 10} 86Q${x + 20} 102 ${x + 13} 116Z`,
        'fill="#f2713a"',
      ) +
      path(`M${x - 7} 116Q${x - 8} 100 ${x + 1} 92Q${x + 10} 104 ${x + 7} 116Z`, 'fill="#ffe29a"');
    return (
      `<defs>${lamp}${glow('ember', 0.5, 0.5, 0.5, ['#ff8a4a', 0, 0.8], ['#ff5a3a', 1, 0])}${fall('rock', '#5d6f86', '#34445a')}</defs>` +
      oval(130, 238, 122, 15, 'fill="#0a1018" fill-opacity=".35"') +
      path(
        'M8 236L16 168L38 138L46 78L88 42L118 14L150 26L196 48L214 92L226 140L246 176L252 236Z',
        'fill="url(#rock)"',
      ) +
      path('M118 14L150 26L196 48L214 92L176 62L132 42L96 62L60 96L46 78L88 42Z', 'fill="#8fa4b8" fill-opacity=".5"') +
      path('M58 236V128Q64 74 130 70Q196 74 202 128V236Z', 'fill="#8392a4"') +
      path('M70 236V132Q76 84 130 82Q184 84 190 132V236Z', 'fill="#160f22"') +
      eye(106, 1) +
      eye(154, -1) +
      stroke(bars, '#2c3444', 8) +
      stroke(bars, '#71829a', 3) +
      stroke('M72 176H188', '#71829a', 7) +
      flame(38) +
      flame(222) +
      steps(130, 218, 150, 2)
    );
  },
};

/** Foot of each terrace's wall in the middle, and how high the wall is; its ends lie higher. */
const TERRACES = [
  [722, 46],
  [952, 52],
  [1188, 58],
] as const;
const BEND = 44;

/** The stair grows wider on its way down. */
const widthAt = (y: number) => 96 + (y - TERRACES[0][0]) * 0.15;

/** The rounded edge of a terrace, from the left end to the right one. */
const rim = (y: number) => `M0 ${y - BEND}Q480 ${y + BEND} 960 ${y - BEND}`;
const back = (y: number) => `L960 ${y - BEND}Q480 ${y + BEND} 0 ${y - BEND}Z`;

function terrace(y: number, wall: number, i: number): string {
  const roll = dice(91 + i * 17);
  for (let k = 0; k < 5; k++) roll();
  const slabs = Array.from({ length: 15 }, () => {
    const [x, at, wide] = [roll() * 960, y + 30 + roll() * 140, 26 + roll() * 44];
    return oval(x, at, wide, wide * 0.16, 'fill="#d6ecd4" fill-opacity=".1"');
  }).join('');
  const bend = (x: number) => BEND * (1 - ((x - 480) / 480) ** 2 * 2) * 0.5 - BEND * 0.5 + BEND / 2;
  const bricks = Array.from({ length: 41 }, (_, k) => {
    const [x, half] = [k * 24, (wall - 12) / 2];
    return `M${x} ${round(y + bend(x) - wall + 12 + (k % 2) * half)}v${half}`;
  }).join('');
  return (
    path(`${rim(y)}V${y + 300}H0Z`, `fill="url(#court${i})"`) +
    slabs +
    path(`${rim(y - wall)}${back(y)}`, 'fill="url(#wall)"') +
    stroke(`${bricks}${rim(y - wall / 2 + 6)}`, '#12303e', 2, 'stroke-opacity=".4"') +
    stroke(rim(y - wall + 9), '#12303e', 5, 'stroke-opacity=".4"') +
    stroke(rim(y - wall + 3), '#a9cdbd', 10) +
    stroke(rim(y + 7), '#0d2430', 14, 'stroke-opacity=".24"')
  );
}

function stair(y: number, wall: number): string {
  const count = 5;
  const high = (wall + 20) / count;
  return Array.from({ length: count }, (_, i) => {
    const [top, wide] = [y - wall + i * high, widthAt(y) + i * 7];
    return (
      box(480 - wide / 2, round(top), wide, round(high + 1), 3, 'fill="#5d8d8d"') +
      box(480 - wide / 2, round(top), wide, 5, 2, 'fill="#d6ecd4"')
    );
  }).join('');
}

/** A stone lantern beside the way. */
const stone = (x: number, foot: number, size: number) =>
  disc(x, foot - 40 * size, 46 * size, 'fill="url(#lamp)"') +
  oval(x, foot, 22 * size, 5 * size, 'fill="#0a1018" fill-opacity=".35"') +
  box(x - 6 * size, foot - 28 * size, 12 * size, 28 * size, 2, 'fill="#7fa6a4"') +
  box(x - 13 * size, foot - 52 * size, 26 * size, 24 * size, 3, 'fill="#a9cdbd"') +
  box(x - 8 * size, foot - 48 * size, 16 * size, 16 * size, 2, 'fill="#ffe29a"') +
  path(
    `M${x - 21 * size} ${foot - 50 * size}L${x} ${foot - 68 * size}L${x + 21 * size} ${foot - 50 * size}Z`,
    'fill="#3c6c74"',
  );

const way = (from: number, to: number) => {
  const [a, b] = [widthAt(from) / 2 + 16, widthAt(to) / 2 + 10];
  return path(`M${480 - a} ${from + 8}H${480 + a}L${480 + b} ${to}H${480 - b}Z`, 'fill="#e3f2d8" fill-opacity=".26"');
};

/** The guild's home on the mountain: three terraces, a stair between them, and a square at their foot. */
const ground: Drawing = {
  width: 960,
  height: 1600,
  draw() {
    const range = (seed: number, foot: number, height: number, peaks: number, paint: string) =>
      path(mountains({ seed, width: 960, foot, height, peaks, slim: 1.8 }), `fill="url(#${paint})"`);
    const roll = dice(4211);
    const stars = Array.from({ length: 60 }, () =>
      disc(
        round(roll() * 960),
        round(roll() ** 1.3 * 460),
        round(0.8 + roll() * 1.5),
        `fill="#fff6da" fill-opacity="${round(0.3 + roll() * 0.6)}"`,
      ),
    );
    const pine = (x: number, foot: number, size: number, colour: string) =>
      stamp('icon/pine-tree', x - size / 2, foot - size * 0.95, size, `fill="${colour}"`);
    return (
      `<defs>${fall('sky', ['#0d1c34', 0], ['#1b3a5c', 0.4], ['#3b6f80', 0.75], ['#8fbfae', 1])}${fall('far', ['#4a8592', 0, 0.9], ['#7fb6ac', 1, 0.15])}${fall('near', ['#285a68', 0, 1], ['#4d8d8c', 1, 0.5])}` +
      `${fall('court0', '#5f9c90', '#3c7478')}${fall('court1', '#528c86', '#2f6269')}${fall('court2', '#477d7c', '#234f5a', '#173a48')}${fall('wall', '#41757c', '#224b59')}` +
      `${lamp}${glow('moon', 0.42, 0.36, 0.75, '#fffbea', '#f4e6bc')}${glow('halo', 0.5, 0.5, 0.5, ['#f7e9c0', 0.3, 0.5], ['#f7e9c0', 0.55, 0.16], ['#f7e9c0', 1, 0])}` +
      `${glow('warm', 0.5, 0.5, 0.5, ['#ffd08a', 0, 0.55], ['#ffb050', 0.5, 0.18], ['#ffb050', 1, 0])}${glow('mist', 0.5, 0.5, 0.5, ['#e6f2dc', 0, 0.7], ['#e6f2dc', 0.5, 0.3], ['#e6f2dc', 1, 0])}</defs>` +
      box(0, 0, 960, 760, 0, 'fill="url(#sky)"') +
      stars.join('') +
      disc(480, 400, 400, 'fill="url(#halo)"') +
      disc(480, 400, 172, 'fill="url(#moon)"') +
      disc(420, 350, 30, 'fill="#4a8592" fill-opacity=".1"') +
      disc(560, 330, 20, 'fill="#4a8592" fill-opacity=".1"') +
      range(33, 720, 420, 5, 'far') +
      oval(200, 600, 360, 60, 'fill="url(#mist)"') +
      oval(800, 620, 360, 60, 'fill="url(#mist)"') +
      range(12, 730, 210, 7, 'near') +
      [150, 206, 262, 706, 760, 822].map((x, i) => pine(x, 668, 96 + ((i * 37) % 40), '#1f4c5a')).join('') +
      box(0, 640, 960, 90, 0, 'fill="url(#court0)"') +
      oval(480, 640, 420, 120, 'fill="url(#warm)"') +
      TERRACES.map(([y, wall], i) => {
        const next = TERRACES[i + 1];
        const foot = next ? next[0] - next[1] : 1330;
        const side = widthAt(y) / 2 + 34;
        return (
          terrace(y, wall, i) +
          way(y, foot) +
          stair(y, wall) +
          stone(480 - side, y + 52, 0.72 + i * 0.1) +
          stone(480 + side, y + 52, 0.72 + i * 0.1)
        );
      }).join('') +
      oval(480, 1290, 430, 80, 'fill="url(#warm)" fill-opacity=".5"')
    );
  },
};

/** The badge on the guild's flag. */
const badge = (emblem: string, ground: string, rim: string): Drawing => ({
  width: 96,
  height: 96,
  draw: () =>
    `<defs>${glow('ground', 0.4, 0.3, 0.9, rim, ground)}${fall('gold', '#fff0bd', '#f0b04a', '#b4742a')}</defs>` +
    disc(48, 50, 44, 'fill="#0a1018" fill-opacity=".35"') +
    disc(48, 47, 43, 'fill="url(#ground)" stroke="url(#gold)" stroke-width="5"') +
    stamp(`icon/${emblem}`, 19, 18, 58, 'fill="#ffe29a" stroke="#23303c" stroke-width="18" paint-order="stroke"'),
});

export const pictures = ownPictures('court', {
  ground,
  hall,
  ranks,
  gifts,
  shop,
  boss,
  badge1: badge('dragon-head', '#8f2a26', '#e0604a'),
  badge2: badge('eagle-emblem', '#1d4f6e', '#4f9fc4'),
  badge3: badge('lotus-flower', '#4d2a6e', '#a36fd0'),
});

/** The picture of a badge, 1 to 3. */
export function getGuildSymbolRes(symbol = 1): string {
  return [pictures.badge1, pictures.badge2, pictures.badge3][symbol - 1] ?? pictures.badge1;
}
