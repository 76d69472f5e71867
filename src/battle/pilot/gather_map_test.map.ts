import { foes } from '#assets/res/config/balance/foes';
import village from '#battle/map/chapters/gather_map_1.map';
import { type MapData, wave } from '#battle/map/mapdata';

/** Open ground where every kind of foe turns up again and again: for trying skills. */
export default (): MapData => {
  const map = village(1);
  const { node_pos } = map.monsterArray[1];
  const monsterArray = foes.map((_, i) =>
    wave({ id: 100 * (i + 1) + 1, time_s: 500 * i, time_e: 3_600_000, time_interval: 14_000, count: 2, node_pos }),
  );
  return Object.assign(map, { mapRow: 0, mapCol: 0, mapItemDataList: [], monsterArray });
};
