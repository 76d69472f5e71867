import { sdkmanager } from '#channel/sdkmanager';
import { ask } from '#data/ask';
import { commondefine, PRIVILEGE, SEX_TYPE } from '#data/commondefine';
import { CITY_MSG, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { changing } from '#data/records/counted';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { wallTime } from '#engine/time/scheduler';
import { features } from '#main/features';
import { levelrise } from '#main/levelup/levelrise';
import { drawdata } from '#main/player/drawdata';
import { onQueryOrderID, queryOrderID, usePaidCurrencyToBuy } from '#main/player/purchases';
import type { FightInfo, LetterRecord, RoleDetail, RoleRecord, VipRecord } from '#net/link/protocol';

/** The player's role. */
export interface Role extends RoleRecord {
  /** Frames owned. */
  faceFramDB: Record<string, number>;
  /** The level that the bounty experience gives. */
  bountyLv: number;
}

export type Vip = Partial<VipRecord> & {
  /** The table row of the VIP level. */
  getBase?: () => Row<'vip'>;
};

/** The player's places and seasons in the battles against players; modes are missing until the servers tell them. */
export type FightData = { [Mode in keyof FightInfo]?: Partial<FightInfo[Mode]> };

const changed = () => eventmanager.getInstance().emit(UI_EVT.PLAYER_UPDATE_MSG);

/** The player: role, VIP, draws, arena results and mails. */
export class playerdata extends drawdata {
  static readonly instance = new playerdata();

  readonly usePaidCurrencyToBuy = usePaidCurrencyToBuy;
  readonly queryOrderID = queryOrderID;
  readonly onQueryOrderID = onQueryOrderID;

  #role: Partial<Role> = {};
  /** Changes with level and sex, the only fields from which other values are computed. */
  readonly #counted = new changing();
  #vip: Vip = {};
  #vipLevel = 0;
  #fights: FightData = {};
  #mails: LetterRecord[] = [];
  #isNew = false;
  #cruiseWait = 0;
  readonly #rise = new levelrise();

  constructor() {
    super();
    wallTime.every(1, (elapsed) => this.#countCruisePoints(elapsed));
    onRoleEnd(() => {
      this.#role = {};
      this.#counted.changed();
      this.#vip = {};
      this.#vipLevel = 0;
      this.#fights = {};
      this.#mails = [];
      this.#isNew = false;
      this.setDrawDB({});
    });
  }

  // --- the role

  /** Sets the whole record. It comes again after a reconnect, perhaps with new levels. */
  setRoleData(record?: Partial<Role>): void {
    if (!record) return;
    const isSame = record.roleID === this.#role.roleID;
    this.#role = record;
    this.#counted.changed();
    record.level ||= 1;
    record.face ||= 1;
    record.frame ||= 1;
    this.#isNew = record.isNewPlayer === 1;
    if (isSame) this.#rise.reach(this.getLevel());
    else this.#rise.start(this.getLevel());
    this.updateBountyLv();
    this.#aimCruise();
  }

  updateRoleData(changes: Partial<Role>): void {
    Object.assign(this.#role, changes);
    if (changes.level !== undefined || changes.sex !== undefined) this.#counted.changed();
    if (changes.level !== undefined) this.#rise.reach(this.getLevel());
    if (changes.btExp !== undefined) this.updateBountyLv();
    this.#aimCruise();
    changed();
  }

  /** The live record. A new login replaces it. */
  getRoleVo(): Partial<Role> {
    this.#counted.read();
    return this.#role;
  }

  getRoleID(): number {
    return this.#role.roleID ?? 0;
  }
  getRoleName(): string {
    return this.#role.roleName ?? '';
  }
  getSex(): SEX_TYPE {
    return this.getRoleVo().sex ?? SEX_TYPE.GIRL;
  }
  /** At most the highest level in the tables. */
  getLevel(): number {
    return Math.min(this.getRoleVo().level ?? 1, this.getMaxRoleLevel() || Number.POSITIVE_INFINITY);
  }
  getExp(): number {
    return this.#role.exp ?? 0;
  }
  getGold(): number {
    return this.#role.gold ?? 0;
  }
  getDiamond(): number {
    return this.#role.diamond ?? 0;
  }
  /** Stamina. */
  getAlive(): number {
    return this.#role.hp ?? 0;
  }
  getAliveCounter(): number {
    return this.#role.buyHpCounter ?? 0;
  }
  getFaceID(): number | undefined {
    return this.#role.face;
  }
  getFaceFrameID(): number {
    return this.#role.frame ?? 1;
  }
  getFaceFrameDB(): Record<string, number> | undefined {
    return this.#role.faceFramDB;
  }
  getRegisterTime(): number | undefined {
    return this.#role.registerTime;
  }
  getPetExp(): number {
    return this.#role.petExp ?? 0;
  }
  getBtExp(): number {
    return this.#role.btExp ?? 0;
  }
  getMaxRoleLevel(): number {
    return clientdb.instance.getMaxRoleLevel();
  }

  /** Whether the next change of name is the first one. */
  getIsFirstChangeName(): boolean {
    return !this.#role.isModifiedName;
  }
  setIsNoFirstChangeName(): void {
    this.#role.isModifiedName = true;
  }

  isNewPlayer(): boolean {
    return this.#isNew;
  }
  setNewPlayer(isNew: boolean): void {
    this.#isNew = isNew;
  }

  /** The level that the level-up popup showed last. */
  getBeforeLevel(): number {
    return this.#rise.before;
  }
  updateBeforeLevel(): void {
    this.#rise.shown(this.getLevel());
  }
  /** Called when the main scene shows another view. */
  viewChanged(): void {
    this.#rise.viewChanged();
  }
  /** Always false: the level-up popup announces new levels, not the end of a battle. */
  getIsLevelUp(): boolean {
    return false;
  }

  updateBountyLv(): void {
    const reached = clientdb.instance.rows('activetasklevel').filter((row) => row.exp <= this.getBtExp());
    this.#role.bountyLv = reached.at(-1)?.id ?? 1;
  }

  /** The player's own data, in the form in which the servers send those of other players. */
  getPlayerInfo(): RoleDetail & { roleId: number } {
    const role = this.#role as Role;
    return {
      roleId: this.getRoleID(),
      baseInfo: { ...role, lvl: this.getLevel(), name: this.getRoleName(), power: features.fightPoint() },
      equip: features.equip(),
      equipSlot: features.equipSlot(),
      fashion: features.fashion(),
      fightSkill: { wuxue: features.wuxue() },
      pet: features.pet(),
      attr: features.attr(),
    };
  }

  /** Reports an event of `EVENT_ROLE` to the channel. */
  sdkUprole(event: number): void {
    sdkmanager.instance.sdkUprole(event);
  }

  // --- VIP

  setVipDB(record: Partial<VipRecord>): void {
    this.#vip = {};
    this.#vipLevel = 0;
    this.updateVipDB(record);
  }

  updateVipDB(changes: Partial<VipRecord>): void {
    Object.assign(this.#vip, changes);
    if (changes.privilege) this.#aimCruise();
    if (changes.vipExp === undefined) return;
    const reached = clientdb.instance.rows('vip').filter((row) => row.exp <= changes.vipExp!);
    const row = reached.at(-1);
    this.#vipLevel = row?.lv ?? 0;
    if (row) this.#vip.getBase = () => row;
    changed();
  }

  getMyVipLevel(): number {
    return this.#vipLevel;
  }
  getVipDB(): Vip {
    return this.#vip;
  }

  /** How long the privilege card lasts, in words; empty without one. */
  getCardState(): string {
    const { remainDay = 0, buyDay = 0 } = this.#vip.privilege ?? {};
    if (remainDay < 0) return text(204035) + text(204036) + text(204031);
    const left = remainDay - commontool.instance.getIntervalDay(buyDay, ask.serverTime());
    return remainDay ? text(204031) + text(204034, left) : '';
  }

  /** How much the privilege card gives of a kind, rates in ten-thousandths; 0 without a card. */
  getPrivilege(privilege: PRIVILEGE): number {
    return (this.#vip.privilege?.remainDay && clientdb.instance.find('privilege', { privilege })?.param) || 0;
  }

  // --- cruise points come back with time, also between the server's messages

  getCpTimes(): number {
    return this.#role.cp ?? 0;
  }
  getBuyCpTimes(): number {
    return this.#role.buyCpCounter ?? 0;
  }
  getCPMaxTimes(): number {
    return setting('cruise_Times_Num');
  }
  /** Seconds until the next point. */
  getCPCurTimes(): number {
    return this.#cruiseWait;
  }

  #cruiseInterval(): number {
    return setting('cruise_interval') * (1 - this.getPrivilege(PRIVILEGE.CRUISE) / 10_000);
  }

  #aimCruise(): void {
    this.#cruiseWait = (this.#role.cpTime ?? 0) + this.#cruiseInterval() - ask.serverTime();
  }

  /** Called every second; after a phone has slept `elapsed` can be long. */
  #countCruisePoints(elapsed: number): void {
    const { cp, cpTime = 0 } = this.#role;
    if (cp === undefined || !(cp < this.getCPMaxTimes())) return;
    if (this.#cruiseWait > 0) {
      this.#cruiseWait -= elapsed;
      return;
    }
    this.#cruiseWait += this.#cruiseInterval();
    this.#role.cp = cp + 1;
    this.#role.cpTime = cpTime + this.#cruiseInterval();
  }

  // --- battles against players

  setFightData(data: FightData): void {
    this.#fights = data;
  }

  /** Merges one level deep. */
  updateFightData(changes: FightData): void {
    for (const [mode, told] of Object.entries(changes)) {
      const known = this.#fights[mode as keyof FightData];
      if (typeof known === 'object') Object.assign(known, told);
      else Object.assign(this.#fights, { [mode]: told });
    }
  }

  getFightData(): FightData {
    return this.#fights;
  }

  // --- mails

  setAwardCenterDB(mails?: LetterRecord[]): void {
    this.#mails = mails ?? [];
    eventmanager.getInstance().emit(CITY_MSG.UPDATE_MAIN_ICON);
  }

  getAwardCenterDB(): LetterRecord[] {
    return this.#mails;
  }

  awardCenterIsRedPoint(): boolean {
    return this.#mails.some((mail) => mail.take === commondefine.MAIL_STATE.UNREAD);
  }
}
