import { mapOn } from '#battle/map/mapdata';

const [ROWS, COLUMNS, TILE] = [6, 8, 512];
/** The ground that can be walked on, from the middle: a yard as large as the smallest screen, down to the line. */
const YARD = { top: 640, bottom: 430, side: 350 };
const [HIGH, WIDE] = [(ROWS * TILE) / 2, (COLUMNS * TILE) / 2];

/** The yard before the treasury. */
export default () =>
  mapOn('palace', {
    ...{ mapRow: ROWS, mapCol: COLUMNS },
    boundOffset1: {
      ...{ top: HIGH - YARD.top, bottom: HIGH - YARD.bottom },
      ...{ left: WIDE - YARD.side, right: WIDE - YARD.side },
    },
    mapSF: Array.from({ length: 9 }, () => Array.from({ length: 4 }, (_, i) => `ground/palace/5-${i}`)),
    camera: { x: 0, y: 0, height: 2 * YARD.top },
  });
