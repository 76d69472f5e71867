import { MapData } from '#battle/map/mapdata';

/** A burnt plain before his mountain. */
export default (): MapData =>
  Object.assign(new MapData(), {
    ...{ mapRow: 4, mapCol: 4, boundOffset1: { top: 310, bottom: 200, left: 200, right: 200 } },
    mapSF: Array.from({ length: 9 }, (_, i) =>
      Array.from({ length: i === 4 ? 4 : 1 }, (_, k) => `ground/ember/${i + 1}-${k}`),
    ),
    land: 'ember',
    horizon: 'land/4/near',
  });
