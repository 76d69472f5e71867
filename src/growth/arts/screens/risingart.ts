import { clientdb } from '#data/tables/clientdb';
import { costs } from '#data/tools/costs';
import type { arttier } from '#growth/arts/arttier';
import { systemmanager } from '#ui/systems/systemmanager';

/** Tiers whose arts the player raises level by level. */
export type risingtier = arttier<'wuxueEffect1'> | arttier<'wuxueEffect2'> | arttier<'wuxueSkill1'>;

/** Null on the highest level. */
export const nextOf = (tier: risingtier, id: number) => tier.getConfigData(id, (tier.getLevel(id) ?? 0) + 1);

export const priceOf = (row: ReturnType<typeof nextOf>) => costs(row, 'ItemId', 'ItemNum', 1);

/** The player level that the row needs, at least the one that opens the tier. */
export const levelFor = ({ gate }: risingtier, row: ReturnType<typeof nextOf>) =>
  Math.max(row?.conditionRoleLv ?? 0, systemmanager.instance.getSystemOpenByLevel(gate));

export const isReached = (tier: risingtier, row: ReturnType<typeof nextOf>) =>
  levelFor(tier, row) <= systemmanager.instance.playerLevel;

/** Order in the list: can rise now, items missing, player level too low, not learned, at the highest level. */
export function rankOf(tier: risingtier, id: number): number {
  if (!tier.isLearned(id)) return 4;
  const next = nextOf(tier, id);
  if (!next) return 5;
  if (!isReached(tier, next)) return 3;
  return clientdb.instance.lackOf(priceOf(next)) ? 2 : 1;
}
