import { chapterMap } from '#battle/map/chaptermap';

/** A gorge: foes come from both ends. */
export default chapterMap(4, 'ember', { mapRow: 5, mapCol: 0 });
