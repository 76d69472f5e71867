import { type AttributeMap, initAttr } from '#heroes/power/attributes';
import {
  ENEMY_POS,
  G_BATTLE_ATK_MODE_TAB,
  SOLDIER_ENTER_STYLE,
  SOLDIER_SIDE,
} from '#modes/formation/battleglobaldefine';
import type { RoleDetail } from '#net/link/protocol';

/** What a hero brings into the fight: his instruments in their order, and the beasts behind him. */
export interface Gear {
  readonly instruments: readonly number[];
  readonly beasts: readonly { readonly ID: number; readonly star: number }[];
  /** Stars of his own weapon, which brings skills. */
  readonly star: number;
}

/** A fighter before the fight; client and servers calculate with the same record. */
export class soldiercfg {
  /** His row in `pet`. */
  petID = 0;
  level = 1;
  /** All attributes of a hero; of a foe, only those added to its level's. */
  attr: AttributeMap = initAttr();
  /** His slot, 1 to 6, and his position on the battlefield: the enemy's are counted from `ENEMY_POS`. */
  teamPos = 1;
  battlePos = 1;
  side = SOLDIER_SIDE.OUR;
  style = SOLDIER_ENTER_STYLE.MOVE_IN;
  atkMode = G_BATTLE_ATK_MODE_TAB.NORMAL;
  isBoss = false;
  /** It never falls: what counts is the damage. */
  isEndless = false;
  /** For a boss whose blows are counted: after how many blows each of his skills 1 to 4 comes, and these skills. */
  atkcount: readonly number[] = [];
  atkskill: readonly number[] = [];
  /** Heroes have it, foes don't. */
  gear?: Gear;
  /** Another player's hero: who he is. */
  role?: RoleDetail;
}

/** A new record for a side and slot; `values` are what else is known of him. */
export function soldierAt(side: SOLDIER_SIDE, slot: number, values: Partial<soldiercfg>): soldiercfg {
  const battlePos = side === SOLDIER_SIDE.OUR ? slot : ENEMY_POS + slot;
  return Object.assign(new soldiercfg(), { side, teamPos: slot, battlePos }, values);
}
