import { journeyMap } from '#battle/map/chaptermap';

export default journeyMap(10, 'palace');
