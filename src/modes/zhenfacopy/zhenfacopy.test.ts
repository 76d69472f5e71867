import { beforeAll, expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { ask } from '#data/ask';
import { DIAMOND } from '#data/goods';
import { DAY, weekdayOf } from '#data/tools/calendar';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, showScene } from '#engine/testing';
import { battlemanager } from '#modes/formation/battlemanager';
import { difficultycell } from '#modes/formation/difficultycell';
import { zhenfacopymanager } from '#modes/zhenfacopy/zhenfacopymanager';
import stageView from '#modes/zhenfacopy/zhenfacopystageview.prefab';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';
import { baseview } from '#ui/views/baseview';

const STONES = 40601;
const copies = zhenfacopymanager.instance;
const battles = battlemanager.instance;

const client = await startPlayer('racer', 118, 99);
beforeAll(async () => {
  await client.stock({ [DIAMOND]: 5000 });
});

const today = () => weekdayOf(ask.serverTime());
async function untilItIs(weekday: number): Promise<void> {
  while (today() !== weekday) await client.pass(DAY);
}
async function open(): Promise<difficultycell> {
  showScene(instantiate(stageView), tipLayers());
  engine.scene!.find('zhenfacopystageview')!.getComponent(baseview)!.receive({ mapID: 1 });
  await client.settle(1);
  return allOf(engine.scene!, difficultycell).find((cell) => cell.img_recommend.node.active)!;
}

test('a boss is beaten once and swept from then on; two tries a week, two more for sale', async () => {
  await untilItIs(6);
  const { stageID, challenges } = copies.getSvrDataByID(1);
  expect([challenges, copies.isRedPoint()]).toEqual([2, true]);
  const stones = countOf(STONES);
  const cell = await open();
  // After a fight the list of bosses opens the same one again, after a refused request it doesn't.
  client.servers.control.refuseNext('Pet', 'queryTeamAttr', 'common_game_praram');
  await client.ask(() => cell.btn_fight.click());
  expect(copies.getBattleMapCfg()).toBeUndefined();
  await client.ask(() => cell.btn_fight.click());
  const battle = await client.until(() => battles.getBattleConfig());
  expect(copies.getBattleMapCfg()).toMatchObject({ groupId: 1 });
  expect(battle.enemyFightList).toMatchObject([[{ petID: 10_141, battlePos: 105, atkcount: [4, 10, 19, 25] }]]);
  const { events } = battle.fought.bouts[0].bout!;
  const skills = events.flatMap((event) => (event.kind === 'bossSkill' ? event.skill : []));
  // He strikes three times a round: the fourth blow is the first with a skill.
  expect([battle.fought.won, skills.slice(0, 3)]).toEqual([true, [1, 1, 2]]);
  await client.ask(() => battles.onWin(battle));
  battles.leave();
  const won = countOf(STONES) - stones;
  expect([copies.getSvrDataByID(1).stageID, won]).toEqual([stageID + 1, 8 + 2 * (stageID + 1)]);

  const swept = await open();
  await client.ask(() => swept.btn_fight.click());
  expect([countOf(STONES), copies.getSvrDataByID(1).challenges]).toEqual([stones + 2 * won, 0]);
  const diamonds = countOf(DIAMOND);
  for (let i = 0; i < 3; i++) await client.ask(() => Server.ZhenFaCopy.buySweepsCount(1));
  expect([copies.getSvrDataByID(1), countOf(DIAMOND)]).toMatchObject([{ challenges: 2, buyNum: 2 }, diamonds - 800]);
});

test('tries come anew on Mondays, not at midnight; on closed days nobody gets in', async () => {
  const left = () => copies.getSvrDataByID(1).challenges;
  const sweep = () => client.ask(() => Server.ZhenFaCopy.sweeps(1, 1));
  await sweep();
  expect([today(), left()]).toEqual([6, 1]);
  await untilItIs(7);
  expect(left()).toBe(1);
  await untilItIs(1);
  expect([left(), copies.getSvrDataByID(1).buyNum]).toEqual([2, 0]);
  await untilItIs(2);
  expect([await sweep(), left(), copies.isOpen(copies.getMapCfgByID(1)!)]).toEqual([
    ['关卡未开启，不能挑战'],
    2,
    false,
  ]);
  const { btn_fight } = await open();
  expect(await client.ask(() => btn_fight.click())).toEqual([copies.getMapCfgByID(1)!.openDesc]);
});
