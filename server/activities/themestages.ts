import { themeRank } from '#server/activitykinds/themes';

export default themeRank(30102, 29, 102, '关卡');
