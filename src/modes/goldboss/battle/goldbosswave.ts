import { type EnemyData, enemy } from '#battle/enemy/enemy';
import { recruit } from '#battle/waves/recruit';
import { gathercomponent } from '#battle/world/gathercomponent';
import type { gathercontrol } from '#battle/world/gathercontrol';
import type { Row } from '#data/tables/tables';
import { enemyaipart3 } from '#modes/goldboss/battle/enemyaipart3';

/** They come over the upper edge, px from the middle. */
const TOP = 640;
const HALF = 360;
/** Milliseconds of battle time before which nobody comes. */
const START = 500;
/** Straight down. */
const DOWN = 270;

/** One wave: runners, and their chief behind the last of them. */
export class goldbosswave extends gathercomponent {
  readonly #runners: EnemyData | null;
  readonly #chief: EnemyData | null;
  /** Runners that have yet to come. */
  #count: number;
  #clock = 0;
  /** Runners that are made, but don't run yet. */
  readonly #group: enemy[] = [];

  constructor(
    battle: gathercontrol,
    readonly row: Row<'goldboss'>,
    readonly escaped: (monster: enemy) => void,
  ) {
    super(battle);
    const { monsterId, bossId, monsterLv, monsterMaxNum } = row;
    this.#runners = recruit(battle, monsterId, monsterLv);
    this.#chief = recruit(battle, bossId, monsterLv, true);
    // If the runners or the chief are missing, nobody comes: the next wave follows in its time.
    this.#count = this.#runners && this.#chief ? monsterMaxNum : 0;
  }

  get isMade(): boolean {
    return this.#count <= 0;
  }

  onTimer(dt: number): void {
    const { battle, row } = this;
    if (this.isMade || battle.state.battleTime * 1000 < START) return;
    this.#clock += dt * 1000;
    while (this.#clock > row.times && !this.isMade) {
      this.#clock -= row.times;
      this.#create(this.#runners!);
      this.#count--;
      if (this.isMade) this.#create(this.#chief!);
      if (this.isMade || (row.monsterNum > 0 && this.#group.length >= row.monsterNum)) this.#release();
    }
  }

  #create(data: EnemyData): void {
    const { battle } = this;
    const monster = new enemy(battle, data);
    monster.aiParts.push(new enemyaipart3(monster, this.escaped));
    monster.x = battle.random.whole(-HALF, HALF);
    monster.y = TOP;
    monster.isWaitCreate = true;
    battle.enemysystem.addEnemy(monster);
    this.#group.push(monster);
  }

  #release(): void {
    for (const monster of this.#group) {
      monster.angle = DOWN;
      monster.isWaitCreate = false;
    }
    this.#group.length = 0;
  }
}
