import { beforeAll, expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { EXPERIENCE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { play } from '#engine/engine';
import { instantiate, type Prefab } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { godwilltips } from '#shop/godwill/godwilltips';
import prefab from '#shop/godwill/godwilltips.prefab';
import view from '#shop/godwill/godwillview.prefab';
import { countOf } from '#ui/icons/recordof';
import { pxlistview } from '#ui/lists/pxlistview';

const client = await startPlayer('lin');
beforeAll(async () => {
  await client.give(EXPERIENCE, 20_000_000);
});

async function open(screen: Prefab): Promise<void> {
  showScene(instantiate(screen));
  await client.settle();
}

test('a hero is visited once a jade of his was found, and parts with more for tickets', async () => {
  const row = clientdb.instance.getPetChallengeList(1).at(-1)!;
  const jade = clientdb.instance.getData('pet')![row.lockPetID].soulItem;
  const visit = () => {
    const cell = find('lv_heroes')!.getComponent(pxlistview)!.getItemByIdx(0)!.content!.children[0];
    press('panel_touch', cell);
    return client.popups.pop() as [string, Row<'petchallenge'>] | undefined;
  };
  await open(view);
  expect(visit()).toBeUndefined();
  await client.give(jade, 1);
  play(0.1);
  expect(visit()).toEqual(['prefab/godwill/godwilltips', row]);
  await client.give(row.needItem, 2 * row.itemNum - 1 - countOf(row.needItem));
  await open(prefab);
  find('godwilltips')!.getComponent(godwilltips)!.receive(row);
  await client.ask(() => {
    press('btn_get');
    press('btn_get');
  });
  play(0.1);
  expect([countOf(jade), countOf(row.needItem)]).toEqual([1 + row.rewardNum, row.itemNum - 1]);
  expect(textOf('text_chipCount')).toContain(`${1 + row.rewardNum}/`);
});
