import { type Drawing, fall, ink, path } from '#art/paint';

/** A point on a circle around the shoulder, which is at 90, 160. */
const round = (radius: number, angle: number) =>
  `${(90 + Math.cos(angle) * radius).toFixed(1)} ${(160 + Math.sin(angle) * radius).toFixed(1)}`;

/** The trail of a blade: thick at the blade, thin at its beginning. */
function sickle(radius: number, from: number, to: number, thick: number): string {
  const steps = Array.from({ length: 25 }, (_, i) => i / 24);
  const outer = steps.map((t) => round(radius, from + (to - from) * t));
  const inner = steps.map((t) =>
    round(radius - thick * Math.sin(Math.PI * (1 - t) ** 1.5) ** 0.9, to + (from - to) * t),
  );
  return `M${[...outer, ...inner].join('L')}Z`;
}

function star(points: number, radius: number): string {
  const corners = Array.from({ length: 2 * points }, (_, i) => {
    const angle = (i / points) * Math.PI + 0.2;
    const far = i % 2 ? radius * 0.43 : radius * (i % 4 ? 0.76 : 1);
    return `${(60 + Math.cos(angle) * far).toFixed(1)} ${(60 + Math.sin(angle) * far).toFixed(1)}`;
  });
  return `M${corners.join('L')}Z`;
}

/** Pictures of blows by hand, `blow/<name>`. */
export const blows: Record<string, Drawing> = {
  /** The sweep of a sword, from over the head to the knee. */
  sweep: {
    width: 320,
    height: 320,
    draw: () =>
      `<defs>${fall('blade', ['#8ff0dc', 0, 0.1], ['#c9fff0', 0.45, 0.8], ['#ffffff', 1, 0.95])}</defs>` +
      path(sickle(214, -1.35, 0.72, 66), 'fill="url(#blade)" fill-opacity=".6"') +
      path(sickle(206, -1.1, 0.62, 30), 'fill="#fff"') +
      path(sickle(150, -0.9, 0.3, 10), 'fill="#eafff8" fill-opacity=".7"'),
  },
  /** Where the blow lands. */
  burst: {
    width: 120,
    height: 120,
    draw: () => path(star(8, 56), `fill="#ffb347" ${ink()}`) + path(star(8, 40), 'fill="#fff6c8"'),
  },
};
