import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { sdkmanager } from '#channel/sdkmanager';
import { eventmanager } from '#data/events/eventmanager';
import { GOLD } from '#data/goods';
import { bundles, loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { instantiate, node, part } from '#engine/prefab';
import { find, press, tap, textOf } from '#engine/testing';
import { Label } from '#engine/text/label';
import { touch } from '#engine/touch/touch';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import mainscene from '#main/scene/mainscene.scene';
import '#equipment/items/register';
import '#main/player/register';
import { recordRequests } from '#net/link/testrequests';
import { resmanager } from '#startup/resmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

const { ONHOOK, TEAM, GatherView, RISK } = SYS_VIEW_ENUM;
const player = playerdata.instance;
const saved = { ...features };
let asked: unknown[][] = [];
let said: string[] = [];

const door = (id: number) => press(`node_btm/btn_${id}`);
const lifted = () =>
  find('node_btm/node_btns')!
    .children.filter((button) => button.find('eft')!.active)
    .map((button) => button.name);

beforeAll(async () => {
  await loadGame();
  asked = await recordRequests();
  const views = ['onhook/onhookview', 'team/teamview_new', 'gather/gatherview', 'risk/riskview', 'bag/bagview'];
  const file = async () => ({ default: () => node('view', { with: part(baseview) }) });
  bundles.define('views', Object.fromEntries(views.map((path) => [`/assets/views/prefab/${path}.ts`, file])));
  resmanager.instance.loadBundle('views', () => {});
  await loadsSettled();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation((text) => said.push(text));
});
afterAll(() => vi.restoreAllMocks());

beforeEach(async () => {
  Object.assign(features, saved);
  player.setRoleData({ roleID: 7, roleName: '云中鹤', level: 5, exp: 20, gold: 500, hp: 95 });
  scenemanager.instance.reset();
  engine.run(instantiate(mainscene));
  play(0.1);
  await loadsSettled();
  play(1);
  asked.length = 0;
  said = [];
});

test('the doors below lead to their views; a closed one says from which level it opens', async () => {
  expect(lifted()).toEqual([`btn_${ONHOOK}`]);
  door(TEAM);
  await loadsSettled();
  play(0.5);
  expect([lifted(), find('node_top/node_hero')]).toEqual([[`btn_${TEAM}`], undefined]);

  door(RISK);
  await loadsSettled();
  expect([said, lifted()]).toEqual([['7级开放'], [`btn_${TEAM}`]]);
  // A view without a door in the bar.
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.BAG);
  await loadsSettled();
  expect(lifted()).toEqual([`btn_${TEAM}`]);
});

test('the first numbers are just there, later ones count up with what was gained', () => {
  const gold = find('node_top/item_43001')!;
  expect(['text_name', 'item_43001/text_item', 'node_hp/text_item'].map((path) => textOf(`node_top/${path}`))).toEqual([
    '云中鹤',
    '500',
    '95/90',
  ]);
  const parts = gold.children.length;
  player.updateRoleData({ gold: 600 });
  player.updateRoleData({ gold: 800 });
  play(0.5);
  expect([gold.children.length - parts, gold.children.at(-1)!.getComponent(Label)!.text]).toEqual([1, '+300']);
  expect(Number(textOf('text_item', gold))).toBeGreaterThan(500);
  play(2);
  expect([gold.children.length, textOf('text_item', gold)]).toEqual([parts, '800']);
});

test('numbers wait for the rewards that fly to them from their popup', async () => {
  const gold = () => textOf('node_top/item_43001/text_item');
  tipsmanager.instance.showGetRewardTip([{ objectID: GOLD, objectCount: 300 }]);
  await loadsSettled();
  player.updateRoleData({ gold: 800 });
  play(0.5);
  expect(gold()).toBe('500');
  tap(360, 1100);
  play(0.2);
  expect([gold(), find('node_flytip/reward')?.name]).toEqual(['500', 'reward']);
  play(2.5);
  expect([gold(), find('node_flytip/reward')]).toEqual(['800', undefined]);
});

test('the server is asked every 20 s what waits, but not during a battle', async () => {
  const count = () => asked.filter(([name]) => name === 'Player.queryRedPoint').length;
  play(15);
  scenemanager.instance.changeViewBySysID(GatherView);
  await loadsSettled();
  play(30);
  expect([count(), find('node_top'), find('node_btm')]).toEqual([0, undefined, undefined]);
  scenemanager.instance.changeViewBySysID(ONHOOK);
  await loadsSettled();
  play(6);
  expect(count()).toBe(1);
});

test('a new player creates a role before anything else', async () => {
  const open = vi.spyOn(tipsmanager.instance, 'showTip').mockImplementation(() => {});
  player.setRoleData({ roleID: 8, isNewPlayer: 1 });
  scenemanager.instance.reset();
  engine.run(instantiate(mainscene));
  play(0.1);
  await loadsSettled();
  expect(open.mock.calls).toEqual([['prefab/rolecreatetip/rolecreatetip']]);
  expect(scenemanager.instance.getCurViewData()).toBeNull();
  open.mockRestore();
});

test('while the store reviews the game, bought currency is out of sight', () => {
  expect(find('node_top/item_43501')).toBeDefined();
  vi.spyOn(sdkmanager.instance, 'getIsIosCheck').mockReturnValueOnce(true);
  engine.run(instantiate(mainscene));
  expect(find('node_top/item_43501')).toBeUndefined();
});

test('the chat button opens the chat, unless it was dragged: then it rests at the nearer side', () => {
  const open = vi.fn();
  features.chat = { open, isUnread: () => true };
  const button = engine.scene!.find('btn_chat')!;
  button.active = true;
  const { x, y } = button.worldPosition;
  tap(x, y);
  expect(open).toHaveBeenCalledTimes(1);

  touch.start(1, x, y);
  touch.move(1, 350, y + 300);
  touch.end(1, 350, y + 300);
  play(0.5);
  expect([open.mock.calls.length, Math.round(button.x), Math.round(button.y)]).toEqual([1, -300, 100]);
  eventmanager.getInstance().emit('read_status');
  expect(button.store.redPoint!.active).toBe(true);
});

test('a view closes the popups of the last one', async () => {
  tipsmanager.instance.showConfirm(null, null, '?');
  await loadsSettled();
  expect(find('tips/node_tip')!.children.length).toBe(1);
  scenemanager.instance.changeViewBySysID(TEAM);
  await loadsSettled();
  expect(find('tips/node_tip')!.children.length).toBe(0);
});
