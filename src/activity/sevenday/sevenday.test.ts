import { expect, test, vi } from 'vitest';
import { activitymamanager } from '#activity/running/activitymamanager';
import { sevendayview as view } from '#activity/sevenday/sevendayview';
import sevendayview from '#activity/sevenday/sevendayview.prefab';
import { startPlayer } from '#channel/testclient';
import { DIAMOND } from '#data/goods';
import { text } from '#data/text';
import { DAY } from '#data/tools/calendar';
import { engine, play } from '#engine/engine';
import { Sprite } from '#engine/picture/sprite';
import { instantiate } from '#engine/prefab';
import { allOf, find, showScene, textOf } from '#engine/testing';
import { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import { packrow } from '#ui/rewards/packrow';
import { rewardcell } from '#ui/rewards/rewardcell';
import { c_uitablist } from '#ui/views/c_uitablist';

const client = await startPlayer('lin');

const rows = () => allOf(engine.scene!, rewardcell).map(({ text_title }) => text_title.text.split(' ')[0]);
const redDays = () => find('node_days')!.children.map(({ store }) => store.redPoint!.active);
const event = () => activitymamanager.instance.getActivityConfigByIndexType(103)[0];
const tell = (module: string, message: string, data: object) =>
  client.ask(() => client.servers.control.push('lin', module, message, data));

function open(): void {
  const root = instantiate(sevendayview);
  showScene(root);
  root.getComponent(view)!.receive({});
  play(0.1);
}

test('whoever comes before the first day sees what it will bring, and can take it as soon as it begins', async () => {
  const move = (seconds: number) => client.ask(() => client.servers.control.moveClock(seconds));
  const look = () => [rows(), redDays().indexOf(true), find('btn_draw')!.getComponent(Sprite)!.grey];
  const tasks = ['累计登录1天', '等级达到8级', '领取游历收益2次'];
  await move(-DAY);
  open();
  expect([look(), await client.tap('btn_draw')]).toEqual([[tasks, -1, true], ['暂未开启']]);
  await move(DAY);
  play(1.1);
  expect(look()).toEqual([tasks, 0, false]);
});

test('a day opens after the other, tasks are claimed and offers sold before the eyes', async () => {
  open();
  const choose = (day: number) => client.ask(() => find('node_days')!.children[day - 1].getComponent(Button)!.click());
  const turn = (page: number) => {
    find('tabs_pages')!.getComponent(c_uitablist)!.gotoTab(page);
    play(0.1);
  };
  expect([rows(), redDays().indexOf(true)]).toEqual([['累计登录1天', '等级达到8级', '领取游历收益2次'], 0]);
  await client.tap('btn_draw');
  expect([rows().at(-1), redDays().includes(true), textOf('text_percent')]).toEqual(['累计登录1天', false, '进度：1%']);
  expect(await choose(2)).toEqual(['暂未开启']);

  turn(3);
  const offers = () => allOf(engine.scene!, packrow).map(({ btn_buy }) => btn_buy.node.active);
  expect(offers()).toEqual([true, true, true]);
  expect(await client.tap('btn_buy')).toEqual(['贵族等级不足']);
  await client.ask(() => allOf(engine.scene!, packrow)[0].btn_buy.click());
  play(0.1);
  expect(offers()).toEqual([true, true, false]);

  client.servers.control.moveClock(DAY);
  await client.ask(() => {});
  play(5);
  expect(redDays().indexOf(true)).toBe(1);
  await choose(2);
  turn(0);
  expect(rows()[0]).toBe('累计登录2天');
});

test('boxes go by their places in the configuration', async () => {
  const { activity, extra } = event();
  await tell('ActivityConfig', 'onActivityExtraConfig', { [extra]: { 1: { progress: 20 }, 2: { progress: 40 } } });
  await tell('ActivitySeven', 'onUpdateSevenDB', { sevenDB: { [activity]: { percent: 45, award: { 1: 1 } } } });
  const ask = vi.spyOn(Server.ActivitySeven, 'progressAward').mockReturnValue(true);
  open();
  expect([await client.tap('box_1'), ask.mock.calls]).toEqual([[text(151005)], []]);
  await client.tap('box_2');
  expect(ask.mock.calls).toEqual([[activity, 2]]);
});

test('an offer that names no VIP level is for everybody', async () => {
  const offer = { ID: 10101, day: 1, tag: 1, tagName: '', condParam: [1, 2], awardObjID1: DIAMOND, awardObjNum1: 1 };
  await tell('ActivityConfig', 'onSetActivityCaseConfig', { [event().activity]: { 10101: offer } });
  const ask = vi.spyOn(Server.ActivitySeven, 'buyHalf').mockReturnValue(true);
  open();
  find('btn_day_1')!.getComponent(Button)!.click();
  play(0.1);
  await client.tap('btn_buy');
  expect(ask).toHaveBeenCalledOnce();
});

test('a task without a way there shows what it asks for', async () => {
  const task = { ID: 10101, day: 1, tag: 1, tagName: '', condType: 1005, condParam: [30], jump: 0 };
  await tell('ActivityConfig', 'onSetActivityCaseConfig', { [event().activity]: { 10101: task } });
  open();
  find('btn_day_1')!.getComponent(Button)!.click();
  play(0.1);
  expect(allOf(find('node_lead')!, Label).map(({ text }) => text)).toEqual(['目标', '30', '']);
});
