import { journeyMap } from '#battle/map/chaptermap';

export default journeyMap(3, 'frost');
