import { chapterMap } from '#battle/map/chaptermap';

/** A causeway through the storm. */
export default chapterMap(8, 'storm', { mapRow: 0, mapCol: 4 });
