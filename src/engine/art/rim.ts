import type { Drawing } from './paint';

/** How far it stands out. */
export const RIM = 8;

/** The whole shape in white and fatter all around: beneath a figure it is a firm line, in any colour. */
export function rim(drawing: Drawing | undefined): Drawing | undefined {
  if (!drawing) return;
  const { width, height, draw } = drawing;
  const fat = () =>
    draw()
      // What ends at the line of a part changes nothing.
      .replace(/<clipPath.*?<\/clipPath>|<g clip-path.*?<\/g>/g, '')
      .replace(/ (fill|stroke)="(?!none)[^"]*"/g, ' $1="#fff"')
      .replace(/ (fill|stroke)-opacity="[^"]*"/g, '')
      .replace(/ stroke-width="([\d.]+)"/g, (_, line) => ` stroke-width="${Number(line) + 2 * RIM}"`);
  return {
    width: width + 2 * RIM,
    height: height + 2 * RIM,
    draw: () => `<g transform="translate(${RIM} ${RIM})">${fat()}</g>`,
  };
}
