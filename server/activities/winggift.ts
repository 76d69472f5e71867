import { heroGift } from '#server/activitykinds/herogifts';

export default heroGift(12002, 78, 2362, '赤霄羽翼');
