import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { type arenaplayer, arenaplayerOf } from '#modes/duels/arenaplayer';
import type { ArenaPlaces, ArenaRanking, ArenaRecord } from '#net/link/protocol';
import type { Goods } from '#ui/goods/goods';
import type { Tries } from '#ui/tries/tries';

/** The arena as the servers told it last. */
export class arenamanager {
  static readonly instance = new arenamanager();

  readonly #record = new ownedrecord(() => ({
    rank: undefined as number | undefined,
    topRank: 0,
    freeBattle: 0,
    players: [] as readonly arenaplayer[],
    top: [] as readonly arenaplayer[],
  }));

  setArenaData({ rank, topRank, freeBattle, frontN, backN, hots }: ArenaRecord): void {
    const players = Object.entries({ ...frontN, ...backN }).flatMap(([id, entry]) => {
      const summary = hots[id];
      // The arena ranks by place: the score that some servers send as well isn't used.
      return entry && summary ? arenaplayerOf({ ...summary, ...entry, roleID: Number(id), score: undefined }) : [];
    });
    this.#record.update({ rank, topRank, freeBattle, players: players.sort((a, b) => a.rank - b.rank) });
  }
  setTopRankList({ topn, ...places }: ArenaRanking): void {
    this.setPlaces(places);
    this.#record.update({ top: topn.map(arenaplayerOf) });
  }
  /** Fields that are missing keep their value. */
  setPlaces({ rank, topRank }: Partial<ArenaPlaces>): void {
    const { fields } = this.#record;
    this.#record.update({ rank: rank || fields.rank || 0, topRank: topRank || fields.topRank });
  }
  setFreeBattle(freeBattle = 0): void {
    this.#record.update({ freeBattle });
  }

  /** Called when others are asked for: the servers may refuse the old ones from then on. */
  forgetRivals(): void {
    this.#record.update({ players: [] });
  }
  /** The opponents whom the player may challenge, sorted by place. */
  getArenaPlayers(): readonly arenaplayer[] {
    return this.#record.fields.players;
  }
  getTopRankList(): readonly arenaplayer[] {
    return this.#record.fields.top;
  }
  /** `rank` is 0 while the player has no place. */
  getRank(): ArenaPlaces {
    const { rank = 0, topRank } = this.#record.fields;
    return { rank, topRank };
  }
  /** Infinity without a place; 0 until the servers have told it, so that shops leave the check to them. */
  get place(): number {
    const { rank } = this.#record.fields;
    return rank === undefined ? 0 : rank || Number.POSITIVE_INFINITY;
  }
  readonly tries: Tries = { left: () => this.getFreeBattle(), lack: 203903 };
  /** Challenges left today. */
  getFreeBattle(): number {
    return this.#record.fields.freeBattle;
  }
  isRedPoint(): boolean {
    return this.getFreeBattle() > 0;
  }

  /** The daily rewards of the player's place, and those of the next better places. */
  getRewards(): { own?: Row<'arenadailyreward'>; next?: Row<'arenadailyreward'> } {
    const { rank } = this.getRank();
    const rows = clientdb.instance.rows('arenadailyreward');
    const place = rows.findIndex(({ from, to }) => from <= rank && rank <= to);
    return { own: rows[place], next: rows[place - 1] };
  }
}

export const dailyGoods = ({ objID, objNum }: Row<'arenadailyreward'>): Goods[] =>
  objID.map((id, i) => ({ id, count: objNum[i] }));
