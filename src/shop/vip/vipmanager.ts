import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { playerdata } from '#main/player/playerdata';
import type { ActivityDailyRecord } from '#net/link/protocol';

type Vip = Row<'vip'>;
/** Columns with one number. */
type Limit = { [Column in keyof Vip]: Vip[Column] extends number ? Column : never }[keyof Vip];

/** VIP experience that a yuan brings. */
const EXP = 10;

/** What VIP levels allow, and how they are reached. */
export class vipmanager {
  static readonly instance = new vipmanager();

  /** What the player has taken of the daily award and the weekly packs; set by the activities. */
  awards: () => ActivityDailyRecord['actVipDB'] = () => undefined;

  /** For the player's own level unless another is given. */
  getCountByType(column: Limit, level = 0): number {
    const lv = level || playerdata.instance.getMyVipLevel();
    return clientdb.instance.find('vip', { lv })?.[column] ?? 0;
  }

  /** How often a day the player may pay to dig in the gold mine. */
  getMoneyTreeBuyTimes(): number {
    return this.getCountByType('moneyTreeBuyTimes');
  }

  /** What is missing for the next level; null on the highest one. */
  getNext(): { level: number; exp: number; yuan: number } | null {
    const level = playerdata.instance.getMyVipLevel() + 1;
    const row = clientdb.instance.find('vip', { lv: level });
    return row && { level, exp: row.exp, yuan: Math.ceil((row.exp - this.exp) / EXP) };
  }

  get exp(): number {
    return playerdata.instance.getVipDB().vipExp ?? 0;
  }

  /** The VIP level after paying this much more. */
  getLevelAfter(yuan: number): number {
    const exp = this.exp + yuan * EXP;
    return clientdb.instance.rows('vip').findLast((row) => row.exp <= exp)?.lv ?? 0;
  }
}
