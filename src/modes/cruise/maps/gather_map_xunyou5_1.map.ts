import { journeyMap } from '#battle/map/chaptermap';

export default journeyMap(5, 'barrow');
