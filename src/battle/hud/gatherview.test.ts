import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { gathermanager } from '#battle/entry/gathermanager';
import '#battle/mainline/register';
import { G_BATTLE_RESULT_TAB, GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import loginscene from '#channel/login/loginscene.scene';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { requests } from '#data/requests';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { Sprite } from '#engine/picture/sprite';
import { instantiate, node, part } from '#engine/prefab';
import { find, press, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { touch } from '#engine/touch/touch';
import { initAttr } from '#heroes/power/attributes';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import '#main/player/register';
import { recordRequests } from '#net/link/testrequests';
import { askFrom } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';
import { scenemanager } from '#ui/views/scenemanager';

const gather = gathermanager.instance;
const popups: unknown[][] = [];
const said: string[] = [];

beforeAll(async () => {
  await loadGame();
  await recordRequests();
  vi.spyOn(tipsmanager.instance, 'showTip').mockImplementation((...given) => popups.push(given));
  vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation((text) => said.push(text));
  features.attr = () => initAttr({ 1: 2000, 2: 100, 1030: 200 });
  eventmanager.getInstance().on(UI_EVT.CHANGE_VIEW, ({ rootNode }) => engine.scene!.add(rootNode), gather);
});

beforeEach(async () => {
  popups.length = said.length = 0;
  find('gatherview')?.destroy();
  playerdata.instance.setRoleData({ roleID: 7, level: 1 });
  await enter();
  // Its pictures load, then the battle begins.
  play(0.1);
});

async function enter(): Promise<void> {
  await gather.onGatherStart({ battleType: GATHER_BATTLE_TYPE.主线关卡, mapId: 1, seed: 1 });
  await loadsSettled();
  // The figures are put together from what was loaded.
  await new Promise((done) => setTimeout(done));
}

const hero = () => gather.battle!.rolesystem.getMyRole()!;

test.each<[string, (begin: () => void) => void]>([
  ['begins a battle', (begin) => begin()],
  [
    'asks the servers for one',
    (begin) => {
      requests.ask('start', 'started', () => true);
      queueMicrotask(() => requests.answered('started', true, begin));
    },
  ],
])('a button that %s takes no press until it is there, however long it loads', async (_what, press) => {
  const button = part(Button);
  node('begin', { with: button });
  const entered = new Promise<void>((done) => askFrom(button, () => press(() => done(enter()))));
  await Promise.resolve();
  play(30);
  expect([button.locked, requests.waiting]).toEqual([true, []]);
  await entered;
  expect(button.locked).toBe(false);
});

test('the hero follows the thumb in the next frame, on after a rest, and stops with it', () => {
  touch.start(1, 300, 300);
  touch.move(1, 312, 300);
  play(0.05);
  expect(hero().x).toBe(0);
  touch.move(1, 330, 300);
  play(1 / 60);
  expect(hero().x).toBeCloseTo(200 / 60);
  touch.move(1, 300, 301);
  play(1);
  expect([hero().x, hero().y]).toEqual([expect.closeTo(200 / 60), expect.closeTo(200)]);
  expect(find('node_arrow')!.angle).toBe(90);
  touch.end(1, 300, 301);
  play(0.5);
  expect(hero().y).toBeCloseTo(200);
});

test.each<[string, () => void, x: number, y: number]>([
  ['stays, walks on', () => {}, 1, 0],
  ['turns meanwhile, walks there', () => touch.move(1, 300, 200), 0, -1],
  ['lets go, stands', () => touch.end(1, 400, 300), 0, 0],
])('after a pause a thumb that %s', (_what, moves, x, y) => {
  touch.start(1, 300, 300);
  touch.move(1, 400, 300);
  play(0.1);
  const { clock } = gather.battle!;
  clock.hold('test');
  const from = { x: hero().x, y: hero().y };
  moves();
  play(1);
  expect(hero()).toMatchObject(from);
  clock.release('test');
  // After a pause the battle is slow for a moment.
  play(1.7);
  expect([Math.sign(hero().x - from.x), Math.sign(hero().y - from.y)]).toEqual([x, y]);
  touch.cancelAll();
});

test('who comes back from another app finds the battle resting, with one popup', () => {
  engine.hide();
  expect(popups).toEqual([['prefab/gather/tips/myskill']]);
  gather.battle!.clock.hold('popup');
  engine.hide();
  expect(popups).toHaveLength(1);
});

test('a level lights up before its choice; a victory is a feast before its result', () => {
  gather.battle!.levelUp(1);
  play(0.2);
  expect(popups).toEqual([]);
  play(0.4);
  expect(popups).toEqual([['prefab/gather/tips/skillselected', expect.anything()]]);
  (popups[0][1] as { done(): void }).done();
  gather.battle!.exitBattle(G_BATTLE_RESULT_TAB.Win);
  play(3);
  expect(popups[1].slice(0, 2)).toEqual(['prefab/gather/tips/gameover', expect.objectContaining({ isWon: true })]);
});

test('who leaves while the battle still loads is home at once', async () => {
  find('gatherview')!.destroy();
  await enter();
  gather.battle!.exitBattle(G_BATTLE_RESULT_TAB.Failed);
  await loadsSettled();
  expect([scenemanager.instance.getCurViewData()!.sysData.sysID, popups]).toEqual([SYS_VIEW_ENUM.ONHOOK, []]);
});

test('the edges of the screen are red when the hero is hurt, not while he is awaited', async () => {
  const isRed = () => find('node_pain')!.opacity > 0;
  hero().addHp(-100, null);
  play(0.1);
  expect(isRed()).toBe(true);
  find('gatherview')!.destroy();
  await enter();
  play(1 / 60);
  expect([gather.battle!.rolesystem.getMyRole(), isRed()]).toEqual([null, false]);
});

test('in a wide window the hero still sees foes come from all sides', () => {
  engine.resize(1600, 900);
  const { width, height } = gather.battle!.mapsystem.screen;
  engine.resize(720, 1280);
  expect([width, height].map((size) => size > 800)).toEqual([true, true]);
});

test('an art lights up once it can be paid, and is paid once however fast it is pressed', async () => {
  features.wuxue = () => [{ id: 3001, lv: 1 }];
  playerdata.instance.updateRoleData({ level: 60 });
  find('gatherview')!.destroy();
  await enter();
  play(0.1);
  const looks = () => {
    const [button] = find('node_skills')!.children;
    return [button, button.find('img_skillIcon')!].map((node) => node.getComponent(Sprite)!.grey);
  };
  expect(looks()).toEqual([true, true]);
  gather.battle!.state.setMyFireAdd(100, 60);
  gather.battle!.state.fire = 200;
  play(0.1);
  expect(looks()).toEqual([false, false]);
  const { fire } = gather.battle!.state;
  for (let i = 0; i < 2; i++) press('img_skillIcon');
  expect(fire - gather.battle!.state.fire).toBe(Number(textOf('label_skillCost')));
});

test('the battle runs faster for those who may', () => {
  press('btn_speed');
  expect([said.length, textOf('label_speed'), engine.speed]).toEqual([1, 'x1', 1]);
  playerdata.instance.updateRoleData({ level: 60 });
  press('btn_speed');
  expect([textOf('label_speed'), engine.speed]).toEqual(['x2', 1.5]);
  find('gatherview')!.destroy();
  expect(engine.speed).toBe(1);
});

test('a battle that still loads when the player goes back to the login opens no more', async () => {
  find('gatherview')!.destroy();
  const begun = enter();
  engine.run(instantiate(loginscene));
  await begun;
  expect(find('gatherview')).toBeUndefined();
});
