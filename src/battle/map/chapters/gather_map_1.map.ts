import { chapterMap } from '#battle/map/chaptermap';

/** A village among its ponds. */
export default chapterMap(1, 'village', { mapRow: 6, mapCol: 6 });
