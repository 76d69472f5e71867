import type { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import type { GatherRecord, MainLineRecord, MatchSetting } from '#net/link/protocol';

/** What the server tells about a battle that begins. */
export interface GatherStart extends GatherRecord {
  battleType: GATHER_BATTLE_TYPE;
}

/** The way into the real-time battle, and what the main line keeps for it. */
export class gathermanager {
  static readonly instance = new gathermanager();

  /** Begins a battle; absent as long as there is none to play. */
  onGatherStart: ((start: GatherStart) => void) | undefined;
  #record: Partial<MainLineRecord> = {};
  #match: { setting: MatchSetting } = { setting: {} };

  constructor() {
    onRoleEnd(() => {
      this.setServerData({});
      this.upMatchSetting({ setting: {} });
    });
  }

  setServerData(record: Partial<MainLineRecord>): void {
    this.#record = record;
  }
  updataServerData(changes: Partial<MainLineRecord>): void {
    Object.assign(this.#record, changes);
  }
  getServerData(): Partial<MainLineRecord> {
    return this.#record;
  }

  upMatchSetting(record: { setting: MatchSetting }): void {
    this.#match = record;
  }
  getMatchSetting(): { setting: MatchSetting } {
    return this.#match;
  }

  /** Whether team battles cost no stamina and bring chivalry alone. */
  getIsOnlyGetChivalrous(): boolean {
    return this.#record.setting?.ks === 1;
  }

  /** Whether a reward waits for the chivalry points earned. */
  getXiaYiIsRed(): boolean {
    const { ks = 0, ksr = [] } = this.#record;
    return ks > 0 && clientdb.instance.rows('knightreward').some((row) => row.knightNum <= ks && !ksr.includes(row.ID));
  }
}
