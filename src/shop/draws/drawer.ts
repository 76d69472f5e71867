import type { Cost } from '#data/tools/costs';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { showAtRest } from '#ui/views/showatrest';

/** Something to draw from, once or ten times. */
export interface Drawer {
  /** Price of the next draw; empty if it is free. */
  price(isTen: boolean): readonly Cost[];
  /** Sends the request; returns whether it was sent. */
  drawAgain(isTen: boolean): boolean;
  /** Asked before the price is checked; if it returns false, it has told the player why. */
  allowed?(isTen: boolean): boolean;
}

/** Shows the results of a draw as cards: a single large one, or up to ten. */
export function showDraws(drops: readonly Drop[], drawer: Drawer): void {
  const path = drops.length > 1 ? 'prefab/summon/s_drawten' : 'prefab/summon/s_petshow';
  showAtRest(() => tipsmanager.instance.showTip(path, { drops, drawer }));
}
