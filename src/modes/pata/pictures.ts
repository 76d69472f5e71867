import { roof, round } from '#art/lands/pens';
import { box, colours, type Drawing, drift, fall, glow, ink, path } from '#art/paint';
import { ownPictures } from '#art/picture';

const WIDTH = 340;
/** From one floor to the next, in the drawing. */
export const STOREY = 162;
/** Height of the roof above a floor. */
const EAVE = 34;

type Colours = readonly [tile: string, lit: string, wall: string, post: string];

/** An open room between two posts, under its own roof. */
const storey = ([tile, lit, wall, post]: Colours): Drawing => ({
  width: WIDTH,
  height: STOREY + 20,
  draw: () => {
    const foot = STOREY + 12;
    const line = `stroke="${colours.ink}" stroke-width="4"`;
    return (
      `<defs>${fall('wall', wall, '#101c28')}${drift('post', post, '#ffffff22', post)}` +
      `${glow('lamp', 0.5, 0.3, 0.7, ['#ffd98a', 0, 0.55], ['#f0a04a', 1, 0])}</defs>` +
      box(44, EAVE, WIDTH - 88, STOREY - EAVE, 0, `fill="url(#wall)" ${line}`) +
      box(48, EAVE, WIDTH - 96, STOREY - EAVE, 0, 'fill="url(#lamp)"') +
      [36, WIDTH - 54].map((x) => box(x, EAVE, 18, STOREY - EAVE, 3, `fill="${post}" ${line}`)).join('') +
      box(20, STOREY - 4, WIDTH - 40, 16, 4, `fill="#d99a3e" ${line}`) +
      path(`M28 ${round(foot - 10)}H${WIDTH - 28}`, 'stroke="#ffe9ad" stroke-width="3" stroke-opacity=".7"') +
      roof(WIDTH / 2, EAVE + 6, WIDTH - 74, 34, tile, lit)
    );
  },
});

/** The top of a tower. */
const crown = ([tile, lit]: Colours): Drawing => ({
  width: WIDTH,
  height: 130,
  draw: () =>
    roof(WIDTH / 2, 116, WIDTH - 84, 66, tile, lit) +
    path(`M${WIDTH / 2 - 9} 50L${WIDTH / 2} 8L${WIDTH / 2 + 9} 50Z`, `fill="#ffe29a" ${ink(4)}`),
});

const jade: Colours = ['#1f5f68', '#7fc9b8', '#1d4a52', '#2f8f80'];
const red: Colours = ['#4a2038', '#c07a8a', '#4a2030', '#a8402f'];

export const pictures = ownPictures('pata', {
  ours: storey(jade),
  theirs: storey(red),
  oursTop: crown(jade),
  theirsTop: crown(red),
});
