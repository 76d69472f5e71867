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
/** He gets no higher, px: above are the counters, and the gate. */
const HIGHEST = 350;
/** Where the waves come from. */
const GATE: Spot = { x: 0, y: 640 };
/** So many gold bars lie about when a wave comes and after each chief that falls, in this part of the yard. */
const GOLD = 8;
const YARD = { side: 320, low: -250, high: 330 };
/** So many of the levels that he has from the beginning are chosen by hand; the others follow these choices. */
const CHOSEN = 12;
const ALL = 99;

const db = clientdb.instance;
const own = goldbossmanager.instance;

/** Waves of runners: the next one comes when the last one's time is up or its chief is gone, and too many who got away end it. */
export class goldbossfactory extends basefactory {
  /** The waves of this run, and until when each has time, in ms of battle time. */
  readonly waves: readonly Row<'goldboss'>[];
  readonly waveTime: readonly number[];
  /** Waves that are past. */
  curWave = 0;
  /** When the present one began, in ms of battle time. */
  gameTime = 0;
  /** Where each of those who got away crossed the line. */
  readonly escapes: Spot[] = [];
  /** The record counts as it was when the battle began. */
  readonly best = own.historyRecode;
  readonly #first = own.startWave;
  readonly #coming: goldbosswave[] = [];
  /** Levels that the hero still has to learn by himself. */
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
    // Drawn skills are there already.
    const levels = battle.skillPool.mySkill.size ? 0 : Math.min(this.#first, setting('gold_rougueChange_level'));
    this.#untaught = Math.max(0, levels - CHOSEN);
    if (levels) battle.levelUp(levels - this.#untaught);
  }

  /** The number of the present wave. */
  get wave(): number {
    return this.#first + this.curWave;
  }

  /** What counts: the first battle of all begins with nothing. */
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

  /** Those of earlier waves run on. */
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

  /** What a felled chief has swallowed, or a wave brings along, flies all over the yard. */
  #strew(from: Spot): void {
    const { itemsystem, random } = this.battle;
    const { side, low, high } = YARD;
    const left = itemsystem.itemList.filter(({ itemData }) => itemData.ID === GOLD_BAR).length;
    for (let i = left; i < GOLD; i++) {
      itemsystem.createItem(GOLD_BAR, random.whole(-side, side), random.whole(low, high), from);
    }
  }

  /** After the first choices. */
  #teach(): void {
    const { skillPool } = this.battle;
    if (this.#isTaught) return;
    this.#isTaught = true;
    // Nobody guards a treasure with bare hands.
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
