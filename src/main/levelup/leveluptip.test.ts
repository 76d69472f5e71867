import { beforeAll, beforeEach, expect, test } from 'vitest';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { node, seek } from '#engine/prefab';
import { tap, textOf } from '#engine/testing';
import { playerdata } from '#main/player/playerdata';
import '#main/player/register';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';

const player = playerdata.instance;
const popups = () => engine.scene!.find('tips/node_tip')!.children;

beforeAll(loadGame);
beforeEach(() => {
  engine.run(node('scene', { at: [360, 640] }, tipLayers()));
  player.setRoleData({ roleID: 7, level: 9 });
});

test('a rise shows the new limits and the rewards of every level, then each new feature', async () => {
  player.updateRoleData({ level: 10 });
  player.updateRoleData({ level: 12 });
  await loadsSettled();
  play(2);
  const [rise, ...others] = popups().filter(({ name }) => name === 'leveluptip');
  expect(['text_lv', 'text_last', 'text_cur'].map((name) => textOf(name, rise))).toEqual(['等级达到12', '45', '60']);
  const levels = [10, 11, 12].map((level) => clientdb.instance.getData('exp')![level]!);
  const rewards = levels.flatMap((row) =>
    [row.awardItem1, row.awardItem2, row.awardItem3, row.awardItem4].filter(Boolean),
  );
  expect([seek(rise, 'content')!.children.length, others.length, player.getBeforeLevel()]).toEqual([
    rewards.length,
    0,
    12,
  ]);

  expect(popups().at(-1)).toBe(rise);
  const news: string[] = [];
  while (popups().length && news.length < 20) {
    const shown = popups().filter((popup) => popup.find('node_show')!.active);
    expect(shown).toEqual([popups().at(-1)]);
    if (shown[0] !== rise) news.push(textOf('text_name', shown[0])!);
    tap(360, 20);
    play(0.5);
  }
  const ways = clientdb.instance.rows('obtainway').filter(({ openLevel }) => openLevel > 9 && openLevel <= 12);
  expect(news.sort()).toEqual(ways.map(({ name }) => name).sort());
});

test('a rise is told after the rewards that brought it', async () => {
  tipsmanager.instance.showGetRewardTip([{ objectID: 43101, objectCount: 500 }]);
  await loadsSettled();
  player.updateRoleData({ level: 10 });
  await loadsSettled();
  play(2);
  const seen = () => popups().map((popup) => popup.find('node_show')?.active ?? popup.name);
  expect(seen().slice(-2)).toEqual([false, 'getrewardtip']);
  tap(360, 20);
  play(0.5);
  expect([popups().at(-1)!.name, seen().at(-1)]).toEqual(['leveluptip', true]);
});
