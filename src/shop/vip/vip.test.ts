import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { ask } from '#data/ask';
import { DIAMOND } from '#data/goods';
import { text } from '#data/text';
import { DAY } from '#data/tools/calendar';
import { play } from '#engine/engine';
import { instantiate, type Prefab } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { getTextByErrorCode } from '#net/link/errorcodedef';
import cardPage from '#shop/vip/layer_privilege.prefab';
import vipPage from '#shop/vip/layer_vip.prefab';
import { vipmanager } from '#shop/vip/vipmanager';
import { recordOf } from '#ui/icons/recordof';
import { basepagecontent } from '#ui/views/basepagecontent';
import { c_uitablist } from '#ui/views/c_uitablist';

const WEEK = 7 * DAY;
const player = playerdata.instance;
let page: basepagecontent;

const client = await startPlayer('lin');

const diamonds = () => recordOf(DIAMOND)!.getCount();
const setVip = (record: object) =>
  client.ask(() => client.servers.control.push('lin', 'Player', 'onUpdateVipDB', record));

function show(prefab: Prefab): void {
  const root = instantiate(prefab);
  showScene(root);
  page = root.getComponent(basepagecontent)!;
  draw();
}

function draw(): void {
  page.updatePage();
  play(0.1);
}

/** Whether the daily award can be taken, and whether the weekly pack can be bought. */
const offers = () => [find('btn_get'), find('btn_buy')].map((button) => !!button);

test.each([
  [0, { level: 1, exp: 50, yuan: 5 }],
  [295, { level: 2, exp: 300, yuan: 1 }],
  [1_000_000, null],
])('with VIP experience %i the next level is %o', async (vipExp, next) => {
  await setVip({ vipExp });
  expect(vipmanager.instance.getNext()).toEqual(next);
});

test('each VIP level has an award a day and a pack a week', async () => {
  await client.ask(() => player.queryOrderID({ topupID: 4100006 }));
  client.press(0);
  await client.until(() => player.getMyVipLevel() === 1);
  await client.ask(() => {});
  show(vipPage);
  expect([textOf('text_level_title'), offers()]).toEqual([text(204032, 1), [true, true]]);
  await client.ask(() => press('btn_get'));
  const before = diamonds();
  await client.ask(() => press('btn_buy'));
  draw();
  expect([before - diamonds(), offers()]).toEqual([60, [false, false]]);
  const { takeVipDailyAward, buyVipWeeklyAward } = Server.ActivityDaily;
  expect(
    await client.ask(() => {
      takeVipDailyAward();
      buyVipWeeklyAward(1);
      buyVipWeeklyAward(2);
    }),
  ).toEqual(['activity_vip_award_dup', 'activity_vip_buy_dup', 'activity_vip_buy_level'].map(getTextByErrorCode));

  const look = (level: number) => find('tabs_levels')!.getComponent(c_uitablist)!.gotoTab(level);
  look(0);
  expect([textOf('text_level_title'), offers()]).toEqual([text(204032, 0), [false, true]]);
  look(2);
  expect([textOf('text_level'), offers()]).toEqual([text(112024, 2), [false, false]]);

  await client.pass(WEEK);
  await client.ask(() => Server.ActivityDaily.queryDailyDB());
  show(vipPage);
  expect(offers()).toEqual([true, true]);
});

test('the privilege card tells how long it lasts', async () => {
  const buyDay = ask.serverTime() - 3 * DAY;
  show(cardPage);
  expect([!!find('node_offers'), !!find('node_state')]).toEqual([true, false]);
  const state = async (remainDay: number) => {
    await setVip({ privilege: { remainDay, buyDay } });
    draw();
    return [!!find('node_offers'), textOf('text_state')];
  };
  expect([await state(30), await state(-1)]).toEqual([
    [false, text(204031) + text(204034, 27)],
    [false, text(204035) + text(204036) + text(204031)],
  ]);
});
