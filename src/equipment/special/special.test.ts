import { expect, test } from 'vitest';
import { startClient } from '#channel/testclient';
import { GOLD } from '#data/goods';
import { text } from '#data/text';
import { instantiate, type Prefab } from '#engine/prefab';
import { showScene, textOf } from '#engine/testing';
import infos from '#equipment/special/layer_specialequipinfo.prefab';
import stars from '#equipment/special/layer_specialequipstar.prefab';
import levels from '#equipment/special/layer_specialequipupgrade.prefab';
import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { heldBy } from '#heroes/hero/holds';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { basepagecontent } from '#ui/views/basepagecontent';

const specials = specialequipmanager.instance;

const client = await startClient();

test('special equipment grows by levels, stages and stars beside the hero, and gives back what it cost', async () => {
  await client.enter('novice');
  expect(await client.ask(() => Server.SpecialEquip.intensify(1))).toEqual([text(108005)]);

  client.servers.control.outfit('master', 60, 30);
  await client.enter('master', 12, 'master');
  const hero = petmanager.instance.getOnePosPet()!;
  const before = [40571, GOLD].map(countOf);
  const power = hero.getPower();
  const { maxLv } = specials.getCurQualityCfg(hero)!;
  // The red point also shows on the way there.
  expect(systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.TEAM_LINEUP)).toBe(true);
  expect([specials.isCanGrade(hero), specials.isCanQuality(hero), specials.isCanAwake(hero)]).toEqual([
    true,
    false,
    true,
  ]);

  expect(await client.ask(() => Server.SpecialEquip.brokenMirror(1))).toEqual([text(108005)]);
  await client.ask(() => Array.from({ length: maxLv }, () => Server.SpecialEquip.intensify(1)));
  expect([specials.isMaxLevelAndQuality(hero), specials.isCanGrade(hero)]).toEqual([true, false]);
  await client.ask(() => Server.SpecialEquip.brokenMirror(1));
  expect(specials.getSpecialEquip(hero)).toEqual({ grade: maxLv, quality: 1, star: 0 });
  expect([specials.getAttr(hero).ATTR_2 > 0, hero.getPower()]).toEqual([true, power]);
  // A hero with special equipment can't be given away.
  expect(heldBy(hero)).toBe(text(400331));

  const spent = specials.getRebirthItemList(hero);
  expect([40571, GOLD].map((id, i) => before[i] - countOf(id))).toEqual([spent[40571], spent[GOLD]]);
  await client.ask(() => Server.SpecialEquip.reborn(1));
  expect([specials.getSpecialEquip(hero).grade, ...[40571, GOLD].map(countOf)]).toEqual([0, ...before]);
});

test('its page leads from levels to the next stage and on; a star has a feast of its own', async () => {
  const hero = petmanager.instance.getOnePosPet()!;
  const open = (prefab: Prefab) => {
    const root = instantiate(prefab);
    showScene(root);
    root.getComponent(basepagecontent)!.updatePage(hero);
    return client.settle();
  };
  const { maxLv } = specials.getCurQualityCfg(hero)!;
  await client.ask(() => Array.from({ length: maxLv - 1 }, () => Server.SpecialEquip.intensify(1)));
  await open(levels);
  const seen = [textOf('btn_upgrade/text_btn')];
  for (let i = 0; i < 2; i++) {
    await client.tap('btn_upgrade');
    seen.push(textOf('btn_upgrade/text_btn'));
  }
  expect(seen).toEqual(['升级', '突破', '升级']);
  expect(specials.getSpecialEquip(hero)).toEqual({ grade: maxLv, quality: 1, star: 0 });

  await client.stock({ [GOLD]: 10_000_000 });
  await open(stars);
  const next = () => textOf('skill_next/text_desc');
  expect(next()).toContain('叩问心门');
  await client.tap('btn_upgrade');
  expect(specials.getSpecialEquip(hero).star).toBe(1);
  expect(next()).toContain('照见本心');
  await open(infos);
  expect([1, 2, 3].map((i) => textOf(`skill_${i}/text_desc`)?.includes(text(400319)))).toEqual([true, false, false]);
});
