import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { SMALL_STAMINA_PILL, STAMINA, STAMINA_PILL } from '#data/goods';
import { text } from '#data/text';
import { instantiate } from '#engine/prefab';
import { allOf, find, middle, showScene, tap } from '#engine/testing';
import { itemmanager } from '#equipment/items/itemmanager';
import prefab from '#growth/bag/bagview.prefab';
import { touchThing } from '#growth/bag/things';
import { playerdata } from '#main/player/playerdata';
import { c_icon } from '#ui/icons/c_icon';
import { tipLayers } from '#ui/popups/tiphost';

const client = await startPlayer('lin');

test('from the bag the player swallows as many pills as there is room for', async () => {
  await client.give(SMALL_STAMINA_PILL, 9);
  await client.give(STAMINA_PILL, 9);
  await client.give(STAMINA, 480 - playerdata.instance.getAlive());
  showScene(instantiate(prefab), tipLayers());
  await client.settle(1);
  const touch = async (id: number) => {
    const icon = allOf(find('lv_content')!, c_icon).find((one) => one.getData()?.getID?.() === id)!;
    const { x, y } = middle(icon.node);
    const says = await client.ask(() => tap(x, y));
    await client.settle(1);
    return says;
  };
  expect(await touch(STAMINA_PILL)).toEqual([text(105019)]);
  expect(await touch(SMALL_STAMINA_PILL)).toEqual([]);
  await client.tap('btn_max');
  expect(await client.tap('btn_use')).toEqual([`${text(203756)}x2`, text(105041)]);
  expect(playerdata.instance.getAlive()).toBe(500);
});

test('a box with pieces opens only while there is room for them', async () => {
  const box = itemmanager.instance.getItem(42101);
  Object.assign(box.getBase()!, { previewShowIcon: [30500], previewShowCount: [1] });
  const asked = () => ['userandomboxtip', 'confirmtip'].map((name) => !!find(name));
  await client.give(30500, 195);
  touchThing(box);
  await client.settle(1);
  expect(asked()).toEqual([true, false]);
  await client.tap('btn_close');
  await client.give(30500);
  touchThing(box);
  await client.settle(1);
  expect(asked()).toEqual([false, true]);
});
