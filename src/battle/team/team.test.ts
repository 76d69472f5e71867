import { beforeAll, expect, test } from 'vitest';
import bodies from '#battle/enemy/bodies';
import { MapData, MonsterType, wave } from '#battle/map/mapdata';
import type { TeamLink } from '#battle/team/teamsyncsystem';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB, SKILL_TYPE } from '#battle/world/gatherdefine';
import { field, foeAt, heroOf, repeated, seconds } from '#battle/world/testing';

import { clientdb } from '#data/tables/clientdb';
import { initAttr } from '#heroes/power/attributes';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

const STEP = 1 / 60;
const SPEED = 220;
const IDS = [7, 8, 9];
const BOSS = 103;

/** The clients of three players; those in `cut` neither send nor receive. */
function clients() {
  const boss = wave({ id: BOSS, time_s: 1000, time_e: 3000, monsterType: MonsterType.boss });
  const cut = new Set<number>();
  const mail = IDS.map((): TeamLink['heard'] => []);
  const battles = IDS.map((roleID, i) => {
    const tell = (message: unknown) => {
      for (const [other, heard] of mail.entries())
        if (other !== i && !cut.has(i) && !cut.has(other)) heard.push({ client: 100 + i, message });
    };
    const heroes = IDS.map((roleId) => ({
      ...{ roleId, level: 1, attr: initAttr({ 1: 1000, 1030: SPEED }), skills: [], buffs: [] },
    }));
    return field(
      {},
      {
        ...{ heroes, roleID, team: { heard: mail[i], tell }, random: repeated(i + 1), enemies: bodies },
        ...{ map: Object.assign(new MapData(), { monsterArray: [boss] }), mapCfg: { time: 1, level: 1, mapFile: '' } },
      },
    );
  });
  /** All of them go on. */
  const pass = (time: number, each = () => {}) => {
    for (let left = Math.round(time / STEP); left > 0; left--) {
      for (const battle of battles) if (!battle.clock.paused) battle.step();
      each();
    }
  };
  return { battles, mail, cut, pass };
}

const bossOf = ({ enemysystem }: gathercontrol) => enemysystem.enemyList.find(({ data }) => data.isBoss);

test('a hero is on all clients where he was within the last tenth of a second', () => {
  const { battles, pass } = clients();
  const [own, other] = battles;
  const hero = heroOf(own);
  const copy = other.rolesystem.getRoleByID(hero.roleID)!;
  const way: [x: number, y: number][] = [];
  /** The copy's largest distance from the way of the last tenth of a second, px; his body has 60. */
  let gap = 0;
  const look = () => {
    way.push([hero.x, hero.y]);
    gap = Math.max(gap, Math.min(...way.slice(-7).map(([x, y]) => Math.hypot(copy.x - x, copy.y - y))));
  };
  for (const angle of [0, 90, 200, 310, 45]) {
    Object.assign(own.joystick, { isOpen: true, angle });
    pass(0.65, look);
  }
  own.joystick.isOpen = false;
  pass(0.6);
  expect(gap).toBeLessThan(12);
  expect(Math.hypot(copy.x - hero.x, copy.y - hero.y)).toBeLessThan(1);
});

test('the boss enters for all at once, and falls for all when one has felled it', () => {
  const { battles, pass } = clients();
  const entered = new Map<gathercontrol, number>();
  const ended = new Map<gathercontrol, number>();
  let now = 0;
  // One client is ahead of the others.
  seconds(battles[0], 0.5);
  const watch = () => {
    now += STEP;
    for (const battle of battles) {
      if (bossOf(battle)?.isCanFound() && !entered.has(battle)) entered.set(battle, now);
      if (battle.state.result && !ended.has(battle)) ended.set(battle, now);
    }
  };
  pass(9, watch);
  const apart = (times: Map<unknown, number>) => Math.max(...times.values()) - Math.min(...times.values());
  expect([entered.size, ended.size]).toEqual([3, 0]);
  expect(apart(entered)).toBeLessThan(0.05);
  expect(battles.map(({ mapsystem }) => mapsystem.fence)).toEqual(Array(3).fill(battles[0].mapsystem.fence));
  bossOf(battles[1])!.addHp(-1e9, heroOf(battles[1]), true);
  pass(0.2, watch);
  expect(battles.map(({ state }) => state.result)).toEqual(Array(3).fill(G_BATTLE_RESULT_TAB.Win));
  expect(apart(ended)).toBeLessThan(0.05);
});

test.each([
  ['is known to have lost his link', true, 5.5],
  ['says nothing any more', false, 10],
])('nobody waits for a third player who %s', (_, isKnown, patience) => {
  const { battles, mail, cut, pass } = clients();
  pass(0.5);
  cut.add(2);
  if (isKnown)
    for (const i of [0, 1]) mail[i].push({ client: 102, message: { type: 'roleDead', roleID: 9, curHp: 0 } });
  pass(patience);
  expect(battles.map((battle) => !!bossOf(battle)?.isCanFound())).toEqual([true, true, patience > 9]);
  // He fights on alone, and so do they.
  bossOf(battles[0])!.addHp(-1e9, heroOf(battles[0]), true);
  pass(0.2);
  expect(battles.map(({ state }) => state.result)).toEqual([1, 1, undefined]);
});

test('who comes back tells the others what they have missed', () => {
  const { battles, cut, pass } = clients();
  const [own, other] = battles;
  const copy = other.rolesystem.getRoleByID(7)!;
  pass(0.3);
  cut.add(0);
  own.skillPool.mySkill.set(1031, 2);
  heroOf(own).x = 90;
  pass(0.3);
  cut.clear();
  pass(0.3);
  expect([copy.x, copy.skillPart.levelOf(1031)]).toEqual([0, 0]);
  own.teamsyncsystem.tellAll();
  pass(0.6);
  expect([Math.round(copy.x), copy.skillPart.levelOf(1031)]).toEqual([90, 2]);
});

test('a client speaks for its own hero alone, and says only what can be', () => {
  const { battles, mail, pass } = clients();
  pass(0.2);
  const [battle] = battles;
  const other = battle.rolesystem.getRoleByID(8)!;
  const info = { type: 'roleInfo', roleID: 8, curHp: 1, posX: 50, posY: 0, angle: 0 };
  const say = (client: number, message: unknown) => {
    mail[0].push({ client, message });
    seconds(battle, STEP);
    return [other.attrPart.curHp, heroOf(battle).attrPart.curHp];
  };
  expect(say(102, info)).toEqual([1000, 1000]);
  expect(say(101, { ...info, roleID: 7 })).toEqual([1000, 1000]);
  for (const broken of [{ curHp: -5 }, { curHp: '1' }, { posX: null }, { angle: 1e9 }, { type: 'constructor' }])
    expect(say(101, { ...info, ...broken })).toEqual([1000, 1000]);
  expect(say(101, info)).toEqual([1, 1000]);
  say(101, { type: 'battleTime', roleID: 8, time: 3600 });
  seconds(battle, 3);
  expect(bossOf(battle)).toBeDefined();
});

test('a teammate’s life is what his client tells; here nobody hurts him', () => {
  const { battles, pass } = clients();
  const [own, other] = battles;
  const copy = other.rolesystem.getRoleByID(7)!;
  const hit = (battle: gathercontrol, damage: number) => {
    const defer = battle.rolesystem.getRoleByID(7)!;
    const atker = foeAt(battle, 900, 900);
    defer.onDamage({ atker, defer, skill: { ID: 1 } as never, dmgType: 0, dmg: damage, specialTyp: 0, atkerId: 0 });
  };
  hit(other, 300);
  pass(0.3);
  expect(copy.attrPart.curHp).toBe(1000);
  hit(own, 5000);
  pass(0.3);
  expect([copy.isDead(), own.clock.paused]).toEqual([true, false]);
  heroOf(own).onRevive();
  pass(0.3);
  expect([copy.isDead(), copy.attrPart.curHp]).toEqual([false, 1000]);
});

test('what a hero learns while he lies there works from his return on, on all clients', () => {
  const { battles, pass } = clients();
  const [own, other] = battles;
  const passive = clientdb.instance
    .rows('skill')
    .find(({ type, buff }) => type === SKILL_TYPE.bei_dong && buff.length)!;
  const heroes = [heroOf(own), other.rolesystem.getRoleByID(heroOf(own).roleID)!];
  const worn = () => heroes.map(({ buffPart }) => buffPart.buffs.length);
  heroes[0].setLife(0);
  pass(0.2);
  own.skillPool.addSkill({ id: passive.skillID, type: passive.type, level: 1, isLast: false });
  pass(0.2);
  expect([heroes[1].isDead(), worn()]).toEqual([true, [0, 0]]);
  heroes[0].onRevive();
  pass(0.2);
  expect(worn()).toEqual([1, 1]);
});
