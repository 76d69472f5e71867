import { beforeEach, expect, test, vi } from 'vitest';
import { GOLD_BAR, goldMight, waveAt } from '#assets/res/config/balance/goldbeasts';
import bodies from '#battle/enemy/bodies';
import { gathermanager } from '#battle/entry/gathermanager';
import { startFighter, wait } from '#battle/entry/testbattle';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { field, heroOf, seconds } from '#battle/world/testing';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { BEAST_COIN } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, tap, textOf } from '#engine/testing';
import goldbossmap from '#modes/goldboss/battle/gather_map_goldboss.map';
import { goldbossfactory } from '#modes/goldboss/battle/goldbossfactory';
import { goldBeast } from '#modes/goldboss/goldbeast';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';
import goldbossview from '#modes/goldboss/goldbossview.prefab';
import '#modes/goldboss/messages';
import { playerdata } from '#main/player/playerdata';
import '#modes/goldboss/register';
import { Server } from '#net/link/csdefmanager';
import { socketmanager } from '#net/link/socketmanager';
import { countOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';

const { Win, Failed } = G_BATTLE_RESULT_TAB;
const own = goldbossmanager.instance;

const client = await startFighter('miner', 12, 10);
beforeEach(() => {
  showScene(tipLayers());
});

const factoryOf = (battle: gathercontrol) => battle.factory as goldbossfactory;

// --- the waves

interface Wave {
  waveTime: number;
  monsterId?: number;
}

/** A battle of one runner and one chief a wave. */
function run(...waves: Wave[]): gathercontrol {
  const [row] = clientdb.instance.rows('goldboss');
  const rows = waves.map((wave, i) => ({ ...row, ...wave, id: i + 1, startWave: 1, monsterMaxNum: 1 }));
  const table = Object.fromEntries(rows.map((one) => [one.id, one]));
  vi.spyOn(clientdb.instance, 'getGoldBossList').mockReturnValue(rows);
  vi.spyOn(clientdb.instance, 'getWaveCfgByLv').mockImplementation((id) => table[id]);
  const battle = field({}, { mode: goldBeast, factory: goldbossfactory, map: goldbossmap(), enemies: bodies });
  vi.restoreAllMocks();
  return battle;
}
const runners = ({ enemysystem }: gathercontrol) => enemysystem.enemyList.filter((one) => one.isCanFound());

test('a wave comes when the last one’s chief has fallen or its time is up, also after one that lacks its runners', () => {
  const battle = run({ waveTime: 9000 }, { waveTime: 3000, monsterId: 999 }, { waveTime: 5000 }, { waveTime: 9000 });
  const factory = factoryOf(battle);
  seconds(battle, 2);
  expect([factory.curWave, runners(battle).length]).toEqual([0, 2]);
  runners(battle)
    .find(({ data }) => data.isBoss)!
    .addHp(-1e9, heroOf(battle));
  expect([factory.curWave, battle.state.resultLevel]).toEqual([1, 2]);
  seconds(battle, 9);
  expect([factory.curWave, runners(battle).length]).toEqual([1, 1]);
  seconds(battle, 1.5);
  expect([factory.curWave, runners(battle).length]).toEqual([2, 2]);
  seconds(battle, 5);
  expect(factory.curWave).toBe(3);
  seconds(battle, 10);
  expect([factory.curWave, battle.state.result]).toEqual([4, Win]);
});

test('whoever gets over the line is gone without a reward; the twentieth ends the battle', () => {
  const battle = field({}, { mode: goldBeast, factory: goldbossfactory, map: goldbossmap(), enemies: bodies });
  const { escapes } = factoryOf(battle);
  while (!escapes.length) battle.step();
  seconds(battle, 1);
  expect([battle.state.kills.size, battle.itemsystem.itemList.some(({ hero }) => hero)]).toEqual([0, false]);
  while (!battle.state.result) battle.step();
  expect([escapes.length, battle.state.result]).toEqual([20, Failed]);
  const isAtLineOrChest = ({ x, y }: { x: number; y: number }) => y < -430 || (y < -290 && Math.abs(x) < 140);
  expect(escapes.every(isAtLineOrChest)).toBe(true);
});

test('gold lies about until it is fetched, and strengthens; each wave brings more, and so does a felled chief', () => {
  const battle = run({ waveTime: 9000 }, { waveTime: 9000 });
  const hero = heroOf(battle);
  const bars = () => battle.itemsystem.itemList.filter(({ itemData }) => itemData.ID === GOLD_BAR);
  const lying = bars().length;
  const fetch = () => {
    seconds(battle, 2);
    const [{ x, y }] = bars();
    Object.assign(hero, { x, y });
    seconds(battle, 2);
    expect([bars().length < lying, hero.buffPart.count(goldMight.buff) > 0]).toEqual([true, true]);
  };
  fetch();
  Object.assign(hero, { x: 0, y: -400 });
  seconds(battle, 5.1);
  expect([factoryOf(battle).curWave, bars().length]).toEqual([1, lying]);
  fetch();
  runners(battle)
    .find(({ data }) => data.isBoss)!
    .addHp(-1e9, hero);
  expect(bars()).toHaveLength(lying);
});

// --- from the screen into a battle and back

/** Presses the gold button; returns the battle that it leads to. */
async function fight(): Promise<gathercontrol> {
  const last = gathermanager.instance.battle;
  engine.scene!.insert(instantiate(goldbossview), 0);
  await wait(0.1);
  press('btn_battle');
  await client.until(() => gathermanager.instance.battle !== last);
  await loadsSettled();
  const battle = gathermanager.instance.battle!;
  battle.player = { ...battle.player, pick: (_, done) => done() };
  battle.start();
  return battle;
}

test.each<[string, waves: number, result: G_BATTLE_RESULT_TAB, isCut?: boolean]>([
  ['lost', 7, Failed],
  ['won', 50, Win],
  ['lost while the link was down', 8, Failed, true],
])('a battle that was %s counts its waves, is paid once and leads to its result', async (_, waves, result, isCut) => {
  await client.goOn(12);
  own.setGoldDB({ times: 0, buyTimes: 0, dailyLog: 0, maxLog: 0, rankList: {} });
  const coins = countOf(BEAST_COIN);
  const battle = await fight();
  factoryOf(battle).curWave = waves;
  battle.state.battleTime = 295.8;
  const send = vi.spyOn(Server.GoldBoss, 'challenge');
  if (isCut) socketmanager.instance.reconnect();
  battle.exitBattle(result);
  // The try is used up, even before the servers answer.
  expect(own.tries.left()).toBe(0);
  await client.until(() => own.todayRecode);
  expect(send).toHaveBeenLastCalledWith(waves, 295);
  await client.ask(() => {});
  await wait(5);
  expect([textOf('goldbossendtips/text_score'), countOf(BEAST_COIN) - coins]).toEqual([`${waves}`, 2000]);
  tap(20, 1200);
  expect(find('goldbossendtips')).toBeUndefined();
});

test('nobody comes further than a hero like his can', async () => {
  await client.goOn(12);
  await client.ask(() => Server.GoldBoss.challenge(own.historyRecode + 45, 300));
  expect(own.historyRecode).toBeLessThan(2 * waveAt(playerdata.instance.getLevel()));
});

test('a sweep takes the place that the best wave ever is worth', async () => {
  await client.goOn(12);
  const ranks = vi.fn();
  eventmanager.getInstance().on(NET_EVT.GOLD_BOSS_UPDATE_RANK, ranks, own);
  await client.ask(() => Server.GoldBoss.sweeps());
  await client.ask(() => Server.GoldBoss.getRank());
  const [{ data }] = ranks.mock.lastCall!;
  expect([data.myRank.maxLog, own.todayRecode]).toEqual([own.historyRecode, own.historyRecode]);
});
