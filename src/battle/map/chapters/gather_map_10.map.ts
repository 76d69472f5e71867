import { chapterMap } from '#battle/map/chaptermap';

/** The terraces of heaven, without end. */
export default chapterMap(10, 'palace', { mapRow: 0, mapCol: 0 });
