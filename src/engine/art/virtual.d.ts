declare module 'virtual:icons' {
  /** SVG path data by the name of the drawing, on a field of 512 by 512. */
  const outlines: Record<string, string>;
  export default outlines;
}

declare module 'virtual:fonts' {
  /** Those that come later hold the characters that nothing before the login needs. */
  const fonts: { family: string; weight: string; url: string; later: boolean }[];
  export default fonts;
}
