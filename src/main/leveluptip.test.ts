import { beforeAll, beforeEach, expect, test } from 'vitest';
import { clientdb } from '#data/clientdb';
import { loadsSettled } from '#engine/bundle';
import { Label } from '#engine/label';
import type { Node } from '#engine/node';
import { node, seek } from '#engine/prefab';
import { play, stage } from '#engine/stage';
import { touch } from '#engine/touch';
import { playerdata } from '#main/playerdata';
import '#main/register';
import { startGame } from '#ui/testing';
import { tipLayers } from '#ui/tiphost';

const player = playerdata.instance;
const popups = () => stage.scene!.find('tips/node_tip')!.children;
const read = (root: Node, name: string) => seek(root, name)!.getComponent(Label)!.text;
const touchAside = () => {
  touch.start(1, 360, 20);
  touch.end(1, 360, 20);
  play(0.5);
};

beforeAll(startGame);
beforeEach(() => {
  stage.run(node('scene', { at: [360, 640] }, tipLayers()));
  player.setRoleData({ roleID: 7, level: 9 });
});

test('a rise shows the new limits and the rewards of every level, then each new feature', async () => {
  player.updateRoleData({ level: 10 });
  player.updateRoleData({ level: 12 });
  await loadsSettled();
  play(2);
  const [rise, ...others] = popups().filter(({ name }) => name === 'leveluptip');
  expect([read(rise, 'text_lv'), read(rise, 'text_last'), read(rise, 'text_cur')]).toEqual(['等级达到12', '45', '60']);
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
    if (shown[0] !== rise) news.push(read(shown[0], 'text_name'));
    touchAside();
  }
  const ways = clientdb.instance.rows('obtainway').filter(({ openLevel }) => openLevel > 9 && openLevel <= 12);
  expect(news.sort()).toEqual(ways.map(({ name }) => name).sort());
});
