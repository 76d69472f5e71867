import { type AttributeMap, effectsOf } from '#heroes/power/attributes';
import type { AttributeChange } from '#ui/attributes/eftchangecell';

/** What a row's effects will add to the sum so far; `made`: what they have added to it. */
export function changesBy(row: object | null | undefined, sum: AttributeMap, made = false): AttributeChange[] {
  return Object.entries(effectsOf(row)).map(([id, value]) => {
    const now = sum[`ATTR_${id}`];
    return { type: Number(id), cur: made ? now - value : now, next: made ? now : now + value };
  });
}
