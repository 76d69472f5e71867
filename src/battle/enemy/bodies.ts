import { bosses, worldBoss } from '#assets/res/config/balance/bosses';
import { foes } from '#assets/res/config/balance/foes';
import { goldBeasts } from '#assets/res/config/balance/goldbeasts';
import type { EnemyBody } from '#battle/enemy/enemybody';

const body = (folder: string) => (one: { code: string; radius: number }) =>
  [one.code, { model: `${folder}/${one.code}`, radius: one.radius }] as const;

/** The bodies of all monsters, by code. */
export default Object.fromEntries([
  ...foes.map(body('enemy')),
  ...[...bosses, worldBoss].map(body('boss')),
  ...goldBeasts.map((one) => body(one.folder)(one)),
]) as Record<string, EnemyBody>;
