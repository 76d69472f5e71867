import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { Cost } from '#data/tools/costs';
import { equipmanager } from '#equipment/gear/equipmanager';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { chances } from '#ui/goods/chances';
import { lacking } from '#ui/growth/spend';
import type { HelpRecord } from '#ui/popups/helptip';

export type Chest = Row<'drawTmp'>;

export const isFree = ({ drawType }: Chest): boolean => playerdata.instance.isFreeBuyMarketDrawType(drawType);

/** Keys if there are enough of them, else diamonds. */
export function priceOf({ ticketId, ticketNum, item, costNum }: Chest): Cost {
  const keys = { itemId: ticketId, need: ticketNum };
  const isPaidWithKeys = ticketNum > 0 && (!costNum || lacking([keys]) === undefined);
  return isPaidWithKeys ? keys : { itemId: item, need: costNum };
}

/** Whether there is room for pieces that it may hold; if not, the player is asked to make some. */
export function findsRoom({ normalRewardId, drawTimes }: Chest): boolean {
  const { equip } = clientdb.instance.getData('reward')![normalRewardId];
  return !equip.length || !equipmanager.instance.isEquipBagFull(drawTimes);
}

/** The options of `spendOn` for opening it now. */
export const opening = (chest: () => Chest) => ({
  allowed: () => findsRoom(chest()),
  costs: () => (isFree(chest()) ? [] : [priceOf(chest())]),
  send: () => Server.Recruit.BazaarDraw(chest().drawType, chest().drawTimes === 1 ? 0 : 1),
});

/** The rules of each chest in `help`. */
const RULES = [7001, 7002, 7003];

/** A chest's rules, with all that it may hold and how likely that is. */
export function chancesOf(chest: Chest): HelpRecord {
  const each = chest.drawTimes === 1 ? '次' : '件';
  return {
    ...(clientdb.instance.getBaseVoById('help', RULES[chest.drawType - 1]) as HelpRecord),
    title1: `每${each}`,
    content1: chances(chest.normalRewardId),
    title2: `首${each}，以及每第${chest.specialTimes1}${each}`,
    content2: chances(chest.specialRewardId1),
  };
}

/** The skeleton of a kind of chest. */
export const chestModel = (drawType: number): string => ({ 2: 'ui_hhck_3', 3: 'ui_hhck_1' })[drawType] ?? 'ui_hhck_2';
