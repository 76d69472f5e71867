import { heroGift } from '#server/activitykinds/herogifts';

export default heroGift(12003, 134, 2363, '赤霄真气');
