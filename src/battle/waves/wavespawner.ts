import { type EnemyData, enemy } from '#battle/enemy/enemy';
import { enemyaipart1 } from '#battle/enemy/enemyaipart1';
import { enemyaipart2 } from '#battle/enemy/enemyaipart2';
import { AIType, type MonsterData, MonsterType } from '#battle/map/mapdata';
import { recruit } from '#battle/waves/recruit';
import { gathercomponent } from '#battle/world/gathercomponent';
import type { gathercontrol } from '#battle/world/gathercontrol';

/** The most monsters at a time, of all waves. */
const MOST = 200;
/** Milliseconds after its end in which a wave still makes what is missing. */
const LATE = 5000;
/** Milliseconds before its end from which a wave doesn't wait for complete groups. */
const LAST = 2000;
/** px between a monster's place and its spot, at most. */
const SCATTER = 200;

/** One wave of the map. */
export class wavespawner extends gathercomponent {
  readonly #data: EnemyData | null;
  #count: number;
  /** Milliseconds between two monsters, and those that have passed. */
  readonly #interval: number;
  #clock = 0;
  #spot = 0;
  #isWarned = false;
  /** The boss is announced; it comes after that. */
  #isWarning = false;
  /** Monsters that wait until their group is complete. */
  readonly #group: enemy[] = [];

  constructor(
    battle: gathercontrol,
    readonly wave: MonsterData,
  ) {
    super(battle);
    const { count, time_interval, time_s, time_e, monsterType } = wave;
    const isAtOnce = !time_interval || monsterType === MonsterType.boss;
    this.#count = isAtOnce ? count : Math.max(Math.floor(((time_e - time_s) / time_interval) * count), 1);
    this.#interval = time_interval / count;
    this.#data = recruit(battle, wave.id, battle.state.mapCfg.level, monsterType === MonsterType.boss);
    this.valid = this.#data !== null;
  }

  onTimer(dt: number): void {
    const { wave, battle } = this;
    const now = battle.state.battleTime * 1000;
    if (now < wave.time_s || this.#isWarning) return;
    if (this.#count <= 0 || now > wave.time_e + LATE) {
      this.valid = false;
      return;
    }
    if (!this.#isWarned) {
      this.#isWarned = true;
      if (wave.monsterType === MonsterType.boss) {
        this.#warnOfBoss();
        return;
      }
      if (wave.monsterType === MonsterType.怪物潮) battle.showRedBox(false);
      battle.mapsystem.mapScale = wave.mapScale;
    }
    if (battle.isPauseTime && wave.monsterType !== MonsterType.boss) return;
    if (battle.enemysystem.enemyList.length >= MOST) return;
    this.#clock += dt * 1000;
    if (this.#clock <= this.#interval) return;
    this.#clock -= this.#interval;
    this.#create(now);
  }

  /** Announces a boss: all others fall, and the battle's time stands still until the boss has fallen. */
  #warnOfBoss(): void {
    const { wave, battle } = this;
    this.#isWarning = true;
    battle.isPauseTime = true;
    battle.showRedBox(true, () => {
      this.#isWarning = false;
      battle.mapsystem.mapScale = wave.mapScale;
      if (battle.isTeam) battle.teamsyncsystem.syncBattleTime();
      else if (battle.rules.isFenced) battle.enemysystem.createHuLan();
    });
  }

  #create(now: number): void {
    const { wave, battle } = this;
    const { node_pos: spots, aiType, group } = wave;
    const monster = new enemy(battle, this.#data!);
    if (aiType === AIType.定向移动) {
      const part = new enemyaipart2(monster);
      part.maxDis = wave.maxDis;
      monster.aiParts.push(part);
    } else {
      const part = new enemyaipart1(monster);
      part.keepDis = wave.keepDis;
      monster.aiParts.push(part);
    }
    const spot = spots[this.#spot++ % spots.length];
    monster.createX = spot.x + battle.random.whole(-SCATTER, SCATTER + 1);
    monster.createY = spot.y + battle.random.whole(-SCATTER, SCATTER + 1);
    monster.layer = group;
    monster.isWaitCreate = true;
    battle.enemysystem.addEnemy(monster);
    this.#count--;
    if (wave.monsterType === MonsterType.boss) {
      this.#enter(monster);
      return;
    }
    this.#group.push(monster);
    if (this.#group.length >= wave.atkCount || this.#count <= 0 || now >= wave.time_e - LAST) this.#release();
  }

  #enter(boss: enemy): void {
    const { isTeam, teamsyncsystem, enemysystem, mapsystem } = this.battle;
    if (!isTeam) {
      enemysystem.enter(boss, mapsystem.getCreateCenter());
      return;
    }
    teamsyncsystem.addBoss(boss);
    if (this.#count <= 0) teamsyncsystem.syncBossCreate();
  }

  /** Lets the group appear around the hero. Only monsters of waves that begin at 0 may appear in view. */
  #release(): void {
    const { mapsystem } = this.battle;
    const { x, y } = mapsystem.getCreateCenter();
    for (const monster of this.#group) {
      monster.appear(x, y);
      if (this.wave.time_s > 0) mapsystem.hide(monster);
      monster.isWaitCreate = false;
    }
    this.#group.length = 0;
  }
}
