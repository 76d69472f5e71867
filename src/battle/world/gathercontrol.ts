import { bulletsystem } from '#battle/bullet/bulletsystem';
import { itemsystem } from '#battle/drops/itemsystem';
import type { FirePrefab } from '#battle/emitters/fireprefab';
import { collidersystem } from '#battle/enemy/collidersystem';
import type { enemy } from '#battle/enemy/enemy';
import type { EnemyBody } from '#battle/enemy/enemybody';
import { enemysystem } from '#battle/enemy/enemysystem';
import type { BattleMode, FactoryClass } from '#battle/entry/battlemode';
import type { MapData } from '#battle/map/mapdata';
import { mapsystem } from '#battle/map/mapsystem';
import type { gatherskillpool, Offer, WheelTurn } from '#battle/picks/gatherskillpool';
import type { HeroRecord } from '#battle/role/role';
import { rolesystem } from '#battle/role/rolesystem';
import { type TeamLink, teamsyncsystem } from '#battle/team/teamsyncsystem';
import type { basefactory } from '#battle/waves/basefactory';
import { normalfactory } from '#battle/waves/normalfactory';
import { battleclock, STEP } from '#battle/world/battleclock';
import { battlerandom } from '#battle/world/battlerandom';
import { battlerules } from '#battle/world/battlerules';
import { contacts } from '#battle/world/contacts';
import { eftsystem } from '#battle/world/eftsystem';
import { findtarget } from '#battle/world/findtarget';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { gatherstate, type MapCfg } from '#battle/world/gatherstate';
import { clientdb } from '#data/tables/clientdb';
import { ladder } from '#data/tools/ladder';

/** Everything that a battle is made of; it loads nothing by itself. */
export interface BattlePlan {
  readonly mode: BattleMode;
  /** The mode's own, if it has one. */
  readonly factory?: FactoryClass<basefactory>;
  readonly mapCfg: MapCfg;
  readonly map: MapData;
  readonly heroes: readonly HeroRecord[];
  /** The player's own hero, and what it can learn. */
  readonly roleID: number;
  readonly skillPool: gatherskillpool;
  /** Fire prefabs by name, monsters' bodies by code. */
  readonly fires: ReadonlyMap<string, FirePrefab>;
  readonly enemies: Readonly<Record<string, EnemyBody>>;
  /** The connection to the teammates' clients. */
  readonly team?: TeamLink;
  /** Seed of the chance rolls, and the source of all other random numbers: the same two repeat the battle. */
  readonly seed?: number;
  readonly random?: () => number;
}

/** What the battle asks its player; it is paused until `done`. */
export interface Player {
  /** Another battle level: the player takes one of these. */
  pick(offers: readonly Offer[], done: () => void): void;
  /** A book has turned the skill wheel; what it granted is learnt already. */
  wheel(turn: WheelTurn, done: () => void): void;
  /** The own hero has fallen: `done(true)` revives him, `done(false)` ends the battle. */
  revive(done: (isRevived: boolean) => void): void;
  over(result: G_BATTLE_RESULT_TAB): void;
}

/** Seconds that a warning runs. */
const ALARM = 2.4;

const nobody: Player = {
  pick: (_, done) => done(),
  wheel: (_, done) => done(),
  revive: (done) => done(false),
  over() {},
};

/** A battle: its systems, and the step in which they take their turns. It can run without a screen. */
export class gathercontrol {
  readonly clock: battleclock;
  readonly rules: battlerules;
  readonly random: battlerandom;
  readonly state: gatherstate;
  readonly roleID: number;
  readonly skillPool: gatherskillpool;
  readonly fires: BattlePlan['fires'];
  readonly enemies: BattlePlan['enemies'];
  /** The thumb: where it points, in degrees. */
  readonly joystick = { isOpen: false, angle: 0 };
  player = nobody;
  eftsystem = new eftsystem();
  readonly contacts = new contacts(this);
  readonly collidersystem = new collidersystem(this);
  readonly findtarget = new findtarget(this);
  readonly enemysystem = new enemysystem(this);
  readonly rolesystem = new rolesystem(this);
  readonly bulletsystem = new bulletsystem(this);
  readonly itemsystem = new itemsystem(this);
  readonly teamsyncsystem: teamsyncsystem;
  readonly mapsystem: mapsystem;
  /** Makes the foes; set once the battle has begun. */
  factory: basefactory | undefined;
  /** A boss lives: the battle's time stands still. */
  isPauseTime = false;
  /** How often the own hero was revived. */
  revives = 0;
  /** The question that the player is asked now, and those after it. */
  readonly #questions: ((done: () => void) => void)[] = [];

  constructor(readonly plan: BattlePlan) {
    const { mode, mapCfg, map, roleID, fires, enemies, skillPool, team, seed, random } = plan;
    this.clock = new battleclock(!!team);
    this.teamsyncsystem = new teamsyncsystem(this, team);
    this.random = new battlerandom(seed, random);
    this.state = new gatherstate(mapCfg);
    this.rules = new battlerules(mode.rules);
    this.roleID = roleID;
    this.fires = fires;
    this.enemies = enemies;
    this.mapsystem = new mapsystem(this, map);
    this.skillPool = skillPool;
    skillPool.battle = this;
  }

  /** Several players fight here, each on his own client. */
  get isTeam(): boolean {
    return this.clock.isShared;
  }

  /** To be called once `player` and `eftsystem` are set; a second call does nothing. */
  start(): void {
    if (this.factory) return;
    for (const hero of this.plan.heroes) this.rolesystem.addRole(hero);
    this.teamsyncsystem.start();
    this.mapsystem.look();
    const { factory = normalfactory } = this.plan;
    this.factory = new factory(this);
    const own = this.rolesystem.getMyRole();
    if (own && own.attrPart.startLevel > 0) this.levelUp(own.attrPart.startLevel);
  }

  /** Takes the steps that are due after so many seconds of game time. */
  frame(seconds: number): void {
    for (let steps = this.clock.due(seconds); steps > 0 && !this.clock.paused; steps--) this.step();
  }

  step(): void {
    if (!this.isPauseTime) this.state.battleTime += STEP;
    this.teamsyncsystem.onTimer(STEP);
    this.enemysystem.onTimer(STEP);
    this.rolesystem.onTimer(STEP);
    this.bulletsystem.onTimer(STEP);
    this.factory?.onTimer(STEP);
    this.mapsystem.onTimer(STEP);
    this.clock.timers.advance(STEP);
    this.contacts.onTimer();
    // Last: between a pick-up and the question that it asks the player, nobody may fall and the battle may not end.
    if (!this.state.result) this.itemsystem.onTimer(STEP);
    this.enemysystem.sweep();
    this.bulletsystem.sweep();
    this.itemsystem.sweep();
  }

  playSkillSound(name: string): void {
    if (name) this.eftsystem.playSound('skill', name);
  }

  // --- levels

  addExp(value: number): void {
    if (this.state.addExp(value)) this.levelUp(1);
  }

  levelUp(levels: number): void {
    const { resultLevel } = this.state;
    const risen = ladder(clientdb.instance.getData('fightlv'), resultLevel + 1, resultLevel + levels);
    this.state.resultLevel += risen.length;
    for (const _ of risen) this.#ask((done) => this.#pick(done));
  }

  #pick(done: () => void): void {
    this.state.battleLevel++;
    const offers = this.skillPool.getThreeRandomValues();
    if (!offers.length) {
      done();
      return;
    }
    this.eftsystem.rise();
    this.player.pick(offers, done);
  }

  showSkillWheel(): void {
    this.#ask((done) => {
      const turn = this.skillPool.get16RandomValues();
      if (turn.cells.length) this.player.wheel(turn, done);
      else done();
    });
  }

  /** One question after another; the pause lasts until the last one is answered. */
  #ask(question: (done: () => void) => void): void {
    this.#questions.push(question);
    if (this.#questions.length === 1) this.#askNext();
  }
  #askNext(): void {
    const [question] = this.#questions;
    if (!question) {
      this.clock.release('question');
      return;
    }
    this.clock.hold('question');
    question(() => {
      this.#questions.shift();
      this.#askNext();
    });
  }

  /** Warns of a boss or a tide, and calls `done` after that. For a boss all other monsters fall. */
  showRedBox(isBoss: boolean, done?: () => void): void {
    if (isBoss) this.enemysystem.removeEnemyByBoss();
    this.eftsystem.showRedBox(isBoss, ALARM);
    if (done) this.clock.timers.after(ALARM, done);
  }

  // --- the end

  bossDead(boss: enemy): void {
    this.teamsyncsystem.removeBoss(boss);
    this.isPauseTime = false;
    this.enemysystem.cleanHuLan();
    this.factory?.onBossDead(boss);
  }

  myHeroDead(): void {
    if (this.revives >= this.rules.revives) {
      this.exitBattle(G_BATTLE_RESULT_TAB.Failed);
      return;
    }
    this.clock.hold('revive');
    this.player.revive((isRevived) => {
      this.clock.release('revive');
      if (isRevived && !this.state.result) {
        this.revives++;
        this.rolesystem.getMyRole()?.onRevive();
      } else this.exitBattle(G_BATTLE_RESULT_TAB.Failed);
    });
  }

  /** A battle ends once; from then on it stands still. */
  exitBattle(result: G_BATTLE_RESULT_TAB): void {
    if (this.state.result) return;
    this.state.result = result;
    this.clock.end();
    if (result === G_BATTLE_RESULT_TAB.Win) this.eftsystem.feast();
    else this.teamsyncsystem.leave();
    this.player.over(result);
  }
}
