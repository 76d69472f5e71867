import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import prefab from '#growth/instruments/handbook/faqihandbooktips.prefab';

const client = await startPlayer('reader');

const owned = () => clientdb.instance.getDataByID(DIAMOND)!.getCount();
const titles = () => cells().map((cell) => textOf('txt_title', cell));
const cells = (): Node[] => {
  const rows = find('lv_cell')!.find('view')!.children[0].children;
  return [...rows].sort((a, b) => b.y - a.y).map((row) => row.children[0].children[0]);
};
async function claimed(cell: Node, taps = 1): Promise<string[]> {
  const says = await client.ask(() => {
    for (let i = 0; i < taps; i++) press('btn_get', cell);
  });
  await client.settle(0.1);
  return says;
}

test('a whole group gives its reward once, also for two taps; then it waits for more stars', async () => {
  showScene(instantiate(prefab));
  play(0.5);
  expect(titles().slice(0, 2)).toEqual(['初入仙途', '小有所成']);
  const [whole, lacking] = cells();
  const [before, { rewardNum }] = [owned(), clientdb.instance.getData('faqiGuideLv')![1001][0]];
  await claimed(whole, 2);
  expect([owned(), textOf('txt_task', cells()[0])]).toEqual([before + rewardNum, '全部升至3星']);
  expect(await claimed(cells()[0])).toEqual(['暂无可领取的奖励']);
  expect([await claimed(lacking), owned()]).toEqual([['暂无可领取的奖励'], before + rewardNum]);
});
