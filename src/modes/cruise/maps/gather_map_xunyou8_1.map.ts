import { journeyMap } from '#battle/map/chaptermap';

export default journeyMap(8, 'storm');
