import { NET_EVT } from '#data/events/eventdef';
import { DIAMOND } from '#data/goods';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import type { Cost } from '#data/tools/costs';
import { playerdata } from '#main/player/playerdata';
import { type arenaplayer, arenaplayerOf } from '#modes/duels/arenaplayer';
import { Server } from '#net/link/csdefmanager';
import type { BreakRecord, BreakRival } from '#net/link/protocol';
import { vipmanager } from '#shop/vip/vipmanager';
import type { Tries } from '#ui/tries/tries';

const player = playerdata.instance;
const vips = vipmanager.instance;
const inDiamonds = (need: number): Cost => ({ itemId: DIAMOND, need });
const rowsOf = (isBox: boolean) => clientdb.instance.rows('breakpvp').filter(({ type }) => (type === 1) === isBox);

/** The player's season in the break battle, and whom he may challenge. */
export class breakbattlemanager {
  static readonly instance = new breakbattlemanager();

  readonly #record = new ownedrecord(() => ({
    ...{ number: 0, buyNum: 0, refreshNum: 0, score: 0, box: 0 },
    /** The points that the last fight brought. */
    gain: 0,
    rivals: [] as readonly arenaplayer[],
  }));

  readonly tries: Tries = {
    left: () => this.#record.fields.number,
    sale: {
      question: 204313,
      left: () => vips.getCountByType('breakpvpTimes') - this.#record.fields.buyNum,
      cost: () => inDiamonds(setting('breakpvp_buy_cost')),
      send: () => Server.BreakBattle.buyNumber(),
      answer: NET_EVT.BREAK_BATTLE_BUY,
    },
  };

  setBreakInfo(record: BreakRecord): void {
    this.#record.set(record);
    this.#keepRank(record);
  }
  updateBreakInfo(changes: Partial<BreakRecord>): void {
    const gain = (changes.score ?? 0) - this.getScore();
    this.#record.update(gain > 0 ? { ...changes, gain } : changes);
    this.#keepRank(changes);
  }
  #keepRank({ myRank }: Partial<BreakRecord>): void {
    if (myRank !== undefined) player.updateFightData({ breakData: { myRank } });
  }

  /** The strongest first. */
  setChallengeList(rivals: readonly BreakRival[]): void {
    const players = rivals.map(arenaplayerOf);
    this.#record.update({ rivals: players.sort((a, b) => (b.power ?? 0) - (a.power ?? 0)) });
  }
  /** Called when others are asked for: the servers may refuse the old ones from then on. */
  forgetRivals(): void {
    this.#record.update({ rivals: [] });
  }
  getChallengeList(): readonly arenaplayer[] {
    return this.#record.fields.rivals;
  }

  getScore(): number {
    return this.#record.fields.score;
  }
  getGain(): number {
    return this.#record.fields.gain;
  }
  /** 0: the player has no place. */
  getRank(): number {
    return player.getFightData().breakData?.myRank ?? 0;
  }

  /** Boxes for points; `isTaken`: the player has had this one. */
  getScoreReward(): (Row<'breakpvp'> & { isTaken: boolean })[] {
    return rowsOf(true).map((row) => ({ ...row, isTaken: row.id <= this.#record.fields.box }));
  }
  /** A fight is left today, or a box waits. */
  isRedPoint(): boolean {
    return this.tries.left() > 0 || this.getScoreReward().some((box) => !box.isTaken && box.prama1 <= this.getScore());
  }
  getRankReward(): Row<'breakpvp'>[] {
    return rowsOf(false);
  }

  /** How often the player may still ask for other opponents today; the first time is free. */
  getRefreshes(): { left: number; cost?: Cost } {
    const { refreshNum } = this.#record.fields;
    const left = 1 + vips.getCountByType('breakpvpRefreshTimes') - refreshNum;
    return { left, cost: refreshNum ? inDiamonds(setting('breakpvp_refresh_cost')) : undefined };
  }
}
