import { stamp } from '#art/icon';
import { box, colours, type Drawing, disc, drift, fall, glow, ink, path } from '#art/paint';
import { ownPictures } from '#art/picture';

const line = (colour: string, width: number, opacity = 1) =>
  `fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"`;

/** The room between the pillars of a floor. */
const ROOM = { x: 38, y: 100, width: 564, height: 296 };
const FLOOR = { width: 640, height: 436 };
const HALF = ROOM.width / 2;

const mirrored = (drawing: string) => drawing + `<g transform="translate(${FLOOR.width} 0) scale(-1 1)">${drawing}</g>`;

function floor(): string {
  const { x, y, width, height } = ROOM;
  const foot = y + height;
  const tiles = Array.from({ length: 23 }, (_, i) => {
    const slant = (i - 11) / 11;
    return `M${320 + slant * 236} 12Q${320 + slant * 262} 46 ${320 + slant * 290} ${74 - 10 * slant ** 4}`;
  }).join('');
  const eaves = 'M84 8H556Q574 44 636 54Q626 78 586 82H54Q14 78 4 54Q66 44 84 8Z';
  return (
    `<defs>${fall('roof', '#4f9a98', '#2b6470', '#1b4454')}${drift('post', '#8c2f24', '#d9583c', '#7d271d')}` +
    `${fall('gold', '#ffe9ad', '#d99a3e')}${glow('lamp', 0.5, 0.4, 0.62, ['#ffd98a', 0, 0.5], ['#f0a04a', 0.5, 0.2], ['#f0a04a', 1, 0])}` +
    `${fall('wall', '#1d3c50', '#18303f', '#122634')}</defs>` +
    // The wall with its lamplight, and a floor of planks.
    box(x - 6, y - 16, width + 12, height + 18, 0, 'fill="url(#wall)"') +
    path(`M${x} ${foot - 44}H${x + width}V${foot}H${x}Z`, 'fill="#2c2a30"') +
    path(
      Array.from(
        { length: 9 },
        (_, i) => `M${x + (i + 0.5) * 63 + (4 - i) * 8} ${foot - 44}L${x + (i + 0.5) * 63} ${foot}`,
      ).join(''),
      line('#14202c', 2, 0.6),
    ) +
    box(x, y - 16, width, height + 16, 0, 'fill="url(#lamp)"') +
    // The base, which stands on the roof of the floor below.
    box(104, foot + 14, 432, 24, 0, `fill="#5e2018" stroke="${colours.ink}" stroke-width="5"`) +
    // Pillars and beams.
    mirrored(
      box(16, 74, 24, 330, 3, `fill="url(#post)" stroke="${colours.ink}" stroke-width="4"`) +
        box(14, 106, 28, 12, 2, `fill="url(#gold)" stroke="${colours.ink}" stroke-width="3"`) +
        path(`M40 118V136Q58 134 64 118Z`, `fill="url(#gold)" stroke="${colours.ink}" stroke-width="3"`),
    ) +
    box(30, 80, 580, 20, 2, `fill="#8c2f24" stroke="${colours.ink}" stroke-width="4"`) +
    path('M40 90H600', line('#f0b04a', 3, 0.7)) +
    box(4, foot, 632, 20, 5, `fill="url(#gold)" stroke="${colours.ink}" stroke-width="5"`) +
    path(`M12 ${foot + 6}H628`, line('#fff6d8', 2, 0.6)) +
    // The roof, its corners turned up.
    path(eaves, `fill="url(#roof)" ${ink(6)}`) +
    path(tiles, line('#123744', 4, 0.55)) +
    path('M10 57Q40 74 60 75H580Q600 74 630 57', line('url(#gold)', 5)) +
    box(78, 2, 484, 13, 5, `fill="url(#gold)" stroke="${colours.ink}" stroke-width="5"`) +
    // The plate for the name.
    box(178, 24, 284, 56, 10, `fill="url(#gold)" stroke="${colours.ink}" stroke-width="5"`) +
    box(185, 31, 270, 42, 6, 'fill="#12283a"')
  );
}

/** The left half of a door; the right one mirrors it. */
function door(): string {
  const { height } = ROOM;
  const panes =
    Array.from({ length: 5 }, (_, i) => `M${52 + i * 44} 28V150`).join('') + 'M30 59H252M30 89H252M30 119H252';
  const studs = [0, 1, 2, 3, 4].flatMap((column) =>
    [0, 1].map((row) =>
      disc(53 + column * 44, 206 + row * 44, 9, `fill="url(#gold)" stroke="${colours.ink}" stroke-width="3"`),
    ),
  );
  return (
    `<defs>${drift('wood', '#7d271d', '#b83e2b', '#a2331f')}${fall('gold', '#ffe9ad', '#c9822c')}${glow('paper', 0.7, 0.5, 0.8, '#ffe7ae', '#e39a4c')}</defs>` +
    box(2, 2, HALF - 4, height - 4, 0, `fill="url(#wood)" stroke="${colours.ink}" stroke-width="5"`) +
    box(14, 14, HALF - 28, height - 28, 4, line('#f0b04a', 3, 0.75)) +
    box(28, 28, HALF - 56, 124, 4, `fill="url(#paper)" stroke="${colours.ink}" stroke-width="4"`) +
    path(panes, line('#7d271d', 6)) +
    box(28, 172, HALF - 56, 98, 4, `fill="#7d271d" fill-opacity=".6" stroke="${colours.ink}" stroke-width="3"`) +
    studs.join('')
  );
}

const card = (fill: string, inside: string): Drawing => ({
  width: 92,
  height: 114,
  draw: () =>
    `<defs>${fall('rim', '#ffe9ad', '#c98f3a')}${fall('fill', ...fill.split(' '))}</defs>` +
    box(3, 6, 86, 106, 11, `fill="${colours.ink}" fill-opacity=".55"`) +
    box(3, 3, 86, 106, 11, `fill="url(#rim)" stroke="${colours.ink}" stroke-width="3"`) +
    box(8, 8, 76, 96, 7, 'fill="url(#fill)"') +
    inside,
});

/** A tower whose floors hold cards. */
export const pictures = ownPictures('blessing', {
  floor: { ...FLOOR, draw: floor },
  door: { width: HALF, height: ROOM.height, draw: door },
  back: card(
    '#c8452f #8c2a1f',
    box(12, 12, 68, 88, 5, line('#ffe29a', 1.5, 0.6)) +
      disc(46, 56, 27, 'fill="#6d1f17" fill-opacity=".55"') +
      disc(46, 56, 27, line('#ffe29a', 2, 0.8)) +
      stamp('icon/lotus', 26, 36, 40, 'fill="#ffe29a"') +
      path('M46 17L50 22L46 27L42 22ZM46 85L50 90L46 95L42 90Z', 'fill="#ffe29a"'),
  ),
  face: card('#2c5c70 #17324a', ''),
});
