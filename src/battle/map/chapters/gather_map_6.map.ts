import { chapterMap } from '#battle/map/chaptermap';

/** An island in the clouds. */
export default chapterMap(6, 'isles', { mapRow: 6, mapCol: 6 });
