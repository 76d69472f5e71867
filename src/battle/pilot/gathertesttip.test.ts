import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { gathermanager } from '#battle/entry/gathermanager';
import '#battle/pilot/register';
import { loadsSettled } from '#engine/bundle';
import { play } from '#engine/engine';
import { storage } from '#engine/platform/storage';
import { find, press, showScene } from '#engine/testing';
import { EditBox } from '#engine/text/editbox';
import { openTip } from '#ui/popups/opentip';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';

const said: string[] = [];

beforeAll(async () => {
  await loadGame();
  vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation((text) => said.push(text));
});
beforeEach(async () => {
  showScene(tipLayers());
  said.length = 0;
  openTip('prefab/onhook/gathertesttip');
  await loadsSettled();
  play(0.5);
});

async function start(entries: Record<string, string>): Promise<void> {
  for (const [name, text] of Object.entries(entries)) find(`edit_${name}`)!.getComponent(EditBox)!.text = text;
  press('btn_start');
  await loadsSettled();
}

test.each([
  [{ level: '0' }, '怪物等级'],
  [{ time: 'x' }, '战斗时长'],
  [{ skill: '' }, '不能为空'],
  [{ skill: '11011;' }, '战斗技能输入有误'],
  [{ buff: '201+' }, '战斗buff'],
  [{ map: 'nowhere' }, '地图不存在'],
])('a test battle refuses %o', async (entries, reason) => {
  const begun = vi.spyOn(gathermanager.instance, 'onGatherStart');
  await start(entries as Record<string, string>);
  expect([said, begun.mock.calls]).toEqual([[expect.stringContaining(reason)], []]);
  expect(storage.get('gather_test_map')).toBe('gather_map_test');
});

test('a test battle begins with the skills and buffs that were entered', async () => {
  await start({ skill: '10115;20113', buff: '204+1' });
  gathermanager.instance.battle!.start();
  const hero = gathermanager.instance.battle!.rolesystem.getMyRole()!;
  expect([hero.skillPart.levelOf(1011), hero.skillPart.levelOf(2011)]).toEqual([5, 3]);
  expect([201, 204].map((id) => hero.buffPart.count(id))).toEqual([1, 1]);
  expect(storage.get('gather_test_skill')).toBe('10115;20113');
});
