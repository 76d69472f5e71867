import type { Cost } from '#data/tools/costs';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { showAtRest } from '#ui/views/showatrest';

/** Something to draw from, once or ten times. */
export interface Drawer {
  /** What the next draw costs; nothing: it is free. */
  price(isTen: boolean): readonly Cost[];
  /** Asks for it; says whether the request went out. */
  drawAgain(isTen: boolean): boolean;
  /** Looked at before the price: says no with words of its own. */
  allowed?(isTen: boolean): boolean;
}

/** What a draw gave, on cards: one in full, or up to ten. */
export function showDraws(drops: readonly Drop[], drawer: Drawer): void {
  const path = drops.length > 1 ? 'prefab/summon/s_drawten' : 'prefab/summon/s_petshow';
  showAtRest(() => tipsmanager.instance.showTip(path, { drops, drawer }));
}
