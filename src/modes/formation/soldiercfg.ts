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
  /** That of his own weapon: it brings skills. */
  readonly star: number;
}

/** A fighter as he enters: the servers reckon with the same record as the client. */
export class soldiercfg {
  /** The row of `pet` that he is and looks like. */
  petID = 0;
  level = 1;
  /** All of a hero's; of a foe only what was added to it. */
  attr: AttributeMap = initAttr();
  /** His slot, 1 to 6, and the same on the battlefield. */
  teamPos = 1;
  battlePos = 1;
  side = SOLDIER_SIDE.OUR;
  style = SOLDIER_ENTER_STYLE.MOVE_IN;
  atkMode = G_BATTLE_ATK_MODE_TAB.NORMAL;
  isBoss = false;
  /** It never falls: what counts is the damage. */
  isEndless = false;
  /** Numbers of blows that call the skills 1 to 4 of a boss whose blows are counted, and these skills. */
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
