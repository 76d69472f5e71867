import { chapterMap } from '#battle/map/chaptermap';

/** The bank of a dark river. */
export default chapterMap(9, 'ferry', { mapRow: 5, mapCol: 0 });
