import type { EnemyBody } from '#battle/enemy/enemybody';
import { bosses } from '../../../config/balance/bosses';
import { foes } from '../../../config/balance/foes';

const body = (folder: string) => (one: { code: string; radius: number }) =>
  [one.code, { model: `${folder}/${one.code}`, radius: one.radius }] as const;

/** The bodies of all monsters, by code. */
export default Object.fromEntries([...foes.map(body('enemy')), ...bosses.map(body('boss'))]) as Record<
  string,
  EnemyBody
>;
