import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ask, type RoleVo } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { BREAK_PILL } from '#data/goods';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { tap } from '#engine/testing';
import { c_costitem } from '#ui/icons/c_costitem';
import costitem from '#ui/icons/c_costitem.prefab';
import { c_faceicon } from '#ui/icons/c_faceicon';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { c_artifact } from '#ui/icons/kinds/c_artifact';
import artifacts from '#ui/icons/kinds/c_artifact.prefab';
import type { RoleDetail } from '#ui/people/askforrole';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';

const tips = tipsmanager.instance;
const fly = vi.spyOn(tips, 'flyMsg').mockImplementation(() => {});
const info = vi.spyOn(tips, 'showOpponentInfo').mockImplementation(() => {});
const ways = vi.spyOn(tips, 'showObtainwaytip').mockImplementation(() => {});

beforeAll(async () => {
  await loadGame();
  ask.roleID = () => 100007;
  ask.roleVo = () => ({ level: 20, face: 2, frame: 3 }) as RoleVo;
});
beforeEach(() => {
  engine.scene!.destroyChildren();
  vi.clearAllMocks();
});

test('a portrait tells who it is: from the server, by what the screen has, or not at all for the player', () => {
  const asked = vi.fn();
  ask.queryRole = asked;
  const face = engine.scene!.add(instantiate(faceicon)).getComponent(c_faceicon)!;
  face.setData(5, false, 100007);
  expect([face.getFaceID(), face.getFaceFrameID()]).toEqual([2, 3]);
  tap();
  expect(fly).toHaveBeenCalledWith('不能查看自己信息~~~');

  face.setData(5, false, '100008', 'rank', 0);
  expect([face.getFaceID(), face.getFaceFrameID()]).toEqual([5, 1]);
  tap();
  expect(asked.mock.calls).toEqual([[100008]]);
  // Answers to other requests are ignored.
  for (const roleID of [99999, 100008, 100008]) {
    const data = { baseInfo: { roleID } } as RoleDetail;
    eventmanager.getInstance().emit(NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO, { data });
  }
  expect(info.mock.calls).toEqual([[{ baseInfo: { roleID: 100008 } }, 'rank']]);

  face.setRoleDB({ name: '乙' });
  tap();
  expect(info.mock.lastCall).toEqual([{ name: '乙' }, 'rank']);
});

test('a cost line knows whether the player can pay and where more comes from', () => {
  let owned = 3;
  objectKinds.set(4, {
    record: (id) => ({
      getBase: () => clientdb.instance.getData('item')?.[id],
      getCount: () => owned,
      setCount: () => {},
    }),
  });
  const cost = engine.scene!.add(instantiate(costitem)).getComponent(c_costitem)!;
  expect([cost.text_name.text, cost.isEnough(true)]).toEqual(['???', true]);
  cost.setData({ itemId: BREAK_PILL, need: 5 });
  expect([cost.text_name.text, cost.text_have.text]).toEqual(['突破丹', '<color=#811010>3</color>/5']);
  expect([cost.isEnough(), ways.mock.calls.length]).toEqual([false, 0]);
  expect([cost.isEnough(true), ways.mock.lastCall?.[0]]).toEqual([false, BREAK_PILL]);
  owned = 5;
  cost.setData({ itemId: BREAK_PILL, need: 5 });
  expect([cost.text_have.text, cost.isEnough(true)]).toEqual(['<color=#00520c>5</color>/5', true]);
  expect(ways).toHaveBeenCalledTimes(1);
});

test('a pair of artifacts shows two signs, a whole suit one', () => {
  const suits = { 1: { suitId: 1, suitIcon: 'yin-yang' }, 2: { suitId: 2, suitIcon: 'rune-stone' } };
  clientdb.instance.setServerCfg({ artifactsuit: suits });
  const pair = instantiate(artifacts).getComponent(c_artifact)!;
  const of = (suitId: number) => ({ getBase: () => ({ suitId }) });
  const shown = () =>
    [pair.img_artiface1, pair.img_artiface2, pair.img_suit].map(({ node, frame }) => node.active && frame!.name);
  pair.setData(null, of(2));
  expect(shown()).toEqual(['plus', 'rune-stone', false]);
  pair.setData(of(1), of(2));
  expect(shown()).toEqual(['yin-yang', 'rune-stone', false]);
  pair.setData(of(1), of(1));
  expect(shown()).toEqual([false, false, 'yin-yang']);
  pair.setData(of(3), of(3));
  expect(shown()).toEqual(['plus', 'plus', false]);
});
