import { box, colours, type Drawing, drift, fall, ink, path } from '#art/paint';
import { ownPictures } from '#art/picture';

/** Where it stands, how high and wide it is, and how far it leans. */
type Shard = readonly [x: number, height: number, width: number, lean: number];

/** Larger and larger piles; the crystals at the back come first. */
const PILES: readonly (readonly Shard[])[] = [
  [
    [50, 44, 24, -16],
    [70, 78, 32, 5],
  ],
  [
    [64, 92, 34, 0],
    [40, 62, 28, -17],
    [88, 66, 28, 17],
  ],
  [
    [52, 92, 32, -8],
    [78, 98, 32, 8],
    [32, 62, 26, -24],
    [98, 66, 26, 24],
    [65, 58, 30, 0],
  ],
];
const FOOT = 114;

function shard([x, height, width, lean]: Shard): string {
  const [top, half] = [FOOT - height, width / 2];
  const shoulder = top + width * 0.62;
  const outline = `M${x - half * 0.7} ${FOOT}L${x - half} ${shoulder}L${x - 2} ${top}L${x + half} ${shoulder + 5}L${x + half * 0.7} ${FOOT}Z`;
  return (
    `<g transform="rotate(${lean} ${x} ${FOOT})" stroke-linejoin="round">` +
    path(outline, `fill="url(#body)" stroke="${colours.ink}" stroke-width="5"`) +
    path(
      `M${x - 2} ${top}L${x + half} ${shoulder + 5}L${x + half * 0.7} ${FOOT}H${x + 3}L${x + 4} ${shoulder + 9}Z`,
      'fill="#2f7fc4"',
    ) +
    path(
      `M${x - half * 0.62} ${shoulder + 4}L${x - 4} ${top + 9}`,
      'stroke="#fff" stroke-opacity=".85" stroke-width="3.5" stroke-linecap="round"',
    ) +
    '</g>'
  );
}

const held = ink();
const bowl =
  path('M20 84H108Q106 121 82 123H46Q22 121 20 84Z', `fill="url(#gold)" ${held}`) +
  path('M14 80H114V91H14Z', `fill="#ffe29a" ${held}`) +
  path(
    'M42 107Q64 115 86 107',
    'stroke="#fff3c8" stroke-opacity=".7" stroke-width="4" stroke-linecap="round" fill="none"',
  );
const chest =
  box(13, 80, 102, 43, 7, `fill="url(#wood)" ${held}`) +
  path('M13 80H115V92H13Z', `fill="#ffe29a" ${held}`) +
  path('M30 92V122M98 92V122', 'stroke="#f0b04a" stroke-width="9"') +
  box(53, 84, 22, 23, 5, `fill="url(#gold)" ${held}`);

const crystals = (pile: number, holder = ''): Drawing => ({
  width: 128,
  height: 128,
  draw: () => {
    const defs = `${drift('body', '#c9f1ff', '#6cc6f7', '#3f97db')}${fall('gold', '#f6c45c', '#b9722a')}${fall('wood', '#a8643a', '#6e3a22')}`;
    const shards = PILES[pile].map(shard).join('');
    return (
      `<defs>${defs}</defs>` + (holder ? `<g transform="translate(10 -6) scale(.84)">${shards}</g>${holder}` : shards)
    );
  },
});

/** Tables name these pictures by their paths. */
export const pictures = ownPictures('crystals', {
  1: crystals(0),
  2: crystals(1),
  3: crystals(2),
  4: crystals(1, bowl),
  5: crystals(2, bowl),
  6: crystals(2, chest),
});
