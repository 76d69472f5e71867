import { beforeEach, expect, test, vi } from 'vitest';
import bodies from '#battle/enemy/bodies';
import { battleAfter, startFighter, wait } from '#battle/entry/testbattle';
import { fires } from '#battle/skills/testfires';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { field, heroOf, seconds } from '#battle/world/testing';
import { ask } from '#data/ask';
import { WORLD_COIN } from '#data/goods';
import { DAY, HOUR, timeOf } from '#data/tools/calendar';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, tap, textOf } from '#engine/testing';
import ground from '#modes/worldboss/gather_map_worldboss.map';
import { worldBoss } from '#modes/worldboss/worldboss';
import { worldbossfactory } from '#modes/worldboss/worldbossfactory';
import { worldbossmanager } from '#modes/worldboss/worldbossmanager';
import worldbossview from '#modes/worldboss/worldbossview.prefab';
import '#modes/worldboss/messages';
import '#modes/worldboss/register';
import { Server } from '#net/link/csdefmanager';
import { socketmanager } from '#net/link/socketmanager';
import { countOf } from '#ui/icons/recordof';
import { openPath } from '#ui/popups/opentip';
import { tipLayers } from '#ui/popups/tiphost';

const { Win, Failed } = G_BATTLE_RESULT_TAB;
const own = worldbossmanager.instance;

const client = await startFighter('hunter', 30, 25);
beforeEach(() => {
  showScene(tipLayers());
});

// --- the battle

/** A battle against a boss with this much life left. */
function meet(curHp: number): { battle: gathercontrol; boss: NonNullable<worldbossfactory['boss']> } {
  own.setBossDB({ status: 1, bossInfo: { bossID: 1, level: 30, hp: 1e9, curHp } });
  const mapCfg = worldBoss.map({ battleType: worldBoss.type, mapId: 0, seed: 0 })!;
  const battle = field(
    { 1: 1e9 },
    { mode: worldBoss, factory: worldbossfactory, mapCfg, map: ground(), enemies: bodies, fires },
  );
  return { battle, boss: (battle.factory as worldbossfactory).boss! };
}

test('he rises before the clock runs, never moves, is furious at last, and time ends the battle', () => {
  const { battle, boss } = meet(5e8);
  const place = [boss.x, boss.y];
  seconds(battle, 1);
  expect([battle.state.battleTime, boss.isCanFound()]).toEqual([0, false]);
  seconds(battle, 31);
  const blows = () => boss.skillPart.fireList.map(({ skillData }) => skillData.level);
  expect(blows()).toEqual([1, 1, 1]);
  boss.repel(heroOf(battle), 500, 1);
  seconds(battle, 35);
  expect([blows(), boss.x, boss.y]).toEqual([[2, 2, 2], ...place]);
  seconds(battle, 30);
  expect(battle.state.result).toBe(Failed);
});

test('he has the life that others have left him; whoever takes the last of it wins', () => {
  const { battle, boss } = meet(777);
  seconds(battle, 2);
  expect([boss.attrPart.hp, battle.state.result]).toEqual([777, undefined]);
  boss.addHp(-777, heroOf(battle));
  expect(battle.state.result).toBe(Win);
});

// --- from the screen into a battle and back

/** The next time that it is this hour on the servers' clock. */
const goTo = (hour: number) => {
  const left = (DAY + Math.round(HOUR * hour) - timeOf(ask.serverTime())) % DAY;
  return client.pass(left || DAY);
};

async function look(): Promise<void> {
  engine.scene!.insert(instantiate(worldbossview), 0);
  await wait(0.1);
  await client.ask(() => {});
  await wait(0.5);
}

/** Presses the gold button, and that of the drawn skills. */
async function fight(): Promise<gathercontrol> {
  await look();
  return battleAfter(client, async () => {
    press('btn_battle');
    await wait(1.5);
    press('btn_go');
  });
}

test.each<[string, damage: number, result: G_BATTLE_RESULT_TAB, isCut?: boolean]>([
  ['lost', 1_234_567, Failed],
  ['won', 2_000_000, Win],
  ['lost while the link was down', 3_000_000, Failed, true],
])('a battle that was %s counts its damage, is paid once and leads to its result', async (_, damage, result, isCut) => {
  await goTo(12);
  const coins = countOf(WORLD_COIN);
  const battle = await fight();
  battle.state.statistica.set(1, damage);
  if (isCut) socketmanager.instance.reconnect();
  battle.exitBattle(result);
  await client.until(() => own.getTotalDamage() === damage);
  await client.ask(() => {});
  await wait(5);
  expect([textOf('worldbosswintip/text_score'), countOf(WORLD_COIN) - coins]).toEqual([
    `${Math.floor(damage / 1e4)}万`,
    1000,
  ]);
  tap(20, 1200);
  expect(find('worldbosswintip')).toBeUndefined();
  await look();
  expect([own.tries.left(), own.getChallengeLog().map((hit) => hit.damage)]).toEqual([
    0,
    expect.arrayContaining([damage]),
  ]);
  // Another fight costs diamonds.
  press('btn_battle');
  await wait(0.3);
  expect(find('buytip')).toBeTruthy();
});

test('who falls before him buys another life from his own servers', async () => {
  await goTo(12);
  const battle = await fight();
  const bought = vi.spyOn(Server.WorldBoss, 'callRevive');
  battle.myHeroDead();
  await wait(1);
  await client.ask(() => press('btn_2'));
  expect([bought.mock.calls.length, battle.revives, battle.clock.paused]).toEqual([1, 1, false]);
});

test('at the end of his hours the open screen asks once, then shows that he sleeps', async () => {
  await goTo(21.99);
  await look();
  expect(find('btn_battle')).toBeTruthy();
  const query = vi.spyOn(Server.WorldBoss, 'query');
  await goTo(22);
  for (let i = 0; i < 5; i++) {
    await wait(1.1);
    await client.ask(() => {});
  }
  await wait(0.1);
  expect([query.mock.calls.length, !!find('btn_battle'), textOf('text_notice')]).toEqual([
    1,
    false,
    '明天10:00-22:00开启',
  ]);
});

test('once he has fallen nobody is called to him, or pays for another fight', async () => {
  await goTo(12);
  await look();
  const offers = async (status: number) => {
    await client.ask(() => client.servers.control.push('hunter', 'WorldBoss', 'onQuery', { status }));
    await wait(0.1);
    return [!!find('btn_more'), find('btn_battle/eft')!.children[0].active];
  };
  expect([await offers(1), await offers(2)]).toEqual([
    [true, true],
    [false, false],
  ]);
});

test('whoever the servers name first in a ranking has the first place', async () => {
  openPath('prefab/worldboss/worldbossranktip');
  await client.settle();
  await client.ask(() => {});
  const [myInfo, ...rank] = ['甲', '乙', '丙', '丁', '戊'].map((name, i) => ({ roleID: i, name, face: 1, frame: 1 }));
  await client.ask(() => client.servers.control.push('hunter', 'WorldBoss', 'onGetRank', { rank, myInfo }));
  await client.settle();
  const names = ['place_1/node_info', 'place_3/node_info', 'lv_rows'].map((place) => textOf(`${place}/text_name`));
  expect(names).toEqual(['乙', '丁', '戊']);
});
