import { journeyMap } from '#battle/map/chaptermap';

export default journeyMap(7, 'abyss');
