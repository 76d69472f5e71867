import { tints } from './icon';
import { hasOutline, outline } from './outlines';
import type { Drawing } from './paint';
import { carved, type Tones } from './portrait';

/** Colours of the schools, paler here than on goods. */
const metals: Record<string, Tones> = {
  gold: ['#fffdf2', '#ffe08a', '#c8862f'],
  jade: ['#f4ffe6', '#a9e08a', '#3f8a4e'],
  blue: ['#f4fdff', '#9bdcff', '#3a7fc0'],
  red: ['#fff6e0', '#ffb27a', '#cf4a32'],
  purple: ['#fbf4ff', '#cfa8ff', '#7a4cb8'],
  amber: ['#fffaf0', '#ecd0a0', '#9a6d42'],
};

/** Icons of skills and magic instruments: `icon/skill/winged-leg@red`, `icon/faqi/faqi_winged-leg@red`. */
export function relicDrawing(place: string): Drawing | undefined {
  const [, name = '', tint = ''] =
    /^icon\/(?:skill|faqi|faqismall)\/(?:faqi_)?([a-z0-9-]+)@([a-z]+)$/.exec(place) ?? [];
  const metal = metals[tint] ?? tints[tint];
  if (!hasOutline(name) || !metal) return;
  return {
    width: 128,
    height: 128,
    draw: () => `<g transform="translate(11 10) scale(.207)">${carved(outline(name), metal, 34)}</g>`,
  };
}
