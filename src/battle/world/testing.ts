import type { firebase } from '#battle/emitters/firebase';
import type { FirePrefab } from '#battle/emitters/fireprefab';
import { type EnemyData, enemy } from '#battle/enemy/enemy';
import type { baseentity } from '#battle/entity/baseentity';
import { mainLine } from '#battle/mainline/mainline';
import { MapData } from '#battle/map/mapdata';
import { gatherskillpool } from '#battle/picks/gatherskillpool';
import { practice } from '#battle/pilot/practice';
import type { role } from '#battle/role/role';
import { STEP } from '#battle/world/battleclock';
import { type BattlePlan, gathercontrol } from '#battle/world/gathercontrol';
import { clientdb } from '#data/tables/clientdb';
import type { BuffBase, BuffEffect, BuffLevel, Row } from '#data/tables/tables';
import { initAttr } from '#heroes/power/attributes';

// For tests of the battle, after `await loadGame()`: an empty field, one hero in its middle, foes wherever they are wanted.

/** Random numbers that are the same every time. */
export function repeated(seed = 1): () => number {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}

/** Its hero has 1000 life, 100 attack and 200 px a second, unless other attributes are given by their ids. */
export function field(attributes: Record<number, number> = {}, plan: Partial<BattlePlan> = {}): gathercontrol {
  const battle = new gathercontrol({
    mode: mainLine,
    mapCfg: { time: 180, level: 1, mapFile: '' },
    map: new MapData(),
    roleID: 7,
    fires: new Map(),
    enemies: {},
    seed: 1,
    random: repeated(),
    heroes: [
      { roleId: 7, level: 1, attr: initAttr({ 1: 1000, 2: 100, 1030: 200, ...attributes }), skills: [], buffs: [] },
    ],
    skillPool: new gatherskillpool(practice, repeated()),
    ...plan,
  });
  battle.start();
  return battle;
}

export const heroOf = (battle: gathercontrol): role => battle.rolesystem.getMyRole()!;

/** A foe with its middle at this place, 1000 life and a radius of 20 px; `row`: values of its row in `monster`. */
export function foeAt(
  battle: gathercontrol,
  x: number,
  y: number,
  attributes: Record<number, number> = {},
  row: Partial<Row<'monster'>> = {},
): enemy {
  const data = {
    row: { type: 1, buffId: [], rewardPer: [], rewardId: [], deathMusic: '', ...row },
    body: { model: '', radius: 20 },
    attr: initAttr({ 1: 1000, ...attributes }),
    skillList: [],
    isBoss: false,
  };
  const foe = new enemy(battle, data as unknown as EnemyData);
  foe.x = x;
  foe.y = y - foe.middle;
  battle.enemysystem.addEnemy(foe);
  return foe;
}

/** A skill row of factor 100 %. */
export const skillRow = (values: Partial<Row<'skill'>> = {}): Row<'skill'> =>
  ({
    ...{ ID: 11, skillID: 1, level: 1, type: 1, factor: 10000, faqiType: 0, fireTarget: 0, weaponType: 0 },
    ...{ buff: [], sBuff: [], sRate: [], aBuff: [], aRate: [], eBuff: [], eRate: [], hBuff: [], hRate: [], oBuff: [] },
    ...{ oRate: [], skillMusic1: '', skillMusic2: '', skillMusic3: '', hurt: '', fireRes: '', fireId: 0 },
    ...values,
  }) as Row<'skill'>;

/** Gives a fighter the emitter of a prefab's first record. */
export function arm(owner: baseentity, prefab: FirePrefab, skill: Partial<Row<'skill'>> = {}): firebase {
  return owner.skillPart.addFire(prefab, prefab.propList[0].id, skillRow(skill))!;
}

export function seconds(battle: gathercontrol, time: number): void {
  for (let left = Math.round(time / STEP); left > 0; left--) battle.step();
}

interface TestBuff extends Partial<Omit<Row<'buff'>, 'effectID'>> {
  /** Effects by level: kind, then the parameters 1 to 9 and 20. */
  levels: (number | string)[][][];
}

/** Replaces the table of buffs. They last until something ends them. */
export function defineBuffs(buffs: Record<number, TestBuff>): void {
  const table = Object.entries(buffs).map(([id, { levels, ...values }]) => {
    const common = { buffID: Number(id), ReplaceRule: 2, MaxAddTimes: 0, buffType: 1, effectType: 1, time: -1 };
    const lists = { DispelBufByFlag: [], dispelPct: 10000, endBuff: [], endPct: [], endTime: [], bResID: 0, eResID: 0 };
    const rows = levels.map((effects, i) => {
      const effect = effects.map(([groupID, ...params], place) => [place, effectRow(Number(groupID), params)]);
      return [i + 1, { ...common, ...lists, ...values, level: i + 1, effect: Object.fromEntries(effect) }] as const;
    });
    return [id, { ...common, ...values, ...Object.fromEntries(rows) } as BuffBase & BuffLevel] as const;
  });
  clientdb.instance.setServerCfg({ buff: Object.fromEntries(table) });
}

function effectRow(groupID: number, params: (number | string)[]): BuffEffect {
  const cells = Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 20].map((n, i) => [`param${n}`, String(params[i] ?? '')]),
  );
  return { effectID: 1, groupID, ...cells } as BuffEffect;
}
