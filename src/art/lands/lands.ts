import { box, type Drawing, fall, type Stop } from '../paint';
import { abyss } from './abyss';
import { autumn } from './autumn';
import { barrow } from './barrow';
import { ember } from './ember';
import { ferry } from './ferry';
import { frost } from './frost';
import { isles } from './isles';
import { type Land, strips } from './land';
import { palace } from './palace';
import { storm } from './storm';
import { village } from './village';

/** The place of each chapter. */
const chapters: readonly Land[] = [village, autumn, frost, ember, barrow, isles, abyss, storm, ferry, palace];

/** After the last place the first one follows again. */
export const landOf = (chapter: number): Land => chapters[(chapter - 1) % chapters.length];

/** Stretched to any height. */
const shade = (stops: readonly Stop[]): Drawing => ({
  width: 16,
  height: 400,
  slice: [4, 0, 4, 0],
  draw: () => `<defs>${fall('shade', ...stops)}</defs>${box(0, 0, 16, 400, 0, 'fill="url(#shade)"')}`,
});

/** The pictures of a chapter's place: `land/3/near`. */
export function landDrawing(path: string): Drawing | undefined {
  const [, chapter, part] = /^land\/(\d+)\/(\w+)$/.exec(path) ?? [];
  if (!chapter) return;
  const land = landOf(+chapter);
  if (part === 'sky' || part === 'depth') return shade(land[part]);
  if (part === 'orb') return { width: 280, height: 280, draw: land.orb.draw };
  if (!Object.hasOwn(strips, part)) return;
  const strip = part as keyof typeof strips;
  const [width, height] = strips[strip];
  return { width, height, draw: land[strip] };
}
