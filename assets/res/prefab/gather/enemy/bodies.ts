import type { EnemyBody } from '#battle/enemy/enemybody';
import { foes } from '../../../config/balance/foes';

/** The bodies of all monsters, by code. */
export default Object.fromEntries(
  foes.map(({ code, radius }): [string, EnemyBody] => [code, { model: `enemy/${code}`, radius }]),
);
