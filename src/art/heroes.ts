import { generals, type Look } from './generals';
import { colours, type Drawing, disc, path } from './paint';

/** By the clothing's number. */
const robes: readonly Look[] = [
  ['#8fa9b8', '#6f8a9b', '#f4ead2', '#b5793f'],
  ['#5cc4a4', '#3f9c84', '#fff6e2', '#f0b04a'],
  ['#d9583f', '#a83c2b', '#ffe29a', '#3a2a33'],
  ['#3d4f78', '#2b3858', '#9be4ff', '#c8452f'],
  ['#9a7bd6', '#7558b0', '#ffe9f6', '#ffd45e'],
  ['#fff4dc', '#e6cf9f', '#f0b04a', '#d9583f'],
];

const HAIR = '#2b3150';
const SHINE = '#47507a';
const skin = '#ffe3c8';

const ink = (width = 5) =>
  `stroke="${colours.ink}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`;
const filled = (d: string, colour: string, width?: number) => path(d, `fill="${colour}" ${ink(width)}`);
const flat = (d: string, colour: string) => path(d, `fill="${colour}"`);
const line = (d: string, colour: string = colours.ink, width = 4) =>
  path(d, `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`);

export interface HeroPart {
  /** Left, top, width and height on the hero's sheet of 240 by 400. */
  box: readonly [number, number, number, number];
  draw(robe: Look, girl: boolean): string;
}

/** The parts of a hero, which move by themselves. */
export const heroParts = {
  ponytail: {
    box: [14, 40, 120, 210],
    draw: ([, , , sash, hair = HAIR, shine = SHINE], girl) =>
      filled(
        girl
          ? 'M92 60Q40 74 34 140Q30 200 52 238Q60 214 74 222Q70 190 88 160Q110 110 104 62Z'
          : 'M98 60Q62 62 46 100Q36 128 42 160Q54 146 62 150Q64 158 70 164Q76 134 94 116Q112 90 106 64Z',
        hair,
      ) +
      line(girl ? 'M78 84Q50 120 52 190' : 'M82 82Q60 98 56 134', shine, 5) +
      filled('M92 56Q60 50 30 72Q44 78 40 92Q70 74 96 70Z', sash, 4),
  },
  /** Of the far leg; the near one uses the same pictures. */
  thigh: {
    box: [118, 264, 48, 90],
    draw: (robe, girl) => filled(girl ? 'M128 272H154L152 346H130Z' : 'M124 272H158L155 346H127Z', robe[1]),
  },
  boot: {
    box: [118, 316, 60, 82],
    draw: (robe) =>
      filled('M128 324H154L156 368Q172 374 168 390H134Q126 390 126 376Z', '#4a3b3f') + line('M130 340H153', robe[3], 6),
  },
  skirt: {
    box: [38, 226, 166, 132],
    draw: (robe, girl) =>
      girl
        ? filled(
            'M88 232H152Q166 280 194 332Q176 350 158 340Q140 354 120 344Q100 354 82 340Q64 350 46 332Q74 280 88 232Z',
            robe[0],
          ) +
          flat('M88 234H104Q92 290 70 340Q58 342 50 332Q76 282 88 234Z', robe[1]) +
          filled('M106 232H138Q142 290 150 336Q134 346 120 340Q106 346 94 336Q104 290 106 232Z', robe[2], 4) +
          line('M122 246Q124 290 121 326', robe[1], 4) +
          line('M58 322Q70 334 82 328M160 328Q172 334 182 322', robe[2], 6)
        : filled('M110 232H152Q158 270 172 304Q150 318 126 312Z', robe[0]) +
          line('M132 305Q150 309 165 300', robe[2], 6) +
          filled('M88 232H138Q132 280 118 318Q90 322 66 306Q82 270 88 232Z', robe[0]) +
          flat('M88 234H102Q98 280 84 313Q76 311 70 306Q84 270 88 234Z', robe[1]) +
          line('M73 301Q92 313 115 311Q127 278 132 250', robe[2], 6) +
          filled('M104 246H118L114 292L104 284L96 290Z', robe[3], 4),
  },
  sleeve: {
    box: [136, 156, 74, 120],
    draw: (robe) =>
      disc(184, 256, 12, `fill="${skin}" ${ink()}`) +
      filled('M142 164Q164 166 172 188Q184 214 204 236Q190 258 168 258Q152 222 142 200Z', robe[1]) +
      line('M198 238Q186 250 170 251', robe[2], 6),
  },
  chest: {
    box: [74, 144, 92, 116],
    draw: (robe) =>
      filled('M98 152Q120 146 142 152Q162 158 158 184L152 246H88L82 184Q78 158 98 152Z', robe[0]) +
      flat('M98 154Q82 160 85 184L90 243H102Q94 200 104 156Z', robe[1]) +
      flat('M106 150H136L121 182Z', skin) +
      line('M104 150L126 200M138 150L100 226', robe[2], 11) +
      line('M138 150L120 182M104 150L118 180', colours.ink, 2.5) +
      filled('M86 228H154L153 248H87Z', robe[3], 4) +
      disc(120, 239, 7.5, `fill="#a4efd2" ${ink(3.5)}`),
  },
  head: {
    box: [46, 0, 148, 172],
    draw: ([, , , sash, hair = HAIR, shine = SHINE, worn = ''], girl) => {
      const eye = (x: number) =>
        path(
          `M${x - 8} 112Q${x} 96 ${x + 8} 112Q${x + 7} 126 ${x} 126Q${x - 7} 126 ${x - 8} 112Z`,
          `fill="${colours.ink}"`,
        ) +
        disc(x + 2.5, 109, 3.4, 'fill="#fff"') +
        disc(x - 2, 119, 2, 'fill="#8fd9ff"');
      return (
        filled('M74 70Q60 100 70 142Q80 150 96 146L164 138Q180 118 176 90Q176 70 166 62Z', hair) +
        filled('M82 82Q76 118 88 136Q104 156 128 156Q156 154 168 132Q176 108 166 80Z', skin) +
        disc(84, 118, 9, `fill="${skin}" ${ink(4)}`) +
        eye(118) +
        eye(152) +
        line(girl ? 'M110 103L103 105M160 103L167 104' : 'M106 95L125 101M145 101L162 94', colours.ink, girl ? 3 : 6) +
        (girl
          ? disc(106, 134, 7, 'fill="#ff9d85" fill-opacity=".55"') +
            disc(159, 134, 6, 'fill="#ff9d85" fill-opacity=".55"')
          : '') +
        line('M130 139Q136 144 142 139', '#9a4a3a', 3.5) +
        filled(
          girl
            ? 'M70 112Q58 60 96 44Q140 26 170 60Q184 82 178 112Q168 102 166 84Q150 92 134 78Q120 98 94 92Q88 116 78 138Q70 130 70 112Z'
            : 'M72 110Q62 60 98 46Q140 30 168 58Q182 78 176 104Q166 98 164 82L150 90L142 76Q124 96 98 88Q90 106 84 112Q78 106 72 110Z',
          hair,
        ) +
        line('M88 72Q104 54 130 54', shine, 6) +
        (girl
          ? disc(86, 42, 19, `fill="${hair}" ${ink()}`) +
            disc(146, 36, 19, `fill="${hair}" ${ink()}`) +
            disc(98, 54, 6, `fill="${sash}" ${ink(3)}`) +
            disc(140, 50, 6, `fill="${sash}" ${ink(3)}`) +
            line('M78 36Q82 30 90 30M138 30Q143 24 150 25', shine, 4)
          : filled('M100 40Q92 12 116 8Q142 8 136 38Z', hair) +
            line('M108 18Q114 13 122 15', shine, 4) +
            filled('M98 34L140 30L138 46L100 49Z', sash, 4) +
            filled('M70 78Q120 88 177 66L179 80Q124 102 70 92Z', sash, 4) +
            disc(136, 84, 6, `fill="#a4efd2" ${ink(2.5)}`)) +
        worn
      );
    },
  },
  /** In the near hand, drawn beneath the arm. */
  held: {
    box: [-30, 0, 180, 400],
    draw: ([, , , , , , , held = '']) => `<g transform="translate(62 262)">${held}</g>`,
  },
  arm: {
    box: [36, 156, 82, 126],
    draw: (robe) =>
      disc(62, 264, 13, `fill="${skin}" ${ink()}`) +
      filled('M100 164Q78 166 70 190Q60 218 38 242Q54 266 82 264Q98 226 110 190Q114 166 100 164Z', robe[0]) +
      flat('M74 192Q64 220 44 242Q50 250 58 254Q76 224 84 190Z', robe[1]) +
      line('M44 245Q58 258 79 257', robe[2], 7),
  },
} satisfies Record<string, HeroPart>;

export type HeroPartName = keyof typeof heroParts;

/** Faces for portraits and goods: `icon/headshot/hero-boy`, `icon/role/role_101`, of girls `role_102_2`. */
export function faceDrawing(place: string): Drawing | undefined {
  const found = /^icon\/\w+\/(?:hero-(boy|girl)|role_(\d+)(?:_(\d))?)$/.exec(place);
  if (!found) return;
  const [, who, clothing = '2', sex] = found;
  const isGirl = who === 'girl' || sex === '2';
  return {
    width: 96,
    height: 96,
    draw: () => `<g transform="translate(-18 1) scale(.55)">${heroParts.head.draw(robeOf(clothing), isGirl)}</g>`,
  };
}

/** The numbers of heroes who can be summoned begin at 101. */
function robeOf(clothing: string): Look {
  const at = Number(clothing) - 1;
  return generals[at - 100] ?? robes[(at + robes.length) % robes.length];
}

/** `who` as in `hero/<who>/head`. */
export const holdsSomething = (who: string): boolean => !!robeOf(/(\d+)_\d$/.exec(who)![1]).at(7);

/** A hero without legs, on the sheet of the parts. */
export function heroBust(clothing: string, girl: boolean): string {
  const parts = ['ponytail', 'sleeve', 'skirt', 'chest', 'head', 'held', 'arm'] as const;
  return parts.map((name) => heroParts[name].draw(robeOf(clothing), girl)).join('');
}

/** Half-length portraits: `icon/banshenxiang/role_003_bs`, of girls `role_003_2_bs`. */
export function bustDrawing(place: string): Drawing | undefined {
  const [, clothing, sex] = /banshenxiang\/role_(\d+)(?:_(\d))?_bs$/.exec(place) ?? [];
  if (!clothing) return;
  return {
    width: 192,
    height: 236,
    draw: () => `<g transform="translate(-24 0)">${heroBust(clothing, sex === '2')}</g>`,
  };
}

/** `hero/<clothing>_<1 boy, 2 girl>/<part>`, as in `hero/role_003_2/head`. */
export function heroDrawing(place: string): Drawing | undefined {
  const [, clothing, sex, name] = /^hero\/\w*?(\d+)_(\d)\/(\w+)$/.exec(place) ?? [];
  const part: HeroPart | undefined = heroParts[name as HeroPartName];
  if (!part) return;
  const [x, y, width, height] = part.box;
  const robe = robeOf(clothing);
  return { width, height, draw: () => `<g transform="translate(${-x} ${-y})">${part.draw(robe, sex === '2')}</g>` };
}
