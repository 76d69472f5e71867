// Makes the teams, for the client and the servers: each passes rows of its own tables.
import { attributesAt } from '#assets/res/config/balance/expected';
import { commondefine } from '#data/commondefine';
import type { Rows } from '#data/tables/rows';
import { type AttributesByID, initAttr } from '#heroes/power/attributes';
import { ENEMY_POS, G_BATTLE_POS_MAX_COUNT, SOLDIER_SIDE } from '#modes/formation/battleglobaldefine';
import { BOUTS } from '#modes/formation/fight/leads';
import { type Gear, soldierAt, soldiercfg } from '#modes/formation/soldiercfg';
import type { Formation, RoleDetail } from '#net/link/protocol';

const { ENEMY, OUR } = SOLDIER_SIDE;

// --- foes

/** A row of `pet` at a level; `attr` is what was added to it. */
interface Foe {
  readonly petID: number;
  readonly level: number;
  readonly attr?: AttributesByID;
}
/** Who stands in a slot: a foe, or his id in `monster01`; 0 is nobody. */
export type Station = Foe | number;

/** Foes by slot from 1 on, as a row's columns name them (`station#`); 0 where nobody stands. */
export const stationsOf = (row: object, columns: string): number[] =>
  Array.from({ length: G_BATTLE_POS_MAX_COUNT }, (_, i) => {
    const cell = (row as Record<string, unknown>)[columns.replace('#', `${i + 1}`)];
    return typeof cell === 'number' ? cell : 0;
  });

/** A team of foes; slots without a row stay empty. */
export function foeTeam(stations: readonly Station[], rowOf: (id: number) => Foe | undefined): soldiercfg[] {
  return stations.flatMap((one, i) => {
    const foe = typeof one === 'number' ? one && rowOf(one) : one;
    return foe ? soldierAt(ENEMY, i + 1, { petID: foe.petID, level: foe.level, attr: initAttr(foe.attr) }) : [];
  });
}

/** Foes of a level by their rows of `pet`, slot by slot; `attr` is what was added to all of them. */
export const calMonsterFight = (pets: readonly number[], level: number, attr?: AttributesByID): soldiercfg[] =>
  foeTeam(pets, (petID) => ({ petID, level, attr }));

/** Makes a team that never falls: what counts is the damage. */
export const endless = (team: readonly soldiercfg[]): soldiercfg[] =>
  team.map((one) => Object.assign(one, { isEndless: true }));

// --- heroes

/** The slot of a hero without a formation: the middle of the front. */
const SLOT = 2;
/** The row of `pet` that all players' heroes have. */
export const PROTAGONIST = 10_001;

/** The gear of the hero in a player's record. */
export function gearOf({ faqi, animal = [], pet = {}, specialEquipDB = {} }: RoleDetail): Gear {
  const [hero] = Object.keys(pet);
  const slots = faqi?.plan.content.find(({ type }) => type === commondefine.FAQI_TYPE.ZHU)?.comb ?? [];
  return {
    instruments: [...slots].sort((a, b) => a.pos - b.pos).flatMap(({ protoId }) => protoId || []),
    beasts: [...animal].sort((a, b) => a.pos - b.pos),
    star: specialEquipDB[hero]?.star ?? 0,
  };
}

/** The player's own hero: first of his team, in the middle of the front. */
export const ownFighter = (petID: number, level: number, attr: AttributesByID, gear: Gear): soldiercfg =>
  soldierAt(OUR, 1, { battlePos: SLOT, petID, level, attr: initAttr(attr), gear });

/** Another player's hero, with the gear of his record. */
export function rival(role: RoleDetail): soldiercfg {
  const { pet = {}, baseInfo, attr } = role;
  const { id: petID = PROTAGONIST } = Object.values(pet)[0] ?? {};
  return soldierAt(ENEMY, SLOT, { petID, level: baseInfo.lvl, attr: initAttr(attr), gear: gearOf(role), role });
}

const moved = (hero: soldiercfg, place: number): soldiercfg =>
  Object.assign(new soldiercfg(), hero, { battlePos: (hero.side === ENEMY ? ENEMY_POS : 0) + place });

/** The hero in the slot that his player has chosen. */
export function placed(hero: soldiercfg, formation: Formation = {}): soldiercfg {
  const slot = Object.values(formation).find(({ petID }) => petID > 0);
  return slot ? moved(hero, slot.formationSlot) : hero;
}

/** The hero in the three teams of a battle of several bouts, as his formation places him; without one he is in each. */
export function threeTeams(
  hero: soldiercfg,
  { onlineBattleFormationDB: formation }: Partial<RoleDetail>,
): soldiercfg[][] {
  return Array.from({ length: BOUTS }, (_, team) => {
    if (!formation) return [hero];
    const slots = Array.from(
      { length: G_BATTLE_POS_MAX_COUNT },
      (_, i) => formation[team * G_BATTLE_POS_MAX_COUNT + i + 1],
    );
    const slot = slots.find((one) => one?.petID > 0);
    return slot ? [moved(hero, slot.formationSlot)] : [];
  });
}

/** Robots have an instrument of each school and two beasts that bite. */
const plain = [233001, 234001, 234002, 233002, 233003];
const biters = [103, 106];
/** The frame around the portraits of robots. */
const FRAME = 20;

/** A row of `robot` as a player. */
export function robotDetail({ ID, level, name, fight, face }: Rows['robot']): RoleDetail {
  const comb = plain.map((_, i) => ({ pos: i + 1, protoId: plain[(ID + i) % plain.length] }));
  return {
    baseInfo: { roleID: ID, lvl: level, name, power: fight, face, frame: FRAME } as RoleDetail['baseInfo'],
    attr: attributesAt(level),
    faqi: { grids: [], plan: { id: 1, content: [{ type: commondefine.FAQI_TYPE.ZHU, comb }] } },
    animal: biters.map((id, i) => ({ ID: id, level: 1, soulLevel: 1, star: 0, elements: [0, 0, 0, 0, 0], pos: i + 1 })),
  };
}
