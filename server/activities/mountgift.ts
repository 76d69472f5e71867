import { heroGift } from '#server/activitykinds/herogifts';

export default heroGift(12001, 22, 2361, '赤霄灵驹');
