import { chapterMap } from '#battle/map/chaptermap';

/** An old road through the ice: no way out to the sides. */
export default chapterMap(3, 'frost', { mapRow: 0, mapCol: 4 });
