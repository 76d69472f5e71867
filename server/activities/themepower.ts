import { themeRank } from '#server/activitykinds/themes';

export default themeRank(30101, 15, 101, '战力');
