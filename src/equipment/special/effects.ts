import type { Rows } from '#data/tables/rows';
import type { AttributesByID } from '#heroes/power/attributes';

/** Attributes, and the rates by which stars raise them. */
export const RATES: Readonly<Record<number, number>> = { 1: 101, 2: 201, 3: 301, 1008: 1009 };

const numbers = Array.from({ length: 10 }, (_, i) => i + 1);

/** What a level gives in a stage. */
export function levelEffects(stage: Rows['specialequipquality'], level: number): AttributesByID {
  const row = stage as unknown as Record<string, number>;
  const effects = numbers.map((n) => [row[`effectType${n}`], row[`value${n}`] + row[`grow${n}`] * level]);
  return level > 0 ? Object.fromEntries(effects.filter(([type]) => type)) : {};
}
