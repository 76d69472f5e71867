// What blessings do, for the client and the servers alike.
import type { Rows } from '#data/tables/rows';
import { type AttributesByID, sumByID } from '#heroes/power/attributes';
import { part } from '#modes/formation/fight/fighters';

type Blessing = Rows['expeditionbuff'];

/** The `effectObj` of blessings that weaken the foes. */
const THEIRS = 2;
const [LIFE, MORE_LIFE] = [1, 101];

const sumOf = (blessings: readonly Blessing[]) =>
  sumByID(...blessings.map(({ effectType, effectValue }) => ({ [effectType]: effectValue })));

/** The attributes that foes get from the blessings. */
export const weakening = (blessings: readonly Blessing[]): AttributesByID =>
  sumOf(blessings.filter(({ effectObj }) => effectObj === THEIRS));

/** The hero's attributes with the blessings. */
export function blessed(usual: AttributesByID, blessings: readonly Blessing[]): AttributesByID {
  const gifts = sumOf(blessings.filter(({ effectObj }) => effectObj !== THEIRS));
  const { [MORE_LIFE]: share = 0, ...others } = gifts;
  return { ...sumByID(usual, others), [LIFE]: part(usual[LIFE], 10_000 + share) };
}
