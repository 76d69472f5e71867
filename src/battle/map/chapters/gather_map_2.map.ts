import { chapterMap } from '#battle/map/chaptermap';

/** A wood at dusk. */
export default chapterMap(2, 'autumn', { mapRow: 7, mapCol: 7 });
