import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { engine, play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate, seek } from '#engine/prefab';
import { find } from '#engine/testing';
import { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { type ActivityButton, features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import menus from '#main/scene/systemui.prefab';
import '#main/player/register';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';

const player = playerdata.instance;
const activity = (indexType: number, tp: number, id = indexType) =>
  ({
    indexType,
    tp,
    activity: id,
    activity_name: `活动${id}`,
    activity_icon: 'main/main_3002',
  }) as ActivityButton;
let running: ActivityButton[] = [];
let root: Node | undefined;

const shown = () =>
  find('menu_activities/node_buttons')!
    .children.filter((button) => button.active)
    .map((button) => [button.find('text')!.getComponent(Label)!.text, button.store.redPoint!.active]);

beforeAll(async () => {
  await loadGame();
  vi.spyOn(systemmanager.instance, 'isThere').mockReturnValue(true);
});
beforeEach(() => {
  features.activities = (group) => running.filter(({ indexType }) => Math.floor(indexType / 100) === group);
  player.setRoleData({ roleID: 7, level: 60 });
  running = [];
  root?.destroy();
  root = engine.scene!.add(instantiate(menus));
});

test('activities of one place share a button; it waits when one of them does', () => {
  systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.DAILY_ACTIVITY, ({ activity }) => activity === 8);
  features.activityWaits = ({ tp }) => tp === 31;
  running = [
    activity(102, 1, 8),
    activity(102, 2, 9),
    activity(101, 3),
    activity(103, 4),
    activity(205, 31),
    activity(205, 7, 210),
    activity(301, 114),
  ];
  play(0.1);
  expect(shown()).toEqual([
    ['充值活动', true],
    ['福利活动', false],
    ['活动205', true],
    ['连续充值', false],
  ]);
  const open = vi.spyOn(tipsmanager.instance, 'showActivityTipByTP').mockImplementation(() => {});
  seek(root!, 'btn_205')!.getComponent(Button)!.click();
  expect(open).toHaveBeenCalledWith(running[4]);

  running = [activity(205, 31)];
  player.updateRoleData({ gold: 1 });
  play(0.1);
  expect(shown()).toEqual([['活动205', true]]);
});

test('however many changes come in a frame, the menus are built once', () => {
  play(0.1);
  const build = vi.spyOn(features, 'activities');
  for (let gold = 0; gold < 50; gold++) player.updateRoleData({ gold });
  play(0.1);
  expect(build).toHaveBeenCalledTimes(3);
});
