import { chapterMap } from '#battle/map/chaptermap';

/** A frozen abyss. */
export default chapterMap(7, 'abyss', { mapRow: 7, mapCol: 7 });
