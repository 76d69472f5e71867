import { GOLD_BAR } from '#assets/res/config/balance/goldbeasts';
import type { enemy } from '#battle/enemy/enemy';
import type { Spot } from '#battle/map/mapdata';
import { basefactory } from '#battle/waves/basefactory';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB, SKILL_TYPE } from '#battle/world/gatherdefine';
import { ENEMY_STATUS } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { goldbosswave } from '#modes/goldboss/battle/goldbosswave';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';

/** Where the hero waits for them. */
const POST: Spot = { x: 0, y: -150 };
/** The hero gets no higher than this, px: above are the counters and the gate. */
const HIGHEST = 350;
/** Where the waves come from. */
const GATE: Spot = { x: 0, y: 640 };
/** Each new wave and each fallen chief fill this part of the yard up to so many gold bars. */
const GOLD = 8;
const YARD = { side: 320, low: -250, high: 330 };
/** The hero begins with several levels. The player chooses so many of their skills; the others are chosen for him. */
const CHOSEN = 12;
const ALL = 99;

const db = clientdb.instance;
const own = goldbossmanager.instance;

/** Waves of runners. The next comes in its time, or when the chief is dead or gone. Too many escapes end the battle. */
export class goldbossfactory extends basefactory {
  /** The waves of this run, and when the time of each ends, in ms of battle time. */
  readonly waves: readonly Row<'goldboss'>[];
  readonly waveTime: readonly number[];
  /** Waves that are past. */
  curWave = 0;
  /** When the present one began, in ms of battle time. */
  gameTime = 0;
  /** Where each of those who got away crossed the line. */
  readonly escapes: Spot[] = [];
  /** The best wave before this battle. */
  readonly best = own.historyRecode;
  readonly #first = own.startWave;
  readonly #coming: goldbosswave[] = [];
  /** Levels that are still to be chosen for the hero. */
  #untaught: number;
  #isTaught = false;

  constructor(battle: gathercontrol) {
    super(battle);
    this.waves = db.getGoldBossList(this.#first);
    let time = 0;
    this.waveTime = this.waves.map((wave) => (time += wave.waveTime));
    this.#createWaveEnemy();
    const hero = battle.rolesystem.getMyRole();
    if (hero) Object.assign(hero, POST);
    this.#strew(POST);
    // If the skills were drawn, the hero has them already.
    const levels = battle.skillPool.mySkill.size ? 0 : Math.min(this.#first, setting('gold_rougueChange_level'));
    this.#untaught = Math.max(0, levels - CHOSEN);
    if (levels) battle.levelUp(levels - this.#untaught);
  }

  /** The number of the present wave. */
  get wave(): number {
    return this.#first + this.curWave;
  }

  /** The result that counts: the player's first battle begins at 0. */
  get reached(): number {
    return (this.best ? this.#first : 0) + this.curWave;
  }

  onTimer(dt: number): void {
    const { battle } = this;
    this.#teach();
    for (const hero of battle.rolesystem.roleList) hero.y = Math.min(hero.y, HIGHEST);
    for (const wave of this.#coming) wave.onTimer(dt);
    if (this.escapes.length >= setting('gold_challenge_MaxescapeNum')) battle.exitBattle(G_BATTLE_RESULT_TAB.Failed);
    else if (battle.state.battleTime * 1000 > this.waveTime[this.curWave]) this.#nextWaveEnemy();
  }

  override onBossDead(boss: enemy): void {
    if (boss.status === ENEMY_STATUS.DIE) this.#strew(boss);
    this.#nextWaveEnemy();
  }

  /** The next wave comes; runners of earlier waves run on. */
  #nextWaveEnemy(): void {
    if (!this.#coming.at(-1)?.isMade) return;
    this.curWave++;
    if (this.curWave >= Math.min(this.waves.length, setting('gold_maxWaves'))) {
      this.battle.exitBattle(G_BATTLE_RESULT_TAB.Win);
      return;
    }
    this.gameTime = this.battle.state.battleTime * 1000;
    this.#createWaveEnemy();
    this.#strew(GATE);
    this.battle.levelUp(1);
  }

  #createWaveEnemy(): void {
    const escaped = ({ x, y }: Spot) => this.escapes.push({ x, y });
    this.#coming.push(new goldbosswave(this.battle, this.waves[this.curWave], escaped));
  }

  /** Gold bars fly all over the yard, from a fallen chief or with a new wave. */
  #strew(from: Spot): void {
    const { itemsystem, random } = this.battle;
    const { side, low, high } = YARD;
    const left = itemsystem.itemList.filter(({ itemData }) => itemData.ID === GOLD_BAR).length;
    for (let i = left; i < GOLD; i++) {
      itemsystem.createItem(GOLD_BAR, random.whole(-side, side), random.whole(low, high), from);
    }
  }

  /** After the player's own choices the other levels are chosen for him. */
  #teach(): void {
    const { skillPool } = this.battle;
    if (this.#isTaught) return;
    this.#isTaught = true;
    // The hero needs at least one skill that attacks.
    if (!skillPool.getMySkillList()[0].length) {
      const weapon = skillPool.getRandomSkill(ALL).find(({ type }) => type !== SKILL_TYPE.bei_dong);
      if (weapon) skillPool.addSkill(weapon);
    }
    for (; this.#untaught > 0; this.#untaught--) {
      const offers = skillPool.getThreeRandomValues();
      if (offers.length) skillPool.autoAddSkill(offers);
    }
  }
}
