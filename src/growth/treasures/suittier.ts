import type { Row } from '#data/tables/tables';
import { type AttributesByID, effectsOf } from '#heroes/power/attributes';

const TIERS = [3, 2, 1] as const;
type Tier = (typeof TIERS)[number];

export const membersOf = (suit: Row<'treasuresuit'>): number[] =>
  ([1, 2, 3, 4] as const).map((n) => suit[`needTreasureId${n}`]).filter((id) => id > 0);

/** The highest tier that a suit of this star has reached, 0 without one. */
export const tierAt = (suit: Row<'treasuresuit'>, star: number): Tier | 0 =>
  TIERS.find((tier) => suit[`suitEffectNeedStar${tier}`] <= star) ?? 0;

export const tierEffects = (suit: Row<'treasuresuit'>, tier: Tier): AttributesByID =>
  effectsOf(suit, `suitEffect${tier}`, `effectValue${tier}`);
