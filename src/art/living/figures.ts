import type { Drawing } from '#art/paint';
import { silhouette } from '#art/rim';
import { beasts } from './beasts';
import { crawlers } from './crawlers';
import type { Figure, Figures } from './figure';
import { flyers } from './flyers';
import { fourlegged } from './fourlegged';
import { gods } from './gods';
import { golden } from './golden';
import { hoppers } from './hoppers';
import { mounts } from './mounts';
import { type Box, INK, join } from './pens';
import { plants } from './plants';
import { serpents } from './serpents';
import { spirits } from './spirits';
import { twolegged } from './twolegged';

/** Figures with files of their own, like the bosses. */
const alone = import.meta.glob<Figures>('./*/*.ts', { eager: true });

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
  ...gods,
  ...Object.assign({}, ...Object.values(alone)),
  magpie: { ...flyers.crow, name: '喜鹊', coat: ['#22304f', '#ffffff', '#8fc1ff'] },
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

/** How much wider the outer line is than those inside: foes are small, and many. */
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
