import { strips } from '#art/lands/land';
import { landOf } from '#art/lands/lands';
import { snout } from '#art/living/snout';
import { box, colours, type Drawing, fall, ink, path } from '#art/paint';
import { addPictures } from '#art/picture';

/** The chapter in whose land a theme is held, who is its host, and the colours of its pennants. */
const themes: Record<string, readonly [land: number, host: string, colour: string, second: string]> = {
  village: [1, 'bun', '#5f9a5b', '#f6dc8c'],
  autumn: [2, 'fox', '#b8622f', '#ffe0a3'],
  frost: [3, 'jiao', '#4b86a8', '#e8f6ff'],
  ember: [4, 'crow', '#a83a2e', '#ffc66b'],
  barrow: [5, 'lantern', '#5b4a73', '#d9c7f2'],
  isles: [6, 'crane', '#3f9c9a', '#fff4d6'],
  abyss: [7, 'tortoise', '#2f4f80', '#bfe3ff'],
  storm: [8, 'drummer', '#4a4f9a', '#ffe36b'],
  ferry: [9, 'wisp', '#2c6a62', '#b9ffd8'],
  palace: [10, 'luwu', '#9a6b1f', '#fff0b8'],
  newyear: [1, 'lion', '#c02a2a', '#ffd766'],
  lanterns: [10, 'moth', '#d1603a', '#ffe9a8'],
  spring: [1, 'kite', '#6fae7a', '#fff1f4'],
  dragonboat: [3, 'animal_005', '#1f7a5c', '#f7e08a'],
  magpies: [6, 'magpie', '#6a4c93', '#ffc9de'],
  moon: [6, 'animal_008', '#28406e', '#ffe9b0'],
  heights: [2, 'animal_007', '#b5842a', '#fff3c9'],
  solstice: [7, 'panda', '#8c3b3b', '#ffdfba'],
};

const [WIDTH, HEIGHT] = [960, 480];
/** Where the far hills meet the ground; the paper begins at 474. */
const SHORE = 372;
const HOST = 300;

/** A string of pennants hangs from edge to edge, above the name. */
function pennants(colour: string, second: string): string {
  const at = (x: number) => 88 + 38 * Math.sin((Math.PI * x) / 240) ** 2;
  const line = Array.from({ length: 49 }, (_, i) => `${i ? 'L' : 'M'}${i * 20} ${at(i * 20).toFixed(1)}`).join('');
  const flags = Array.from({ length: 24 }, (_, i) => {
    const x = 20 + i * 40;
    return path(
      `M${x - 13} ${at(x - 13).toFixed(1)}L${x + 13} ${at(x + 13).toFixed(1)}L${x} ${(at(x) + 30).toFixed(1)}Z`,
      `fill="${i % 2 ? colour : second}" ${ink(2.5)}`,
    );
  });
  return flags.join('') + path(line, `fill="none" stroke="${colours.ink}" stroke-width="4"`);
}

/** Head of a theme's pages: `ui2/activity/theme_village`. */
addPictures((place): Drawing | undefined => {
  const [, key = ''] = /activity\/theme_([a-z]+)$/.exec(place) ?? [];
  const theme = themes[key];
  if (!theme) return;
  const [chapter, host, colour, second] = theme;
  const land = landOf(chapter);
  return {
    width: WIDTH,
    height: HEIGHT,
    draw: () =>
      `<defs>${fall('zenith', ...land.sky)}</defs>${box(0, 0, WIDTH, HEIGHT, 0, 'fill="url(#zenith)"')}` +
      `<g transform="translate(470 40)">${land.orb.draw()}</g>` +
      `<g transform="translate(0 ${SHORE - strips.far[1]})">${land.far()}</g>` +
      `<g transform="translate(-120 ${SHORE + 30 - strips.near[1]})">${land.near()}</g>` +
      `<g transform="translate(0 ${SHORE})">${land.road()}</g>` +
      pennants(colour, second) +
      `<g transform="translate(${800} ${474 - HOST}) scale(-1 1)">${snout(host, HOST)}</g>`,
  };
});
