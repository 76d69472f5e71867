import { DIAMOND } from '#data/goods';
import type { Setting } from '#data/tables/rows';
import type { Cost } from '#data/tools/costs';

/** What a draw or ten of a summon pool are paid with: its tickets, or else diamonds if the pool takes them. */
export function drawPrices(pool: string, isTen: boolean, control: (name: Setting) => number): Cost[] {
  const own = (name: string) => control(`draw_${pool}_${name}` as Setting);
  const count = isTen ? 'ten' : 'one';
  const tickets = own(`${count}_expend`) || own(`${count}_cost`) || (isTen ? 10 : 1);
  const diamonds = own(isTen ? 'ten_diamond_expend' : 'diamond_expend');
  const itemId = own('item_id');
  return [{ itemId, need: tickets }, ...(diamonds ? [{ itemId: DIAMOND, need: diamonds, insteadOf: itemId }] : [])];
}
