// Daily tries. The manager of a mode describes them like this:
//
//   readonly tries: Tries = {
//     left: () => setting('gold_challenge_free_time') + this.#record.buyTimes - this.#record.times,
//     sale: {
//       left: () => setting('gold_challenge_buy_time') - this.#record.buyTimes,
//       cost: () => ({ itemId: DIAMOND, need: setting('gold_challenge_buy_num') }),
//       send: () => Server.GoldBoss.buyChallengeNum(),
//       answer: NET_EVT.GOLD_BOSS_BUY_TIMES,
//     },
//   };
//
// `triesLeft('tries_fights', 422008, { at })` in the screen's prefab shows them with a button to buy more; the screen's
// `redraw` fills it: `this.tries_fights.show(tries)`. Check before a try is used: `if (hasTry(tries)) ...`. If each
// use is paid for at once, open only the popup: `tipsmanager.instance.showBuyTip({ question, cost, send, answer })`.
import { requests } from '#data/requests';
import { text } from '#data/text';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Sale } from '#ui/purchase/buytip';
import { audiomanager } from '#ui/sound/audiomanager';

export interface Tries {
  /** Tries left now, with those that were bought. */
  left: () => number;
  /** Shown behind `left`: the tries of a day, or the most that the player can have. */
  most?: () => number;
  /** How the player gets more; with `several` he chooses how many, up to `most`. */
  sale?: Sale & { left: () => number; several?: boolean };
  /** Id of the message if there are none left. */
  lack?: number;
}

const tips = tipsmanager.instance;

/** Whether a try is left. If not, opens the popup that sells more, or tells the player that there are none. */
export function hasTry(tries: Tries): boolean {
  const { left, sale, lack = 203436 } = tries;
  if (left() > 0) return requests.use(left);
  if (sale && sale.left() > 0) buyTries(tries);
  else tips.refuse(text(lack));
  return false;
}

/** Opens the popup that sells more tries, or tells the player why he can't buy any. */
export function buyTries({ left, most, sale }: Tries): void {
  if (!sale) return;
  const [curTimes, maxTimes, maxCount] = [left(), most?.() ?? 0, sale.left()];
  const soldOut = sale.isWeekly ? '本周购买次数已达上限' : text(203737);
  const lack = maxCount <= 0 ? soldOut : sale.several && curTimes >= maxTimes ? '次数已满' : '';
  if (lack) {
    tips.refuse(lack);
    return;
  }
  audiomanager.instance.palyButtonEffect();
  if (sale.several) {
    const { itemId: costId, need: costNum } = sale.cost();
    const callFun = ({ sleNum }: { sleNum: number }) => sale.send(sleNum);
    tips.showTip('prefab/cruise/buytimestip', { curTimes, maxTimes, costId, costNum, maxCount, callFun });
  } else tips.showBuyTip(sale);
}
