import { ownedrecord } from '#data/records/ownedrecord';
import type { PraiseRecord, RankRecord } from '#net/link/protocol';

/** The newest rankings from the servers, and the player's praises of today. */
export class rankmanager {
  static readonly instance = new rankmanager();

  readonly #record = new ownedrecord(() => ({
    rankings: {} as Readonly<Record<number, RankRecord>>,
    praiseCnt: 0,
    praiseArray: [] as readonly number[],
  }));

  onGetRank(ranking: RankRecord): void {
    const { rankings } = this.#record.fields;
    this.#record.update({ rankings: { ...rankings, [ranking.rankType || 1]: ranking } });
    this.onPraise(ranking);
  }

  onPraise({ praiseCnt, praiseArray }: PraiseRecord): void {
    this.#record.update({ praiseCnt, praiseArray });
  }

  getRankByType(type: number): RankRecord | undefined {
    return this.#record.fields.rankings[type];
  }

  /** Praises left today. */
  getPraiseCount(): number {
    return this.#record.fields.praiseCnt;
  }
  hasPraise(roleID: number): boolean {
    return this.#record.fields.praiseArray.includes(roleID);
  }
}
