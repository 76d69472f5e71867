import { hasOutline, outline } from './outlines';
import { colours, type Drawing, path } from './paint';
import { bare, carved, daylight, portrait, type Tones } from './portrait';

/** The tints that a path may ask for after its name: `icon/item/two-coins@gold`. */
export const tints: Record<string, Tones> = {
  cream: ['#ffffff', colours.cream, '#c9b7bd'],
  gold: ['#fff6cf', '#ffd45e', '#c9822f'],
  blue: ['#e8f8ff', '#79cbff', '#3c7cba'],
  jade: ['#e6fff6', '#7fe3cb', '#3a948c'],
  green: ['#e4f6c8', '#84b86b', '#43734a'],
  purple: ['#f6ecff', '#c39bf2', '#7d55b4'],
  red: ['#ffe0cc', '#f0705c', '#a5363a'],
  rose: ['#f6d0de', '#b2628c', '#6e365e'],
  amber: ['#f9dfb4', '#c98a4d', '#82502f'],
  steel: ['#e6eff8', '#8ba3bf', '#50668a'],
  sky: ['#f2f9ff', '#9fc0e4', '#5b7db0'],
  ink: ['#4b6175', colours.ink, '#0a1119'],
  brown: ['#a9805a', '#6b4a2a', '#42291a'],
};

/**
 * A drawing of the icon set by the name at the end of its path; a word before an underscore
 * belongs to the code, not to the name (`icon/item/item_two-coins`).
 */
export function iconDrawing(place: string): Drawing | undefined {
  const [, folder, name, tint] = /^(?:([a-z]+)\/)?(?:.*[/_])?([a-z0-9-]+)(?:@([a-z]+))?$/i.exec(place) ?? [];
  if (!hasOutline(name)) return;
  const tones = tints[tint] ?? tints.cream;
  const made = (shape: string) => {
    if (folder === 'portrait') return portrait(shape, tones);
    if (folder === 'bare') return bare(shape);
    return folder === 'figure' ? figure(shape, tones) : item(shape, tones, tint === 'ink' || tint === 'brown');
  };
  // Its size is known at once, the outline may come later.
  return { ...made(''), draw: () => made(outline(name)).draw() };
}

/** An icon with a soft dark rim, for coloured backgrounds. */
function item(shape: string, tones: Tones, dark: boolean): Drawing {
  // Coloured icons also lie on paper, where they need a stronger rim.
  const strength = tones === tints.cream ? 0.22 : 0.56;
  const rim = `transform="translate(0 12)" fill="none" stroke="#0d1622" stroke-opacity="${strength}" stroke-width="22" stroke-linejoin="round"`;
  return {
    width: 96,
    height: 96,
    draw: () =>
      `<defs>${daylight(tones)}</defs><g transform="translate(10 9) scale(.1484)">` +
      `${dark ? path(shape, `fill="${tones[1]}"`) : path(shape, rim) + path(shape, 'fill="url(#light)"')}</g>`,
  };
}

/** An icon with a strong outline, for the battlefield. */
const figure = (shape: string, tones: Tones): Drawing => ({
  width: 128,
  height: 128,
  draw: () => `<g transform="translate(10 10) scale(.211)">${carved(shape, tones, 34)}</g>`,
});

/** A drawing placed inside another picture, by its path (`icon/flame`). */
export const stamp = (icon: string, x: number, y: number, size: number, paint: string) =>
  path(outline(icon.slice(5)), `transform="translate(${x} ${y}) scale(${size / 512})" ${paint}`);
