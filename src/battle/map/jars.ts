import { MapItemCreateType, type MapItemData, mapItem } from '#battle/map/mapdata';

const jar = (node_prefab: string, item: number, moveDis: number, count: number) =>
  mapItem({
    node_prefab,
    createType: MapItemCreateType.移动距离,
    moveDis,
    count,
    createDis: 560,
    recoveryCfg: { dis: 1600, time: 4000 },
    dropCfg: [{ id: item, count }],
  });

export const foodJar = jar('food', 1101, 7000, 3);

/** Jars reward walking: one collects all experience on the map, the other heals. The first chapter has more of them. */
export const jars = (chapter: number): MapItemData[] => [
  chapter === 1 ? jar('gourd', 1201, 5000, 5) : jar('gourd', 1201, 9000, 3),
  foodJar,
];
