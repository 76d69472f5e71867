import { colours, type Drawing, path } from './paint';

const ink = `stroke="${colours.ink}" stroke-width="13" stroke-linejoin="round" stroke-linecap="round"`;

/** Drawn upright around their middle; the hand is 220 below it. */
const weapons: Record<string, () => string> = {
  /** A curved blade that widens towards its end; a red ribbon hangs from the ring. */
  broadsword: () =>
    path('M6 246Q44 256 60 286L36 290L42 312Q10 296 2 262Z', `fill="#d8452f" ${ink}`) +
    path('M-14 168H14V246H-14Z', `fill="#7a4630" ${ink}`) +
    path('M-14 190L14 204M-14 214L14 228', `fill="none" ${ink} stroke-opacity=".55"`) +
    path('M-18 240H18V262H-18Z', `fill="#f0b04a" ${ink}`) +
    path('M-24 160Q-34 0 -38 -110Q-34 -190 46 -236Q56 -110 30 160Z', `fill="#8fb4d8" ${ink}`) +
    path('M2 152Q-8 0 -8 -108Q0 -176 38 -212Q46 -104 22 152Z', 'fill="#e4f5ff"') +
    path('M-20 110Q-28 0 -28 -90', 'fill="none" stroke="#5f86ae" stroke-width="10" stroke-linecap="round"') +
    path('M-52 150Q0 132 52 150L46 180Q0 164 -46 180Z', `fill="#f0b04a" ${ink}`),
};

/** `portrait/<name>@<tint>` of the weapons above, with the grip at the lower left and the tip at the upper right. */
export function weaponDrawing(place: string): Drawing | undefined {
  const [, name] = /^portrait\/([a-z-]+)@/.exec(place) ?? [];
  const draw = Object.hasOwn(weapons, name) ? weapons[name] : undefined;
  return draw && { width: 480, height: 480, draw: () => `<g transform="translate(240 240) rotate(45)">${draw()}</g>` };
}
