import { colours, type Drawing, dice, disc, drift, glow, path } from './paint';
import { addPictures } from './picture';

/** Seen from above: a place on a ring, its angle counted from the right against the clock. */
const on = (x: number, y: number, radius: number, degrees: number): string => {
  const angle = (degrees * Math.PI) / 180;
  return `${(x + Math.cos(angle) * radius).toFixed(1)} ${(y - Math.sin(angle) * radius).toFixed(1)}`;
};

/** The ring of active instruments around the choice that they feed, and the arc of passive ones below. */
const rings: Drawing = {
  width: 720,
  height: 640,
  draw: () => {
    const [x, y] = [360, 220];
    const ticks = Array.from({ length: 72 }, (_, i) => {
      const [half, shown] = i % 6 ? [6, 0.16] : [10, 0.32];
      const line = `M${on(x, y, 160 + half, i * 5)}L${on(x, y, 160 - half, i * 5)}`;
      return path(line, `stroke="#ffe29a" stroke-opacity="${shown}" stroke-width="2"`);
    });
    const arc = `M${on(x, y, 290, 187)}A290 290 0 0 0 ${on(x, y, 290, 353)}`;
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

/** A beam that joins a placed instrument with the choice. */
const beam: Drawing = {
  width: 60,
  height: 30,
  draw: () =>
    `<defs>${drift('beam', ['#7fe3cb', 0, 0.5], ['#d9fff4', 0.6], ['#fffbe8', 1])}</defs>` +
    path('M2 15H58', 'stroke="#7fe3cb" stroke-opacity=".28" stroke-width="24"') +
    path('M0 8H60V22H0Z', `fill="${colours.ink}" fill-opacity=".55"`) +
    path('M0 10.5H60V19.5H0Z', 'fill="url(#beam)"'),
};

/** Rays in all colours, behind what is most precious. */
const prism: Drawing = {
  width: 280,
  height: 280,
  draw: () => {
    const tints = ['#ff9fc0', '#ffc27a', '#ffe98a', '#9df0b8', '#8fd9ff', '#c39bf2'];
    const rays = Array.from({ length: 18 }, (_, i) =>
      path(`M140 140L${on(140, 140, 140, i * 20 - 5)}L${on(140, 140, 140, i * 20 + 5)}Z`, `fill="url(#p${i % 6})"`),
    );
    const light = tints.map(
      (tint, i) =>
        `<radialGradient id="p${i}" gradientUnits="userSpaceOnUse" cx="140" cy="140" r="140"><stop stop-color="#fff"/><stop offset=".5" stop-color="${tint}" stop-opacity=".85"/><stop offset="1" stop-color="${tint}" stop-opacity="0"/></radialGradient>`,
    );
    return `<defs>${light.join('')}</defs>${rays.join('')}`;
  },
};

/** Light in all colours that rises from an opened chest; it stands 280 above the lower edge. */
const fountain: Drawing = {
  width: 720,
  height: 1160,
  draw: () => {
    const roll = dice(41);
    const tints = ['#ffe29a', '#ffb27a', '#ff9fc0', '#c39bf2', '#9bdcff', '#7fe3cb', '#ffe29a'];
    const beams = Array.from({ length: 19 }, (_, i) => {
      const lean = 90 + 64 - (128 * i) / 18 + (roll() - 0.5) * 5;
      const wide = 1.6 + roll() * 3.4;
      const shape = `M354 880L${on(360, 880, 1000, lean + wide)}L${on(360, 880, 1000, lean - wide)}L366 880Z`;
      return path(shape, `fill="url(#b${i % tints.length})" fill-opacity="${(0.35 + roll() * 0.4).toFixed(2)}"`);
    });
    const light = tints.map(
      (tint, i) =>
        `<radialGradient id="b${i}" gradientUnits="userSpaceOnUse" cx="360" cy="880" r="860"><stop stop-color="#fffbe8"/><stop offset=".25" stop-color="${tint}" stop-opacity=".75"/><stop offset="1" stop-color="${tint}" stop-opacity="0"/></radialGradient>`,
    );
    const core = glow('core', 0.5, 0.5, 0.5, ['#fffbe8', 0, 1], ['#ffe29a', 0.35, 0.55], ['#ffe29a', 1, 0]);
    return `<defs>${light.join('')}${core}</defs>${beams.join('')}${disc(360, 880, 270, 'fill="url(#core)"')}`;
  },
};

/** What only the screens of the magic instruments show; it comes with them. */
const pictures: Record<string, Drawing | undefined> = {
  'plan/rings': rings,
  'plan/active': beam,
  'plan/passive': chevrons('#cfaeff', 3),
  'effect/prism': prism,
  'effect/fountain': fountain,
};

addPictures((path) => pictures[path]);
