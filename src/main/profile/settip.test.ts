import { beforeAll, expect, test } from 'vitest';
import { startClient } from '#channel/testclient';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { clientdb } from '#data/tables/clientdb';
import { play } from '#engine/engine';
import { storage } from '#engine/platform/storage';
import { instantiate, type node } from '#engine/prefab';
import { find, press, showScene } from '#engine/testing';
import { EditBox } from '#engine/text/editbox';
import { wallTime } from '#engine/time/scheduler';
import redeemcodetip from '#main/profile/redeemcodetip.prefab';
import settip from '#main/profile/settip.prefab';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

const rewards: unknown[] = [];

const client = await startClient();
beforeAll(async () => {
  tipsmanager.instance.showGetRewardTip = (drops) => rewards.push(drops);
  await client.enter('lin');
});

function open(prefab: () => ReturnType<typeof node>): void {
  const popup = instantiate(prefab);
  showScene(popup);
  popup.getComponent(basetip)!.show();
  play(0.5);
}
const isOn = (path: string) => !!find(`${path}/img_show_1`);

test('settings are kept where they belong; the server has the last word on its own', async () => {
  open(settip);
  expect(localstoragemanager.instance.getItem('isCloseFightShake')).toBe('0');
  for (const path of [
    'node_music/btn_1',
    'node_music/btn_2',
    'node_other/btn_2',
    'node_fight/btn_1',
    'node_fight/btn_2',
  ])
    press(path);
  expect(['bgMusic', 'effect'].map((key) => storage.get(key))).toEqual(['false', 'false']);
  expect(localstoragemanager.instance.getItem('isCloseFightShake')).toBe('1');
  expect(client.says.pop()).toBe('敬请期待');

  client.servers.control.refuseNext('MatchRecruit', 'callModifySetting', 'common_game_praram');
  press('node_other/btn_1');
  await client.until(() => client.says.length);
  expect(isOn('node_other/btn_1')).toBe(false);
  press('node_other/btn_1');
  await client.until(() => isOn('node_other/btn_1'));

  open(settip);
  const groups = ['node_music', 'node_other', 'node_fight'];
  expect(groups.flatMap((group) => [isOn(`${group}/btn_1`), isOn(`${group}/btn_2`)])).toEqual([
    ...[false, false],
    ...[true, false],
    ...[true, false],
  ]);
});

test('a gift code brings its rewards once', async () => {
  open(redeemcodetip);
  client.says.length = 0;
  press('btn_gift');
  expect(client.says).toEqual([clientdb.instance.getTextByID(145001)]);
  const field = find('edit_box')!.getComponent(EditBox)!;
  field.text = 'TORNWAKE';
  press('btn_gift');
  press('btn_gift');
  await client.until(() => rewards.length);
  wallTime.advance(2);
  expect(client.says.length).toBe(1);
  press('btn_gift');
  await client.until(() => client.says.length > 1);
  expect([rewards.length, field.text]).toEqual([1, 'TORNWAKE']);
});
