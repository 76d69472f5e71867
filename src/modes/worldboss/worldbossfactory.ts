import { applyBuffs } from '#battle/buff/buffref';
import { enemy } from '#battle/enemy/enemy';
import type { Spot } from '#battle/map/mapdata';
import { basefactory } from '#battle/waves/basefactory';
import { recruit } from '#battle/waves/recruit';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { ENEMY_STATUS } from '#data/commondefine';
import { worldbossmanager } from '#modes/worldboss/worldbossmanager';

/** Where the boss rises, and where the hero waits for him. */
const THRONE: Spot = { x: 0, y: 90 };
const HERO: Spot = { x: 0, y: -150 };
/** The last seconds, in which he is furious, and the buff that makes him so. */
const LAST = 30;
const FURY = ['331+1'];

const own = worldbossmanager.instance;

/** One boss who never moves: the clock ends the battle, or his death. */
export class worldbossfactory extends basefactory {
  readonly boss: enemy | undefined;
  #isFurious = false;

  constructor(battle: gathercontrol) {
    super(battle);
    Object.assign(battle.rolesystem.getMyRole() ?? {}, HERO);
    const { bossId } = own.getMapCfgData()!;
    const data = recruit(battle, bossId, battle.state.mapCfg.level, true);
    if (!data) return;
    // The boss has the life that all players have left him.
    const attr = { ...data.attr, ATTR_1: own.getWorldBossDB().curHp };
    this.boss = Object.assign(new enemy(battle, { ...data, attr }), THRONE, {
      status: ENEMY_STATUS.WAIT,
      isWaitCreate: true,
    });
    battle.enemysystem.addEnemy(this.boss);
    battle.isPauseTime = true;
    battle.enemysystem.showBossCreateEft(THRONE.x, THRONE.y, () => {
      this.boss!.isWaitCreate = false;
      battle.isPauseTime = false;
    });
  }

  /** The damage that the hero has done so far. */
  get damage(): number {
    let sum = 0;
    for (const damage of this.battle.state.statistica.values()) sum += damage;
    return sum;
  }

  /** Seconds that are left. */
  get left(): number {
    const { battleTime, mapCfg } = this.battle.state;
    return Math.max(0, mapCfg.time - battleTime);
  }

  onTimer(): void {
    const { boss, battle, left } = this;
    if (!boss || left <= 0) {
      battle.exitBattle(G_BATTLE_RESULT_TAB.Failed);
      return;
    }
    if (left < LAST && !this.#isFurious) {
      this.#isFurious = true;
      applyBuffs(boss, FURY, boss);
    }
    const hero = battle.rolesystem.getNearestRole(boss.x, boss.y);
    if (hero && boss.status === ENEMY_STATUS.WAIT) boss.orient = hero.x < boss.x ? -1 : 1;
  }

  override onBossDead(): void {
    this.battle.exitBattle(G_BATTLE_RESULT_TAB.Win);
  }
}
