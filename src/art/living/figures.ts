import type { Drawing } from '#art/paint';
import { silhouette } from '#art/rim';
import { beasts } from './beasts';
import { crane } from './bosses/crane';
import { dragon } from './bosses/dragon';
import { drummer } from './bosses/drummer';
import { ferryman } from './bosses/ferryman';
import { furnace } from './bosses/furnace';
import { general } from './bosses/general';
import { howler } from './bosses/howler';
import { luwu } from './bosses/luwu';
import { torch } from './bosses/torch';
import { tortoise } from './bosses/tortoise';
import { tree } from './bosses/tree';
import { crawlers } from './crawlers';
import type { Figure } from './figure';
import { flyers } from './flyers';
import { fourlegged } from './fourlegged';
import { golden } from './golden';
import { hoppers } from './hoppers';
import { mounts } from './mounts';
import { type Box, INK, join } from './pens';
import { plants } from './plants';
import { serpents } from './serpents';
import { spirits } from './spirits';
import { twolegged } from './twolegged';

/** Bosses of the chapters, in their order. */
export const bosses: Record<string, Figure> = {
  howler,
  tree,
  dragon,
  furnace,
  general,
  crane,
  tortoise,
  drummer,
  ferryman,
  luwu,
};

/**
 * Every living figure by its code: a row chooses name, plan, colours and parts. Another coat makes another beast:
 * `{ ...crawlers.beetle, name: '雪甲虫', coat: ['#dfe9f2', '#5f7390', '#46566e'] }`. `tools/zoo.mjs` shows them moving.
 */
export const figures: Record<string, Figure | undefined> = {
  ...crawlers,
  ...hoppers,
  ...flyers,
  ...fourlegged,
  ...twolegged,
  ...serpents,
  ...plants,
  ...spirits,
  ...beasts,
  ...mounts,
  ...golden,
  ...bosses,
  magpie: { ...flyers.crow, name: '喜鹊', coat: ['#22304f', '#ffffff', '#8fc1ff'] },
  torch,
};

interface Part {
  readonly svg: string;
  readonly box: Box;
}

const drawn = new Map<string, Record<string, Part>>();

/** The parts of a figure, each in one piece. */
export function partsOf(code: string): Record<string, Part> {
  let parts = drawn.get(code);
  if (!parts) {
    const { coat, draw } = figures[code]!;
    parts = {};
    for (const [name, shapes] of Object.entries(draw(coat))) {
      const { svg, box } = join(...shapes);
      parts[name] = { svg, box: box() };
    }
    drawn.set(code, parts);
  }
  return parts;
}

/** The outer line is a little firmer than those inside: foes are small, and many. */
const FIRM = 2.5;

/** One part, `living/toad/body`. */
export function livingDrawing(path: string): Drawing | undefined {
  const [, code, name] = /^living\/([\w-]+)\/(\w+)$/.exec(path) ?? [];
  const part = figures[code] && partsOf(code)[name];
  if (!part) return;
  const [left, top, right, bottom] = part.box;
  return {
    width: Math.ceil(right - left + 2 * FIRM),
    height: Math.ceil(bottom - top + 2 * FIRM),
    draw: () =>
      `<g transform="translate(${FIRM - left} ${FIRM - top})">${silhouette(part.svg, FIRM, INK)}${part.svg}</g>`,
  };
}
