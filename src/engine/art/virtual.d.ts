declare module 'virtual:icons' {
  /** SVG path data by the name of the drawing, on a field of 512 by 512. */
  const outlines: Record<string, string>;
  export default outlines;
}

declare module 'virtual:fonts' {
  const fonts: { family: string; weight: string; url: string }[];
  export default fonts;
}
