import type { Drawing } from './paint';

/** The whole shape in one colour, fatter all around. */
export const silhouette = (svg: string, fat: number, colour: string) =>
  svg
    // What ends at the line of a part changes nothing, and light has no line.
    .replace(/<clipPath.*?<\/clipPath>|<g clip-path.*?<\/g>|<\w+ [^>]*opacity[^>]*\/>/g, '')
    .replace(/ (fill|stroke)="(?!none)[^"]*"/g, ` $1="${colour}"`)
    .replace(/ stroke-width="([\d.]+)"/g, (_, line) => ` stroke-width="${Number(line) + 2 * fat}"`);

/** How far the line around a figure stands out. */
const RIM = 8;

/** A white shape that lies beneath a picture and looks out on all sides: with a colour it is a line around it. */
export const rim = ({ width, height, draw }: Drawing): Drawing => ({
  width: width + 2 * RIM,
  height: height + 2 * RIM,
  draw: () => `<g transform="translate(${RIM} ${RIM})">${silhouette(draw(), RIM, '#fff')}</g>`,
});
