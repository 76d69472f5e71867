import { expect, test } from 'vitest';
import { sevendayview as view } from '#activity/sevenday/sevendayview';
import sevendayview from '#activity/sevenday/sevendayview.prefab';
import { startPlayer } from '#channel/testclient';
import { DAY } from '#data/tools/calendar';
import { engine, play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, find, showScene, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { packrow } from '#ui/rewards/packrow';
import { rewardcell } from '#ui/rewards/rewardcell';
import { c_uitablist } from '#ui/views/c_uitablist';

const client = await startPlayer('lin');

const rows = () => allOf(engine.scene!, rewardcell).map(({ text_title }) => text_title.text.split(' ')[0]);
const redDays = () => find('node_days')!.children.map(({ store }) => store.redPoint!.active);

test('a day opens after the other, tasks are claimed and offers sold before the eyes', async () => {
  const root = instantiate(sevendayview);
  showScene(root);
  root.getComponent(view)!.receive({});
  play(0.1);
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
