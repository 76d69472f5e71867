import { beforeEach, expect, test } from 'vitest';
import { startClient } from '#channel/testclient';
import { EXPERIENCE, MIND_PAGE } from '#data/goods';
import { text } from '#data/text';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';

const arts = wuxuemanager.instance;
const { xinfa, gongfa, jueji, shengong } = arts;

const client = await startClient();
beforeEach(() => client.enter());

const grown = () => client.grow(60, 30);
const power = () => petmanager.instance.getTeamFightPoint();

test('realm and body teach the first arts; they count and grow once the player has the level', async () => {
  expect([xinfa.learned, gongfa.learned, jueji.learned]).toEqual([[1001], [2001, 2002, 2003], []]);
  expect([arts.getAllAttr().ATTR_2, arts.getJueJiIsRed()]).toEqual([0, false]);
  expect(await client.ask(() => Server.WuxueEffect1.levelUp(1001))).toEqual([text(203019)]);

  await client.give(EXPERIENCE, 60_000);
  expect(arts.getAllAttr()).toMatchObject({ ATTR_1: 400, ATTR_2: 15 });
  expect(await client.ask(() => Server.WuxueEffect1.levelUp(1001))).toEqual([text(400530)]);
  await client.give(MIND_PAGE, 8);
  const before = power();
  expect(arts.isWuXueRedPoint()).toBe(true);
  await client.ask(() => Server.WuxueEffect1.levelUp(1001));
  expect([xinfa.getLevel(1001), countOf(MIND_PAGE), power() - before]).toEqual([2, 0, 400 + 26 * 15]);
  expect(arts.isWuXueRedPoint()).toBe(false);
});

test('a scroll teaches an ultimate skill, and three of them carry a divine one, whose level follows theirs', async () => {
  await client.give(45303, 1);
  expect(await client.ask(() => Server.WuxueSkill1.callUnlock(3003))).toEqual([text(203019)]);
  await grown();
  const before = power();
  expect([jueji.isLearned(3009), shengong.isCanActivate(4003)]).toEqual([false, false]);
  await client.ask(() => Server.WuxueSkill1.callUnlock(3009));
  expect([power() > before, shengong.isCanActivate(4003)]).toEqual([true, true]);
  expect(await client.ask(() => Server.WuxueSkill1.callUnlock(3009))).toEqual([text(108005)]);
  expect(await client.ask(() => Server.WuxueSkill2.unlock(4004))).toEqual([text(108005)]);
  await client.ask(() => Server.WuxueSkill2.unlock(4003));
  // The three ultimate skills have levels 3, 3 and 1, then 3, 3 and 4.
  expect([shengong.isLearned(4003), shengong.getLevel(4003)]).toEqual([true, 3]);
  await client.ask(() => [2, 3, 4].map(() => Server.WuxueSkill1.levelUp(3009)));
  expect([jueji.getLevel(3009), shengong.getLevel(4003)]).toEqual([4, 4]);
  expect([0, 10].map((level) => arts.getShenGongConfigData(4003, level)?.lv)).toEqual([1, undefined]);
});

test('two skills go into battle; one that is needed in the other slot changes places', async () => {
  expect(await client.ask(() => Server.WuxueSkill1.equip(3001, 0))).toEqual([text(203003)]);
  await grown();
  const held = () => arts.getWuXueEquipList();
  const [first, second, divine] = [3001, 3002, 4001].map((id) => ({ id, lv: 3 }));
  expect(held()).toEqual([first, second]);
  await client.ask(() => Server.WuxueSkill1.equip(3001, 1));
  expect(held()).toEqual([second, first]);
  await client.ask(() => Server.WuxueSkill1.equip(4001, 0));
  expect([held(), arts.isCanEquipWuxue(0)]).toEqual([[divine, first], false]);
  await client.ask(() => Server.WuxueSkill1.unequip(0));
  expect([held(), arts.isCanEquipWuxue(0)]).toEqual([[{ id: 0, lv: 0 }, first], true]);

  await client.enter('somebodyelse');
  expect([held()[1].id, jueji.learned, shengong.learned]).toEqual([0, [], []]);
});
