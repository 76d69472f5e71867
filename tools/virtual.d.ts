declare module 'virtual:icons' {
  /** SVG path data by the name of the drawing, on a field of 512 by 512, or the number of the pack that brings it. */
  const outlines: Record<string, string | number>;
  export default outlines;
  export const packs: (() => Promise<unknown>)[];
}

declare module 'virtual:fonts' {
  /**
   * `later`: the file has the characters that players don't see at first. `letters`: the characters in this file; empty
   * if `later`, and in development.
   */
  const fonts: { family: string; weight: string; url: string; later: boolean; letters: string }[];
  export default fonts;
}
