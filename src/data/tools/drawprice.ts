import { DIAMOND } from '#data/goods';
import type { Setting } from '#data/tables/rows';
import type { Cost } from '#data/tools/costs';

/** The price of one or ten draws from a summon pool: its tickets or, if the pool takes them, diamonds instead. */
export function drawPrices(pool: string, isTen: boolean, control: (name: Setting) => number): Cost[] {
  const own = (name: string) => control(`draw_${pool}_${name}` as Setting);
  const count = isTen ? 'ten' : 'one';
  const tickets = own(`${count}_expend`) || own(`${count}_cost`) || (isTen ? 10 : 1);
  const diamonds = own(isTen ? 'ten_diamond_expend' : 'diamond_expend');
  const itemId = own('item_id');
  return [{ itemId, need: tickets }, ...(diamonds ? [{ itemId: DIAMOND, need: diamonds, insteadOf: itemId }] : [])];
}
