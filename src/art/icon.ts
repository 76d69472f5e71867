import { hasOutline, outline } from './outlines';
import { colours, type Drawing, path } from './paint';
import { bare, portrait, solid } from './portrait';

/** The tints that a path may ask for after its name: `icon/item/two-coins@gold`. */
const tints: Record<string, string> = {
  cream: colours.cream,
  gold: '#ffd45e',
  blue: '#79cbff',
  jade: '#7fe3cb',
  green: '#84b86b',
  purple: '#c39bf2',
  red: '#f0705c',
  rose: '#b2628c',
  amber: '#c98a4d',
  steel: '#8ba3bf',
  sky: '#9fc0e4',
  ink: colours.ink,
  brown: '#6b4a2a',
};

/**
 * A drawing of the icon set by the name at the end of its path; a word before an underscore
 * belongs to the code, not to the name (`icon/item/item_two-coins`).
 */
export function iconDrawing(place: string): Drawing | undefined {
  const [, folder, name, tint] = /^(?:([a-z]+)\/)?(?:.*[/_])?([a-z0-9-]+)(?:@([a-z]+))?$/i.exec(place) ?? [];
  if (!hasOutline(name)) return;
  const colour = tints[tint] ?? colours.cream;
  const made = (shape: string) => {
    if (folder === 'portrait') return portrait(shape, colour);
    if (folder === 'bare') return bare(shape);
    return folder === 'figure' ? figure(shape, colour) : item(shape, colour, tint === 'ink' || tint === 'brown');
  };
  // Its size is known at once, the outline may come later.
  return { ...made(''), draw: () => made(outline(name)).draw() };
}

/** Light on a soft dark rim, for coloured grounds. */
function item(shape: string, colour: string, dark: boolean): Drawing {
  // A colour also lies on paper, and needs more of it than cream.
  const strength = colour === colours.cream ? 0.16 : 0.42;
  const rim = `transform="translate(0 12)" fill="#0d1622" fill-opacity=".3" stroke="#0d1622" stroke-opacity="${strength}" stroke-width="22" stroke-linejoin="round"`;
  return {
    width: 96,
    height: 96,
    draw: () =>
      `<g transform="translate(10 9) scale(.1484)">${dark ? '' : path(shape, rim)}${path(shape, `fill="${colour}"`)}</g>`,
  };
}

/** With a firm ink line around it and in all its gaps, for the battlefield. */
function figure(shape: string, colour: string): Drawing {
  const line = `fill="${colours.ink}" stroke="${colours.ink}" stroke-width="34" stroke-linejoin="round"`;
  return {
    width: 128,
    height: 128,
    draw: () =>
      `<g transform="translate(10 10) scale(.211)">${solid(shape, line)}${path(shape, `fill="${colour}"`)}</g>`,
  };
}

/** A drawing placed inside another picture, by its path (`icon/flame`). */
export const stamp = (icon: string, x: number, y: number, size: number, paint: string) =>
  path(outline(icon.slice(5)), `transform="translate(${x} ${y}) scale(${size / 512})" ${paint}`);
