import { chapterMap } from '#battle/map/chaptermap';

/** Open ground, without end. */
export default chapterMap(5, 'barrow', { mapRow: 0, mapCol: 0 });
