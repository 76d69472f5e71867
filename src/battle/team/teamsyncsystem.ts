import { buffRef } from '#battle/buff/buffref';
import type { enemy } from '#battle/enemy/enemy';
import { MonsterType } from '#battle/map/mapdata';
import { isSyncMessage } from '#battle/team/syncmessage';
import { REPORT, teammate } from '#battle/team/teammate';
import { gathercomponent } from '#battle/world/gathercomponent';
import type { gathercontrol } from '#battle/world/gathercontrol';
import type { SyncMessage } from '#net/link/protocol';

/** The connection between the clients of a battle's players. */
export interface TeamLink {
  /** Messages received since the last step, with the numbers of their clients. */
  readonly heard: { client: number; message: unknown }[];
  tell(message: SyncMessage): void;
}

/** Seconds after which all skills are sent once more, for a client that began later. */
const AGAIN = 2;
/** Seconds that bosses wait for late clients, counted from the last client that was ready. */
const PATIENCE = 5;
/** px between heroes who meet a boss. */
const APART = 90;
const MIDDLE = { x: 0, y: 0 };
/** What the others know of a hero at first. */
const NOTHING = { x: Number.NaN, y: Number.NaN, life: Number.NaN, isDead: false };

/**
 * Keeps the battles of several players in step. Each client runs its own battle with all heroes: it reports its own
 * hero to the others, and moves theirs by what their clients report. Nobody waits long for a client that is silent.
 */
export class teamsyncsystem extends gathercomponent {
  readonly #mates = new Map<number, teammate>();
  /** The role that each client may report on: the first one it has named. */
  readonly #speakers = new Map<number, number>();
  /** Levels of skills that the others know. */
  readonly #skills = new Map<number, number>();
  #known = NOTHING;
  #sinceReport = 0;
  #sinceStart = 0;
  /** By numbers that are the same on all clients. */
  readonly #bosses = new Map<number, enemy>();
  #nextBoss = 1001;
  readonly #waiting: enemy[] = [];
  /** Roles whose clients have made their bosses. */
  readonly #ready = new Set<number>();
  #patience = 0;

  constructor(
    battle: gathercontrol,
    readonly link: TeamLink | undefined,
  ) {
    super(battle);
  }

  /** To be called once the heroes are there. */
  start(): void {
    for (const hero of this.battle.rolesystem.roleList) {
      if (!this.link || hero.isOwn) continue;
      const mate = new teammate(hero);
      hero.aiParts.push(mate);
      this.#mates.set(hero.roleID, mate);
    }
    this.tellAll();
  }

  /** Sends everything again: after a reconnect somebody may have missed some of it. */
  tellAll(): void {
    const { skillPool, roleID } = this.battle;
    this.#known = NOTHING;
    this.#skills.clear();
    this.#tell({ type: 'skillPool', roleID, skillIDList: skillPool.getSkillIDList() });
    this.#tell({ type: 'buff', roleID, buffList: skillPool.buffList.map(buffRef) });
  }

  onTimer(dt: number): void {
    if (!this.link) return;
    for (const { client, message } of this.link.heard.splice(0)) this.#hear(client, message);
    if (this.#waiting.length) this.#await(dt);
    if (this.#sinceStart < AGAIN && this.#sinceStart + dt >= AGAIN) this.#skills.clear();
    this.#sinceStart += dt;
    this.#sinceReport += dt;
    if (this.#sinceReport < REPORT) return;
    this.#sinceReport -= REPORT;
    this.#report();
  }

  #tell(message: SyncMessage): void {
    this.link?.tell(message);
  }

  // --- what the own hero does

  #report(): void {
    const { rolesystem, skillPool, roleID } = this.battle;
    const hero = rolesystem.getMyRole();
    if (!hero) return;
    for (const [id, level] of skillPool.mySkill) {
      if (this.#skills.get(id) !== level) this.#tell({ type: 'skillUp', roleID, id, level });
      this.#skills.set(id, level);
    }
    const { x, y, angle } = hero;
    const { curHp: life } = hero.attrPart;
    const isDead = hero.isDead();
    const last = this.#known;
    this.#known = { x, y, life, isDead };
    if (isDead && !last.isDead) this.#tell({ type: 'roleDead', roleID, curHp: 0 });
    if (!isDead && last.isDead) this.#tell({ type: 'roleRevive', roleID });
    if (isDead || (x === last.x && y === last.y && life === last.life)) return;
    this.#tell({ type: 'roleInfo', roleID, curHp: life, posX: x, posY: y, angle: ((angle % 360) + 360) % 360 });
  }

  /** The own hero has used a martial art. */
  syncUseSkill(skillID: number): void {
    this.#tell({ type: 'useSkill', roleID: this.battle.roleID, skillID });
  }

  /** The player leaves: the others needn't wait for him. */
  leave(): void {
    if (!this.#known.isDead) this.#tell({ type: 'roleDead', roleID: this.battle.roleID, curHp: 0 });
  }

  // --- what the others do

  #hear(client: number, message: unknown): void {
    if (!isSyncMessage(message)) return;
    if (message.type === 'boss_hp') {
      if (!message.curHp) this.#fell(message.flagID);
      return;
    }
    const { roleID } = message;
    const mate = this.#mates.get(roleID);
    if (!mate) return;
    if (!this.#speakers.has(client)) this.#speakers.set(client, roleID);
    if (this.#speakers.get(client) !== roleID) return;
    if (message.type === 'battleTime') this.#catchUp(message.time);
    else if (message.type === 'boss_create') {
      this.#ready.add(roleID);
      this.#patience = PATIENCE;
    } else mate.hear(message);
  }

  // --- bosses come when they have come on all clients, and fall together

  /** A boss was announced: others whose battle began later catch up. */
  syncBattleTime(): void {
    this.#tell({ type: 'battleTime', roleID: this.battle.roleID, time: this.battle.state.battleTime });
  }

  /** Moves the time on to the boss announced there, but not past a boss: without one the battle couldn't end. */
  #catchUp(time: number): void {
    const { state, mapsystem } = this.battle;
    const bosses = mapsystem.data.monsterArray.filter(({ monsterType }) => monsterType === MonsterType.boss);
    const starts = bosses.map(({ time_s }) => time_s / 1000).filter((start) => start <= time);
    state.battleTime = Math.max(state.battleTime, ...starts);
  }

  /** Adds a boss of the wave; it waits for the other clients. */
  addBoss(boss: enemy): void {
    this.#bosses.set(this.#nextBoss++, boss);
    this.#waiting.push(boss);
  }

  /** All bosses of the wave are there. */
  syncBossCreate(): void {
    const { roleID } = this.battle;
    this.#tell({ type: 'boss_create', roleID });
    this.#ready.add(roleID);
    this.#patience = PATIENCE;
  }

  #await(dt: number): void {
    const { rolesystem, roleID } = this.battle;
    if (!this.#ready.has(roleID)) return;
    this.#patience -= dt;
    const isLate = rolesystem.roleList.some((hero) => !hero.isDead() && !this.#ready.has(hero.roleID));
    if (!isLate || this.#patience <= 0) this.#enter();
  }

  /** Everybody meets them in the middle of the map. */
  #enter(): void {
    const { rolesystem, enemysystem, rules } = this.battle;
    this.#ready.clear();
    for (const [i, hero] of rolesystem.roleList.entries()) {
      const x = APART * (i - (rolesystem.roleList.length - 1) / 2);
      const mate = this.#mates.get(hero.roleID);
      if (mate) mate.putAt(x, 0);
      else Object.assign(hero, { x, y: 0 });
    }
    for (const beast of rolesystem.animalList) beast.resetPos();
    if (rules.isFenced) enemysystem.createHuLan(MIDDLE);
    for (const boss of this.#waiting.splice(0)) enemysystem.enter(boss, MIDDLE);
  }

  /** The first client on which a boss falls tells the others. */
  removeBoss(boss: enemy): void {
    for (const [flagID, one] of this.#bosses) {
      if (one !== boss || !this.#bosses.delete(flagID)) continue;
      this.#tell({ type: 'boss_hp', flagID, curHp: 0 });
    }
  }

  #fell(flagID: number): void {
    const boss = this.#bosses.get(flagID);
    this.#bosses.delete(flagID);
    boss?.die();
    if (boss) this.battle.bossDead(boss);
  }
}
