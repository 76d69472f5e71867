import { cardPage } from '#activity/funds/monthlycard.prefab';

export default () => cardPage('supercard', 2);
