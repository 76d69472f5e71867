import { drawresults } from '#shop/draws/drawresults';
import type { Drop } from '#ui/goods/goods';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/summon/s_drawten': s_drawten;
  }
}

/** Above the chest. */
const PLACES = [
  [-164, 388],
  [0, 388],
  [164, 388],
  [-246, 186],
  [-82, 186],
  [82, 186],
  [246, 186],
  [-164, -16],
  [0, -16],
  [164, -16],
] as const;
/** The rarer, the larger. */
const scales: Record<number, number> = { 4: 0.69, 5: 0.71, 6: 0.75, 7: 0.77, 8: 0.8 };

/** Up to ten cards. */
export class s_drawten extends drawresults {
  protected override deal(drops: readonly Drop[]): void {
    for (const [i, drop] of drops.slice(0, PLACES.length).entries()) {
      const { node, quality } = this.addCard(drop);
      const [x, y] = PLACES[i];
      node.setPosition(x, y);
      this.put(node, quality, scales[quality] ?? 0.67);
    }
  }
}
