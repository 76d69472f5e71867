import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { GuildFightRecord, GuildGifts, GuildRecord, GuildStanding } from '#net/link/protocol';

/** What stands in the guild's court. */
export enum BUILDING {
  HALL = 1,
  RANKS = 2,
  GIFTS = 3,
  SHOP = 4,
  BOSS = 5,
}

const BOXES = [1, 2, 3, 4] as const;

/** The player's guild, his place in it, and what waits for him there. */
export class guildmanager {
  static readonly instance = new guildmanager();

  #guild: GuildRecord = {};
  #self: Partial<GuildStanding> = {};
  #gifts: Partial<GuildGifts> = {};
  #fight: GuildFightRecord = {};
  #applications = 0;

  constructor() {
    onRoleEnd(() => {
      this.#guild = this.#self = this.#gifts = this.#fight = {};
      this.#applications = 0;
    });
  }

  // --- what the servers have told

  /** Without fields the player has no guild. */
  getBaseInfo(): GuildRecord {
    return this.#guild;
  }
  setBaseInfo(record: GuildRecord = {}): void {
    this.#guild = record;
  }
  /** An answer without a guild's record leaves the known one. */
  setAllianceDB({ allianceDB, memberDB = {} }: { allianceDB?: GuildRecord; memberDB?: Partial<GuildStanding> }): void {
    this.#self = memberDB;
    if (allianceDB) this.#guild = allianceDB;
  }
  getSelfInfo(): Partial<GuildStanding> {
    return this.#self;
  }
  setSelfInfo(record: Partial<GuildStanding> = {}): void {
    this.#self = record;
  }
  updateSelfInfo(changes: Partial<GuildStanding>): void {
    this.#self = { ...this.#self, ...changes };
  }
  getChargeInfo(): Partial<GuildGifts> {
    return this.#gifts;
  }
  setChargeInfo(record: Partial<GuildGifts> = {}): void {
    this.#gifts = record;
  }
  updateChargeInfo(changes: Partial<GuildGifts>): void {
    this.#gifts = { ...this.#gifts, ...changes };
  }
  getFightDB(): GuildFightRecord {
    return this.#fight;
  }
  setFightDB(record: GuildFightRecord = {}): void {
    this.#fight = record;
  }
  updateFightDB(changes: GuildFightRecord): void {
    this.#fight = { ...this.#fight, ...changes };
  }

  hasGuild(): boolean {
    return Number(this.#guild.alliance_id) > 0;
  }

  // --- applications

  /** `count`: the applications that wait; a negative number is added to those known. */
  setAllianceApplyNum(count: number): void {
    this.#applications = count < 0 ? this.#applications + count : count;
  }
  isAllianceApplyAvaliable(): boolean {
    return Number(this.#self.rank ?? 0) !== 0 && this.#applications > 0;
  }

  // --- the guild's level

  getMaxMemberNum(): number {
    return this.hasGuild() ? (this.getChargeInfoDB(this.#guild.level).memberCount ?? 0) : 0;
  }
  /** Experience from this level to the next one; 0 on the last. */
  getNeedExp(level = 0): number {
    return this.getChargeInfoDB(Number(level) + 1).exp ?? 0;
  }
  getChargeInfoDB(level = 0): Partial<Row<'guildlevel'>> {
    return clientdb.instance.getData('guildlevel')?.[level] ?? {};
  }

  // --- what waits

  /** The boxes that the day's gifts have opened for the player. */
  getReadyBoxes(): number[] {
    const { point, chargeAward } = this.#gifts;
    const row = this.getChargeInfoDB(this.#guild.level);
    if (!Number(point) || !chargeAward) return [];
    const taken = Object.values(chargeAward).map(Number);
    const isReached = (box: (typeof BOXES)[number]) =>
      Number(point) >= (row[`chargeNeedProgress${box}`] ?? Number.POSITIVE_INFINITY);
    return BOXES.filter((box) => isReached(box) && !taken.includes(box));
  }

  isBuildRedOrAward(building: BUILDING): { isRed: boolean; isAward: boolean } {
    const is = (isRed: boolean, isAward = false) => ({ isRed, isAward });
    switch (building) {
      case BUILDING.HALL:
        return is(this.isAllianceApplyAvaliable());
      case BUILDING.GIFTS:
        return is(this.hasGuild() && this.#gifts.chargeLvl === 0, this.hasGuild() && this.getReadyBoxes().length > 0);
      case BUILDING.BOSS:
        return is(Object.values(this.#fight.challengeNum ?? {}).some((left) => left > 0));
      default:
        return is(false);
    }
  }

  isRedPoint(): boolean {
    const waits = (building: number) => Object.values(this.isBuildRedOrAward(building)).includes(true);
    return this.hasGuild() && [1, 2, 3, 4, 5].some(waits);
  }
}
