import { journeyMap } from '#battle/map/chaptermap';

export default journeyMap(9, 'ferry');
