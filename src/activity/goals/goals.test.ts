import { expect, test } from 'vitest';
import { activitypage } from '#activity/hub/activitypage';
import type { listpage } from '#activity/hub/listpage';
import { pay } from '#activity/offers/testpay';
import { activitymamanager } from '#activity/running/activitymamanager';
import { kindOf } from '#activity/running/kinds';
import { startClient } from '#channel/testclient';
import { DIAMOND, EXPERIENCE } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import type { Asset } from '#engine/asset';
import { play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate, node } from '#engine/prefab';
import { find, press, showScene } from '#engine/testing';
import { contentOf } from '#main/letters/letter';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { AssetType, resmanager } from '#startup/resmanager';

const activities = activitymamanager.instance;

const client = await startClient();

const load = (path: string) =>
  new Promise<Asset>((done) => resmanager.instance.loadResource(AssetType.Prefab, path, (_, asset) => done(asset!)));

const STATES = { btn_draw: 'claim', btn_jump: 'go', text_short: 'wait', img_state: 'taken' };

/** Opens the page of an activity; returns a function that reads the states of its first rows. */
async function open(id: number, rows: number): Promise<() => string> {
  const control = activities.getActivityConfigByID(id)!;
  const asset = await load(`prefab/activity/${kindOf(control.tp)?.page}`);
  const page = instantiate(asset).getComponent(activitypage) as listpage;
  showScene(node('panel_content', { size: [720, 806] }, page.node));
  page.setViewInfo(control);
  return () => {
    page.updateView();
    play(0.1);
    const shown = page.lv_scroll.content.children.filter(({ active }) => active).slice(0, rows);
    const statesOf = (row: Node) => Object.entries(STATES).flatMap(([name, state]) => (find(name, row) ? state : []));
    return shown.map((row) => statesOf(row).join('+')).join();
  };
}

const draw = (times: number) => client.ask(() => Array.from({ length: times }, () => Server.Faqi.gachaPull(-1, 10)));

test.each<[string, id: number, day: number, reach: () => Promise<unknown>, before: string, after: string]>([
  ['each ten levels', 11701, 1, () => client.give(EXPERIENCE, 60_000), 'claim,wait', 'wait,wait'],
  [
    'what is done',
    10601,
    8,
    () => client.give(DIAMOND, 50_000).then(() => draw(12)),
    'wait,wait,go,claim',
    'wait,taken,wait,go',
  ],
  [
    'what is done after spending',
    30901,
    22,
    () => client.give(DIAMOND, 50_000).then(() => draw(5)),
    'claim,go',
    'taken,go',
  ],
  ['all recharges', 10402, 8, () => pay(client, 30).then(() => pay(client, 6)), 'claim,claim,go', 'claim,go,go'],
  [
    'each recharge',
    10311,
    22,
    () => pay(client, 30).then(() => pay(client, 30)),
    'claim+go,claim+go,go',
    'claim+go,claim+go,go',
  ],
  // The last one, because it lets a day pass.
  ['each day', 10201, 29, () => client.pass(DAY), 'claim,claim', 'taken,claim'],
])('%s pays its rows once; what nobody took comes by letter', async (_, id, day, reach, before, after) => {
  const { moveClock } = client.servers.control;
  await client.enter(`goal${id}`);
  await client.give(EXPERIENCE, 60_000);
  moveClock((day - 1) * DAY);
  // Some activities are for those who have paid before.
  if (day > 1) await pay(client, 6);
  const name = activities.getActivityConfigByID(id)!.activity_name;
  const look = await open(id, before.split(',').length);
  await reach();
  expect(look()).toBe(before);
  await client.ask(() => press('btn_draw'));
  expect(look()).toBe(after);
  if (day > 1) {
    await client.ask(() => moveClock(7 * DAY));
    const letters = playerdata.instance.getAwardCenterDB().map(contentOf);
    expect(letters.filter((words) => words.includes(`${name}中尚有奖励未领`)).length).toBe(
      after.includes('claim') ? 1 : 0,
    );
  }
  moveClock(-(day > 1 ? day + 6 : 0) * DAY);
});
