import { beforeAll, expect, test } from 'vitest';
import { startClient } from '#channel/testclient';
import { DIAMOND, GOLD, SMALL_STAMINA_PILL } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { DAY } from '#data/tools/calendar';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, find, middle, showScene } from '#engine/testing';
import { awardcentercell } from '#main/letters/awardcentercell';
import awardcenterinfotip from '#main/letters/awardcenterinfotip.prefab';
import awardcentertip from '#main/letters/awardcentertip.prefab';
import { contentOf, inOrder, titleOf } from '#main/letters/letter';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { LetterRecord } from '#net/link/protocol';
import { c_icon } from '#ui/icons/c_icon';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

const rewards: unknown[] = [];
const player = playerdata.instance;

const client = await startClient();
beforeAll(async () => {
  tipsmanager.instance.showGetRewardTip = (drops) => void rewards.push(drops);
  await client.enter('lin');
});

const letter = (changes: Partial<LetterRecord>): LetterRecord => ({
  awardID: 1,
  awardFrom: 1,
  awardTime: 1,
  take: 1,
  objs: {},
  ...changes,
});

test('a letter speaks with its own words or with those of its kind, and nothing in it is markup', () => {
  const mark = '<color=#ff0000>云</color>';
  const cases: [Partial<LetterRecord>, string, string | RegExp][] = [
    [{ params: { 0: 15 } }, '比武排名奖励', /位列<\/color><color=#ff0000>15<\/color>/],
    [{ params: { 0: encodeURI(mark) } }, '比武排名奖励', /&lt;color=#ff0000&gt;云&lt;/],
    [{ params: { 0: '100%' } }, '比武排名奖励', />100%</],
    [{ params: { awardTitle: encodeURI('补偿'), awardString: '%s' }, awardFrom: '6' }, '补偿', '系统补偿'],
    [{ params: { awardString: encodeURI(`多谢${mark}`) } }, '比武排名奖励', /^多谢&lt;color/],
    [{ awardFrom: 0 }, '', clientdb.instance.getTextByID(204048)],
    [{ awardFrom: 999 }, '', ''],
  ];
  for (const [changes, title, content] of cases) {
    expect(titleOf(letter(changes))).toBe(title);
    if (typeof content === 'string') expect(contentOf(letter(changes))).toBe(content);
    else expect(contentOf(letter(changes))).toMatch(content);
  }
  const [read, old, fresh] = [
    letter({ take: 2, awardTime: 100 }),
    letter({ awardTime: 50 }),
    letter({ awardTime: 80 }),
  ];
  expect(inOrder([read, old, fresh])).toEqual([fresh, old, read]);
});

test('however long a letter is, its button stays on the screen', () => {
  const params = { awardString: encodeURI('多谢道友相助。'.repeat(400)) };
  const tip = instantiate(awardcenterinfotip);
  showScene(tip);
  tip.getComponent(basetip)!.receive({ data: letter({ params }), handlerTakeAward: () => {} } as never);
  expect(middle(find('btn_get')!).y).toBeGreaterThan(40);
  expect(find('sv_content/content')!.height).toBeGreaterThan(find('sv_content')!.height);
});

test('a letter without gifts opens no popup of rewards', async () => {
  for (const answer of [{}, { dropData: [] }]) {
    await client.ask(() => client.servers.control.push('lin', 'AwardCenter', 'onTakeAward', answer));
  }
  expect(rewards).toEqual([]);
});

test('gifts are taken once, one by one or all at once; what is gone is refused', async () => {
  showScene(instantiate(awardcentertip));
  const gold = () => player.getRoleVo()!.gold;
  const supplies = () => player.getAwardCenterDB().filter((one) => titleOf(one) === '每日补给');
  const states = () => supplies().map(({ take }) => take);
  const [{ awardID }] = supplies();

  expect([states(), player.awardCenterIsRedPoint(), gold()]).toEqual([[1], true, 10000]);
  expect(await client.tap('btn_delete')).toEqual(['没有可删除的邮件']);
  await client.tap('btn_got');
  expect([states(), player.awardCenterIsRedPoint(), gold()]).toEqual([[2], false, 15500]);
  expect(rewards).toEqual([
    [
      { objectID: SMALL_STAMINA_PILL, objectCount: 1 },
      { objectID: GOLD, objectCount: 5500 },
      { objectID: DIAMOND, objectCount: 15 },
    ],
  ]);
  expect(await client.ask(() => Server.AwardCenter.takeAward(awardID))).toEqual(['奖励已领取或暂不可领取']);
  expect(await client.tap('btn_get')).toEqual(['没有可领取的邮件']);

  // The next days bring more.
  for (let day = 0; day < 2; day++) {
    client.servers.control.moveClock(DAY);
    await client.ask(() => Server.AwardCenter.getData());
  }
  expect(states()).toEqual([2, 1, 1]);
  // Only letters that were taken are grey, although the rows are reused.
  await client.settle();
  const letters = allOf(engine.scene!, awardcentercell);
  const isGrey = (cell: awardcentercell) => allOf(cell.node, c_icon)[0].img_icon.grey;
  expect(letters.map((cell) => isGrey(cell) === cell.btn_got.node.active)).not.toContain(true);
  client.servers.control.refuseNext('AwardCenter', 'oneTakeAward', 'awardcenter_dup');
  expect(await client.tap('btn_get')).toEqual(['奖励已领取或暂不可领取']);
  await client.tap('btn_get');
  expect([states(), gold(), rewards.length]).toEqual([[2, 2, 2], 26500, 2]);
  await client.tap('btn_delete');
  expect([states(), !!find('node_nothing')]).toEqual([[], true]);

  // Letters are kept for a month, and those that still hold something for ever.
  const pass = async (days: number) => {
    await client.pass(days * DAY);
    await client.settle();
  };
  await pass(1);
  await client.tap('btn_got');
  await pass(1);
  expect(states()).toEqual([2, 1]);
  const { awardID: waiting } = supplies()[1];
  await pass(40);
  expect([supplies()[0].awardID, states().includes(2)]).toEqual([waiting, false]);
  expect(await client.ask(() => Server.AwardCenter.takeAward(awardID))).toEqual(['奖励不存在']);
});
