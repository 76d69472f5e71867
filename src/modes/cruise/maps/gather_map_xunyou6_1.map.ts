import { journeyMap } from '#battle/map/chaptermap';

export default journeyMap(6, 'isles');
