import { DIAMOND } from '#data/goods';
import type { Cost } from '#data/tools/costs';

/** What a draw or ten of a summon pool are paid with: its tickets, or else diamonds if the pool takes them. */
export function drawPrices(pool: string, isTen: boolean, control: (name: string) => number): Cost[] {
  const count = isTen ? 'ten' : 'one';
  const tickets = control(`draw_${pool}_${count}_expend`) || control(`draw_${pool}_${count}_cost`) || (isTen ? 10 : 1);
  const diamonds = control(`draw_${pool}_${isTen ? 'ten_' : ''}diamond_expend`);
  const itemId = control(`draw_${pool}_item_id`);
  return [{ itemId, need: tickets }, ...(diamonds ? [{ itemId: DIAMOND, need: diamonds, insteadOf: itemId }] : [])];
}
