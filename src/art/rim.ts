import type { Drawing } from './paint';

/** The shape of a drawing in one colour, wider by `fat` on all sides. */
export const silhouette = (svg: string, fat: number, colour: string) =>
  svg
    // Leaves out patterns, which end at a part's outline, and translucent light, which has no outline.
    .replace(/<clipPath.*?<\/clipPath>|<g clip-path.*?<\/g>|<\w+ [^>]*opacity[^>]*\/>/g, '')
    .replace(/ (fill|stroke)="(?!none)[^"]*"/g, ` $1="${colour}"`)
    .replace(/ stroke-width="([\d.]+)"/g, (_, line) => ` stroke-width="${Number(line) + 2 * fat}"`);

/** How far the line around a figure stands out. */
const RIM = 8;

/** The white shape of a picture, a little larger. Drawn beneath the picture and tinted, it is an outline. */
export const rim = ({ width, height, draw }: Drawing): Drawing => ({
  width: width + 2 * RIM,
  height: height + 2 * RIM,
  draw: () => `<g transform="translate(${RIM} ${RIM})">${silhouette(draw(), RIM, '#fff')}</g>`,
});
