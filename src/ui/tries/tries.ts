// Tries that are counted a day. A mode's manager tells of them, however its record counts:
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
// Its prefab shows them with a button to buy more, `triesLeft('tries_fights', 422008, { at })`, which the screen's
// `redraw` fills: `this.tries_fights.show(tries)`. What takes one asks first: `if (hasTry(tries)) ...`. A use that is
// paid on the spot needs the popup alone: `tipsmanager.instance.showBuyTip({ question, cost, send, answer })`.
import { requests } from '#data/requests';
import { text } from '#data/text';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Sale } from '#ui/purchase/buytip';
import { audiomanager } from '#ui/sound/audiomanager';

export interface Tries {
  /** Left now, bought ones among them. */
  left: () => number;
  /** Shown behind them: what a day brings, or the most that one can have. */
  most?: () => number;
  /** How the player gets more; with `several` he chooses how many, up to `most`. */
  sale?: Sale & { left: () => number; several?: boolean };
  /** The number of a text that says that there are none. */
  lack?: number;
}

const tips = tipsmanager.instance;

/** Whether one is left; otherwise the player can buy more, or is told that there are none. */
export function hasTry(tries: Tries): boolean {
  const { left, sale, lack = 203436 } = tries;
  if (left() > 0) return requests.use(left);
  if (sale && sale.left() > 0) buyTries(tries);
  else tips.refuse(text(lack));
  return false;
}

/** Opens the popup that sells more of them, or says why there are none to be had. */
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
