import { DIAMOND } from '#data/goods';
import { setting } from '#server/base/tables';
import { Tries } from '#server/base/tries';

export const cruisePoints = new Tries(
  { of: (role) => role.record, change: (role, changes) => role.set(changes) },
  {
    left: 'cp',
    bought: 'buyCpCounter',
    limit: () => setting('cruise_buy_time'),
    price: () => [DIAMOND, setting('cruise_item_num')],
  },
);
