import type { Row } from '#data/tables/tables';
import type { Cost } from '#data/tools/costs';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { lacking } from '#ui/growth/spend';

export type Chest = Row<'drawTmp'>;

export const isFree = ({ drawType }: Chest): boolean => playerdata.instance.isFreeBuyMarketDrawType(drawType);

/** Keys if there are enough of them, else diamonds. */
export function priceOf({ ticketId, ticketNum, item, costNum }: Chest): Cost {
  const keys = { itemId: ticketId, need: ticketNum };
  const isPaidWithKeys = ticketNum > 0 && (!costNum || lacking([keys]) === undefined);
  return isPaidWithKeys ? keys : { itemId: item, need: costNum };
}

/** What opening it now takes and sends, for `spendOn`. */
export const opening = (chest: () => Chest) => ({
  costs: () => (isFree(chest()) ? [] : [priceOf(chest())]),
  send: () => Server.Recruit.BazaarDraw(chest().drawType, chest().drawTimes === 1 ? 0 : 1),
  answers: ['RECRUIT_MARKET'],
});

/** The skeleton of a kind of chest. */
export const chestModel = (drawType: number): string => ({ 2: 'ui_hhck_3', 3: 'ui_hhck_1' })[drawType] ?? 'ui_hhck_2';
