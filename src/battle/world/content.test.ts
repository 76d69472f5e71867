import { beforeAll, expect, test } from 'vitest';
import { at, type Skill, skills } from '#assets/res/config/balance/skills';
import { buffRef } from '#battle/buff/buffref';
import type { bullet } from '#battle/bullet/bullet';
import { bullet_hudun } from '#battle/bullet/bullet_hudun';
import { FLY_CREATE_MODEL, type feixingprop } from '#battle/emitters/feixingprop';
import { fire_chongzhuang } from '#battle/emitters/fire_chongzhuang';
import type { FirePrefab } from '#battle/emitters/fireprefab';
import type { hudunprop } from '#battle/emitters/hudunprop';
import bodies from '#battle/enemy/bodies';
import { makers } from '#battle/scene/auras/auras';
import { fires } from '#battle/skills/testfires';
import { field, foeAt, heroOf, seconds } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import '#battle/art/kit';
import { drawPicture } from '#art/picture';
import { battleSounds } from '#art/sounds/battle';
import { musicFor } from '#art/sounds/music/music';
import { loadGame } from '#ui/testing';

const looks = new Set(
  Object.values(import.meta.glob<object>('/src/battle/skills/*/looks.ts', { eager: true })).flatMap(Object.keys),
);
const db = clientdb.instance;

beforeAll(loadGame);

test('emitters that skills name are there, with the record of each level', () => {
  const active = db.rows('skill').filter((row) => row.fireRes);
  const missing = active.filter(({ fireRes, fireId }) => {
    const prefab = fires.get(fireRes);
    return !prefab?.propList.some((record) => record.id === fireId);
  });
  expect(missing.map(({ ID }) => ID)).toEqual([]);
});

test('each level of an active skill is worth at least a tenth more', () => {
  /** A wider bullet strikes more of a crowd. */
  const worth = ({ factor, count, foes = 1, size, triggerTime }: Skill, level: number) =>
    (at(factor, level) * at(count, level) * at(foes, level) * (at(size, level) || 1) ** 1.3) / at(triggerTime, level);
  const idle = Object.entries(skills).flatMap(([no, skill]) =>
    [2, 3, 4, 5, 6].filter((level) => worth(skill, level) < 1.1 * worth(skill, level - 1)).map((level) => [no, level]),
  );
  expect(idle).toEqual([]);
});

/** The first and the last level of what heroes and their beasts strike with. */
const strikes = () =>
  db.rows('skill').filter(({ name, fireRes, level }) => name && fireRes && (level === 1 || level === 6));

/** A hero who has just learnt a skill, amid foes. */
function amid(row: Row<'skill'>, attributes: Record<number, number> = {}) {
  const battle = field({ 1: 1e6, ...attributes }, { fires });
  const foes = Array.from({ length: 24 }, (_, i) => {
    const way = 12 * i;
    return foeAt(battle, way * Math.cos(2.4 * i), 45 + way * Math.sin(2.4 * i), { 1: 1e9 });
  });
  heroOf(battle).skillPart.addSkill(row);
  return { battle, foes };
}

test('every active skill of heroes reaches somebody in a crowd, at its first and its last level', () => {
  const idle = strikes().filter((row) => {
    const { battle, foes } = amid(row);
    for (let i = 0; i < 8 && foes.every((foe) => foe.attrPart.curHp === 1e9); i++) seconds(battle, 1);
    return foes.every((foe) => foe.attrPart.curHp === 1e9);
  });
  expect(idle.map(({ ID }) => ID)).toEqual([]);
});

test('an extra bullet has a place, a way or a moment of its own', () => {
  // Beasts have none.
  const rows = strikes().filter(({ skillID, level }) => skillID < 4000 && level === 1);
  const hidden = rows.filter((row) => {
    const { battle } = amid(row, { 1040: 1 });
    const { bulletList } = battle.bulletsystem;
    const seen = new Set<bullet>();
    for (let i = 0; i < 60; i++) {
      battle.step();
      // Shields spread by themselves.
      const fresh = bulletList.filter((one) => !seen.has(one) && !(one instanceof bullet_hudun));
      for (const one of fresh) seen.add(one);
      const places = fresh.map(({ x, y, angle }) => [x, y, angle].map(Math.round).join());
      if (new Set(places).size < places.length) return true;
    }
    return false;
  });
  expect(hidden.map(({ ID }) => ID)).toEqual([]);
});

test('every bullet has a look of its own, and whoever aims looks for a target', () => {
  const faults = new Set<string>();
  const check = ({ kind, propList }: FirePrefab) => {
    for (const prop of propList) {
      const { node_bullet, isCheckTriggerDis, sectionFire } = prop;
      // A charge has no bullet: its owner runs.
      if (kind !== (fire_chongzhuang as unknown) && !looks.has(node_bullet.look))
        faults.add(`no look ${node_bullet.look}`);
      const isAimed = (prop as Partial<feixingprop>).createModel === FLY_CREATE_MODEL.朝锁定目标发射;
      if (isAimed && !isCheckTriggerDis) faults.add(`${node_bullet.look} aims at nobody`);
      if (sectionFire?.prefab_fire) check(sectionFire.prefab_fire);
    }
  };
  for (const prefab of Object.values(fires)) check(prefab);
  expect([...faults]).toEqual([]);
});

test('what buffs show and sound is there', () => {
  const faults = db.rows('battleres').flatMap((row) => {
    const names = [row.topEftBeginRes, row.topEftRes, row.btmEftBeginRes, row.btmEftRes];
    const isDrawn = !row.imgRes || drawPicture(`state/${row.imgRes}`);
    const isHeard = !row.music || row.music in battleSounds;
    return isDrawn && isHeard && names.every((name) => !name || name in makers) ? [] : row.ID;
  });
  expect(faults).toEqual([]);
});

test('stages have music', () => {
  expect(db.rows('map').filter(({ music }) => !musicFor(music))).toEqual([]);
});

test('buffs, skills, drops and bodies that rows name are there', () => {
  const [skills, monsters, items] = [db.rows('skill'), db.rows('monster'), db.rows('fightitem')];
  const records = Object.values(fires).flatMap(({ propList }) => propList as readonly Partial<hudunprop>[]);
  const named = [
    ...records.map(({ blockBuff = [] }) => blockBuff),
    ...skills.flatMap(({ buff, sBuff, aBuff, eBuff, hBuff, oBuff }) => [buff, sBuff, aBuff, eBuff, hBuff, oBuff]),
    ...monsters.map((row) => row.buffId),
    ...items.map((row) => row.buff),
    ...db.rows('tempfaqiStarLv').map((row) => row.faqiBuff || []),
  ].flat();
  const strange = new Set(named.filter((text) => !db.getBuffData(buffRef(text).buffID, buffRef(text).buffLevel)));
  expect([...strange]).toEqual([]);
  const faults = monsters.filter(
    ({ code, skill1, rewardId }) =>
      !bodies[code] || (skill1 && !db.getSkillByCfgID(skill1)) || rewardId.some((id) => !db.getData('fightitem')?.[id]),
  );
  expect(faults.map(({ ID }) => ID)).toEqual([]);
});
