import { journeyMap } from '#battle/map/chaptermap';

export default journeyMap(1, 'village');
