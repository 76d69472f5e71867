import { colours, type Drawing, disc, drift, glow, onRing, path } from '#art/paint';
import { ownPictures } from '#art/picture';

/** Lines behind the plan: a ring for active instruments, and an arc below it for passive ones. */
const rings: Drawing = {
  width: 720,
  height: 640,
  draw: () => {
    const [x, y] = [360, 220];
    const ticks = Array.from({ length: 72 }, (_, i) => {
      const [half, shown] = i % 6 ? [6, 0.16] : [10, 0.32];
      const line = `M${onRing(x, y, 160 + half, i * 5)}L${onRing(x, y, 160 - half, i * 5)}`;
      return path(line, `stroke="#ffe29a" stroke-opacity="${shown}" stroke-width="2"`);
    });
    const arc = `M${onRing(x, y, 290, 187)}A290 290 0 0 0 ${onRing(x, y, 290, 353)}`;
    const thin = 'fill="none" stroke="#ffe29a" stroke-opacity=".35" stroke-width="1.5"';
    const groove = 'fill="none" stroke="#0d1a26" stroke-opacity=".35" stroke-linecap="round"';
    return (
      `<defs>${glow('pool', 0.5, 0.5, 0.5, ['#ffe9b0', 0, 0.42], ['#7fe3cb', 0.45, 0.2], ['#7fe3cb', 1, 0])}</defs>` +
      disc(x, y, 200, 'fill="url(#pool)"') +
      disc(x, y, 160, `${groove} stroke-width="30"`) +
      disc(x, y, 175, thin) +
      disc(x, y, 145, thin) +
      ticks.join('') +
      path(arc, `${groove} stroke-width="26"`) +
      path(arc, 'fill="none" stroke="#c9b2ff" stroke-opacity=".5" stroke-width="2" stroke-dasharray="2 9"') +
      disc(x, y, 82, 'fill="#0f2232" fill-opacity=".82" stroke="#ffe29a" stroke-opacity=".75" stroke-width="2.5"') +
      disc(x, y, 76, 'fill="none" stroke="#ffe29a" stroke-opacity=".3" stroke-width="1.5"')
    );
  },
};

/** Chevrons of light that run to the right. */
const chevrons = (tint: string, count: number): Drawing => ({
  width: count * 18 + 8,
  height: 32,
  draw: () =>
    Array.from({ length: count }, (_, i) => {
      const x = 5 + i * 18;
      const shown = 0.3 + (0.7 * (i + 1)) / count;
      const line = (colour: string, opacity: number, width: number) =>
        path(
          `M${x} 6L${x + 10} 16L${x} 26`,
          `fill="none" stroke="${colour}" stroke-opacity="${opacity.toFixed(2)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`,
        );
      return line(tint, shown * 0.35, 11) + line(i === count - 1 ? '#fffbe8' : tint, shown, 4.5);
    }).join(''),
});

/** A beam of light between an instrument in the plan and the middle. */
const beam: Drawing = {
  width: 60,
  height: 30,
  draw: () =>
    `<defs>${drift('beam', ['#7fe3cb', 0, 0.5], ['#d9fff4', 0.6], ['#fffbe8', 1])}</defs>` +
    path('M2 15H58', 'stroke="#7fe3cb" stroke-opacity=".28" stroke-width="24"') +
    path('M0 8H60V22H0Z', `fill="${colours.ink}" fill-opacity=".55"`) +
    path('M0 10.5H60V19.5H0Z', 'fill="url(#beam)"'),
};

export const pictures = ownPictures('plan', { rings, active: beam, passive: chevrons('#cfaeff', 3) });
