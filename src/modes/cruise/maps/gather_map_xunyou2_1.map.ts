import { journeyMap } from '#battle/map/chaptermap';

export default journeyMap(2, 'autumn');
