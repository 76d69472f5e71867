import type { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';

/** What a battle takes from its map's configuration. */
export interface MapCfg {
  /** The second in which its boss comes; 0: it has no fixed length. */
  time: number;
  /** How strong the monsters are, a row of `monsterlv`: up to 100 as in the stage of that number. */
  level: number;
  /** Its ground, in `prefab/gather/map/`, and which of its stages; the first one if left out. */
  mapFile: string;
  map?: number;
  /** Its id on the servers, its music, and the chapter whose land is shown. */
  ID?: number;
  music?: string;
  chapter?: number;
}

const db = clientdb.instance;

/** How far the battle is: time, levels, kills, damage. */
export class gatherstate {
  /** Seconds of battle time; it stands still while a boss lives. */
  battleTime = 0;
  /** The level whose choice was offered last; it follows `resultLevel`, the level earned, choice by choice. */
  battleLevel = 0;
  resultLevel = 0;
  exp = 0;
  gold = 0;
  /** By role id. */
  readonly kills = new Map<number, number>();
  /** The own hero's damage by skill. */
  readonly statistica = new Map<number, number>();
  result: G_BATTLE_RESULT_TAB | undefined;
  #fire = 0;
  #maxFire = 0;
  #damagePerFire = 0;
  #damage = 0;
  #strength = 1;

  constructor(readonly mapCfg: MapCfg) {}

  // --- experience

  /** Experience that the next level takes. */
  get needExp(): number {
    return db.getData('fightlv')?.[this.resultLevel + 1]?.exp ?? Number.POSITIVE_INFINITY;
  }

  getExpProgress(): number {
    return this.exp / this.needExp;
  }

  /** Returns whether it was enough for a level; at most one at a time, the rest stays. */
  addExp(value: number): boolean {
    this.exp += value;
    const need = this.needExp;
    if (this.exp < need) return false;
    this.exp -= need;
    return true;
  }

  // --- the fire gauge that martial arts are paid from

  get fire(): number {
    return this.#fire;
  }
  set fire(value: number) {
    this.#fire = Math.min(value, this.#maxFire);
  }
  get maxFire(): number {
    return this.#maxFire;
  }

  /** Sets up the gauge for a hero of this attack and player level. */
  setMyFireAdd(attack: number, level: number): void {
    this.#maxFire = db.getMaxFireForLv(level) ?? 0;
    this.#damagePerFire = attack * setting('fight_anger_damagenum');
  }

  /** Counts damage of the own hero, which fills the gauge; damage beyond a point of fire is lost. */
  addStatistica(skillID: number, damage: number): void {
    this.#damage += damage;
    if (this.#damage >= this.#damagePerFire) {
      this.#damage = 0;
      this.fire++;
    }
    this.statistica.set(skillID, (this.statistica.get(skillID) ?? 0) + damage);
  }

  // --- monsters

  addKillCount(roleID: number): void {
    this.kills.set(roleID, (this.kills.get(roleID) ?? 0) + 1);
  }

  /** The row by which new monsters are stronger; each read moves it on by one row at most. */
  get fightTimeCfg(): Row<'fighttime'> | undefined {
    const table = db.getData('fighttime');
    const passed = Math.min(Math.floor((this.battleTime / this.mapCfg.time) * 100), 100);
    const next = table?.[this.#strength + 1];
    if (next && passed >= next.time / 100) this.#strength++;
    return table?.[this.#strength];
  }
}
