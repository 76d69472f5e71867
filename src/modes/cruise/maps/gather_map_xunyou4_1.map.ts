import { journeyMap } from '#battle/map/chaptermap';

export default journeyMap(4, 'ember');
