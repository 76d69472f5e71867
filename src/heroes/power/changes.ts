import { type AttributeMap, effectsOf } from '#heroes/power/attributes';
import type { AttributeChange } from '#ui/attributes/eftchangecell';

/** How a row's effects change the sum. `made`: the sum includes them already. */
export function changesBy(row: object | null | undefined, sum: AttributeMap, made = false): AttributeChange[] {
  return Object.entries(effectsOf(row)).map(([id, value]) => {
    const now = sum[`ATTR_${id}`];
    return { type: Number(id), cur: made ? now - value : now, next: made ? now : now + value };
  });
}
