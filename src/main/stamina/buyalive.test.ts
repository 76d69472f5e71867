import { beforeAll, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { DIAMOND, STAMINA_PILL } from '#data/goods';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene } from '#engine/testing';
import { Label } from '#engine/text/label';
import { playerdata } from '#main/player/playerdata';
import buyalive from '#main/stamina/buyalive.prefab';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

const shops: number[] = [];

const client = await startClient();
beforeAll(async () => {
  obtainmanager.instance.showObtainTip = (id) => void shops.push(id);
  await client.enter('lin');
});

function open(): void {
  showScene(instantiate(buyalive));
  play(0.5);
}

test('stamina is bought until the diamonds end, and so often a day', async () => {
  open();
  const buy = async () => {
    await client.tap('btn_buy');
    const left = find('label_surplus')!.getComponent(Label)!.text;
    return [playerdata.instance.getAlive(), playerdata.instance.getDiamond(), left];
  };
  for (let i = 1; i < 5; i++) await buy();
  // Costs the last hundred diamonds.
  expect(await buy()).toEqual([190, 0, '今日剩余购买次数：5']);
  expect(await buy()).toEqual([190, 0, '今日剩余购买次数：5']);
  expect(shops).toEqual([DIAMOND]);

  await client.give(DIAMOND, 1000);
  for (let i = 0; i < 5; i++) await buy();
  expect(await buy()).toEqual([290, 500, '今日剩余购买次数：0']);
  expect(client.says).toEqual(['结晶不足', '今日购买次数已达到上限！']);
});

test('whoever has pills for it can take them first', async () => {
  open();
  expect(find('btn_use')).toBeUndefined();
  await client.give(STAMINA_PILL, 1);
  open();
  const use = vi.spyOn(tipsmanager.instance, 'showUseItemTips').mockImplementation(() => {});
  press('btn_use');
  expect([use.mock.lastCall, find('buyalive')]).toEqual([[STAMINA_PILL], undefined]);
});
