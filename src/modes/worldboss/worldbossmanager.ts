import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { beginOf, DAY, dayOf, hoursIn } from '#data/tools/calendar';
import { Server } from '#net/link/csdefmanager';
import { claimed, insist } from '#net/link/insist';
import type { WorldBossHit, WorldBossInfo, WorldBossRecord, WorldBossRole } from '#net/link/protocol';
import type { Tries } from '#ui/tries/tries';

/** `FALLEN`: beaten before his time was over. */
export enum WORLDBOSS_STATUS {
  CLOSED = 0,
  OPEN = 1,
  FALLEN = 2,
}

type Boss = Required<WorldBossInfo>;
const FIRST: Boss = { bossID: 1, level: 1, hp: 0, curHp: 0 };

/** The boss whom all players of a server strike together. */
export class worldbossmanager {
  static readonly instance = new worldbossmanager();

  readonly #record = new ownedrecord((): WorldBossRecord & { bossInfo: Boss } => ({
    status: WORLDBOSS_STATUS.CLOSED,
    bossInfo: FIRST,
    bossRoleInfo: { times: 0, buyTimes: 0, totalDamage: 0 },
    challengeLog: [],
  }));

  readonly tries: Tries = {
    left: () => this.getRemainderTimes(),
    most: () => setting('worldBoss_time1'),
    lack: 411640,
    sale: {
      left: () => setting('worldBoss_time2') - this.#role.buyTimes,
      cost: () => ({ itemId: setting('worldBoss_item'), need: setting('worldBoss_item_num') }),
      send: () => Server.WorldBoss.buyChallengeNum(),
      answer: NET_EVT.WORLD_BOSS_BUY_TIMES,
    },
  };

  /** Replaces the whole record; what the servers leave out gets its first value. */
  setBossDB({ bossInfo, ...record }: Partial<WorldBossRecord>): void {
    this.#record.set({ ...record, bossInfo: { ...FIRST, ...bossInfo } });
  }
  setWorldBossStatus(status: number): void {
    this.#record.update({ status });
  }
  setWorldBossRoleInfo(bossRoleInfo: WorldBossRole): void {
    this.#record.update({ bossRoleInfo });
  }

  getWorldBossDB(): Readonly<Boss> {
    return this.#record.fields.bossInfo;
  }
  getWorldBossStatus(): number {
    return this.#record.fields.status;
  }
  getChallengeLog(): readonly WorldBossHit[] {
    return this.#record.fields.challengeLog;
  }
  getTotalDamage(): number {
    return this.#role.totalDamage;
  }
  get #role(): WorldBossRole {
    return this.#record.fields.bossRoleInfo;
  }

  getRemainderTimes(): number {
    const used = this.#role.times + claimed('WorldBoss', 'challenge');
    return Math.max(0, setting('worldBoss_time1') + this.#role.buyTimes - used);
  }
  isCanChallenge(): boolean {
    return this.getWorldBossStatus() === WORLDBOSS_STATUS.OPEN && this.getRemainderTimes() > 0;
  }

  // --- what he is

  getMapCfgData(): Row<'worldbossdata'> | null {
    return clientdb.instance.getData('worldbossdata')?.[this.getWorldBossDB().bossID] ?? null;
  }
  /** Row of `monsterlv`. */
  getBossAttrLv(): number {
    return clientdb.instance.getData('worldbosslv')![this.getWorldBossDB().level].monsterLv;
  }

  /** When the boss comes again. */
  get risesAt(): number {
    const [rises] = this.hours;
    return rises > ask.serverTime() ? rises : rises + DAY;
  }
  /** When the boss comes and goes today. */
  get hours(): number[] {
    const today = beginOf(dayOf(ask.serverTime()));
    return hoursIn(this.getMapCfgData()?.opentime ?? '').map((time) => today + time);
  }

  battleOver(damage: number): void {
    insist('WorldBoss', 'challenge', this.getWorldBossDB().level, damage, CHECKED, {}, {});
  }
}

/** Sent in the place of the fight point, which isn't checked here. */
const CHECKED = 1111;

/** "烛龙 等级60" */
export function bossTitle(): string {
  const own = worldbossmanager.instance;
  return `${own.getMapCfgData()?.name}${text(411606)}${own.getWorldBossDB().level}`;
}
