import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';

/** The player's record of the main line. */
export interface MainLineRecord {
  /** Newest stages cleared, alone and in a team. */
  last: number;
  lastElite: number;
  /** Chivalry points, and the rewards taken for them. */
  ks: number;
  ksr: number[];
  setting: { ks: number };
}

export interface MatchSetting {
  /** 0: only friends may invite the player into their team. */
  setting: { nonFriend?: number };
}

export enum GATHER_BATTLE_TYPE {
  主线关卡 = 1,
  吞金兽 = 2,
  世界BOSS = 3,
  三人组队 = 4,
  巡游挑战 = 5,
  测试 = 100,
}

/** What the server tells about a battle that begins. */
export interface GatherStart {
  battleType: GATHER_BATTLE_TYPE;
  mapId: number;
  seed: number;
  /** Of a team, by role id. */
  players?: Record<string, object>;
  recruiter?: number;
}

/** The way into the real-time battle, and what the main line keeps for it. */
export class gathermanager {
  static readonly instance = new gathermanager();

  /** Begins a battle; absent as long as there is none to play. */
  onGatherStart: ((start: GatherStart) => void) | undefined;
  #record: Partial<MainLineRecord> = {};
  #match: MatchSetting = { setting: {} };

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

  upMatchSetting(record: MatchSetting): void {
    this.#match = record;
  }
  getMatchSetting(): MatchSetting {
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
