import { foes } from '#assets/res/config/balance/foes';
import village from '#battle/map/chapters/gather_map_1.map';
import { type MapData, wave } from '#battle/map/mapdata';

/** Foes that come from all sides, px from the middle of the screen. */
const around = (radius: number) =>
  Array.from({ length: 12 }, (_, i) => {
    const angle = (i * 5 * Math.PI) / 6;
    return { x: Math.round(radius * Math.cos(angle)), y: Math.round(radius * Math.sin(angle)) };
  });

/** A battle that shows one skill: open ground, and many foes from the start. */
export default (): MapData => {
  const monsterArray = foes.slice(0, 3).flatMap((_, i) => {
    const id = 100 * (i + 1) + 1;
    const time_e = 60_000;
    return [
      wave({ id, time_s: 0, time_e, count: 8, node_pos: around(260 + 60 * i) }),
      wave({ id, time_s: 2000, time_e, time_interval: 2500, count: 8, node_pos: around(520) }),
    ];
  });
  return Object.assign(village(1), { mapRow: 0, mapCol: 0, mapItemDataList: [], monsterArray });
};
