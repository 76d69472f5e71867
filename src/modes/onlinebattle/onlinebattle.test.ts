import { beforeAll, expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { DAY } from '#data/tools/calendar';
import { engine } from '#engine/engine';
import { instantiate, type node } from '#engine/prefab';
import { allOf, find, press, showScene } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { faqimanager } from '#growth/instruments/faqimanager';
import { petmanager } from '#heroes/hero/petmanager';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { seasons } from '#modes/duels/season';
import { battlemanager } from '#modes/formation/battlemanager';
import { evenTimes } from '#modes/formation/fight/odds';
import { ownleads, rivalleads, schoolOf } from '#modes/onlinebattle/leads';
import { onlinebattlecell } from '#modes/onlinebattle/onlinebattlecell';
import challengetip from '#modes/onlinebattle/onlinebattlechallengetip.prefab';
import { copyOf, onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { onlinebattleteamcell } from '#modes/onlinebattle/onlinebattleteamcell';
import teamtip from '#modes/onlinebattle/onlinebattleteamtip.prefab';
import { Server } from '#net/link/csdefmanager';
import { basetip } from '#ui/popups/basetip';
import { tipLayers } from '#ui/popups/tiphost';

const online = onlinebattlemanager.instance;
const battles = battlemanager.instance;

const client = await startPlayer('lin', 60, 30);
beforeAll(async () => {
  await client.ask(() => features.markPower());
  // The new level renews all screens.
  await client.settle();
});

async function open(prefab: () => ReturnType<typeof node>): Promise<void> {
  showScene(instantiate(prefab), tipLayers());
  await client.ask(() => {});
  await client.settle();
}
const order = () => Object.values(faqimanager.instance.getFaQiByType(1));

test('equals to choose from; two bouts won raise the score, as the servers count them too', async () => {
  await open(challengetip);
  const rivals = online.getChallengeList();
  const even = evenTimes(petmanager.instance.getSupport()) * features.fightPoint();
  expect(rivals.map(({ power = 0 }) => Math.abs(power / even - 1) <= 0.11)).toEqual(Array(5).fill(true));
  expect([...rivals].sort((a, b) => b.score - a.score)).toEqual(rivals);
  const [cell] = allOf(engine.scene!, onlinebattlecell);
  const challenge = () => client.ask(() => press('btn_action', cell.node));
  // As between two seasons.
  playerdata.instance.setFightData({});
  expect(await challenge()).toEqual(['赛季未开启']);
  await client.ask(() => Server.Player.getArenaInfo());
  await challenge();
  const battle = await client.until(() => battles.getBattleConfig());
  const { bouts, won } = battle.fought;
  const starts = bouts.map(({ bout }) => bout!.events.find(({ kind }) => kind === 'skill'));
  expect(starts).toMatchObject([{ instrument: 0 }, { instrument: 2 }, { instrument: 4 }].slice(0, bouts.length));

  for (const [i, bout] of bouts.entries()) battles.setBigRoundResult(battle.battleType, i, bout.won);
  await client.ask(() => (won ? battles.onWin(battle) : battles.onFail(battle)));
  const change = won ? 20 : -15;
  expect([online.getOnlineBattleDB('score'), online.getOnlineBattleDB('number')]).toEqual([1000 + change, 1]);
  expect(client.popups.at(-1)).toMatchObject([
    'prefab/onlinebattle/onlinebattlewintip',
    { onlineBattleOppDB: { score: rivals[0].score + (won ? -15 : 20) } },
  ]);
  await client.ask(() => Server.OnlineBattle.record());
  expect(online.getOnlineBattleRecord()).toMatchObject([
    { opponentID: rivals[0].roleID, score: change, roundResult: bouts.map((bout) => Number(bout.won)) },
  ]);
  battles.leave();
});

test('whoever shows can be challenged, also while others are on their way', async () => {
  await open(challengetip);
  const [rival] = online.getChallengeList();
  await client.ask(() => {
    press('btn_refresh');
    press('btn_action', allOf(engine.scene!, onlinebattlecell)[0].node);
  });
  const battle = await client.until(() => battles.getBattleConfig());
  expect(battle.enemy).toMatchObject({ baseInfo: { roleID: rival.roleID } });
  battles.leave();
});

test('opponents of the last visit are gone while others are awaited; these come also after a broken link', async () => {
  await open(challengetip);
  const shown = () => allOf(engine.scene!, onlinebattlecell).filter(({ node }) => node.active);
  await client.loseAnswer(() => showScene(instantiate(challengetip), tipLayers()));
  await client.settle();
  expect(shown()).toEqual([]);
  await client.until(() => online.getChallengeList().length);
  // The end of the reconnect renews all screens.
  await client.settle();
  await client.ask(() => {});
  await client.settle();
  expect(await client.ask(() => press('btn_action', shown()[0].node))).toEqual([]);
  await client.until(() => battles.getBattleConfig());
  battles.leave();
});

test('whoever comes from another server shows it with his name, wherever he is met', async () => {
  const one = { name: '甲', lvl: 60, face: 1, frame: 1, power: 1, score: 1, instruments: [], serverID: 13 };
  const tell = (message: string, data: unknown) => client.servers.control.push('lin', 'OnlineBattle', message, data);
  await client.ask(() => {
    tell('onChallengeList', { frontN: { 900001: { rank: 1 } }, backN: {}, hots: { 900001: one } });
    tell('onQuery', { rankList: [{ ...one, roleID: 900001, rank: 1 }] });
  });
  const [[rival], [first]] = [online.getChallengeList(), online.getRankListDB()];
  expect([rival.name, first.name]).toEqual(['(13服) 甲', '(13服) 甲']);
});

test('two instruments change places: what they meet is compared anew', async () => {
  await open(challengetip);
  const before = order();
  const [metal, earth] = [1, 5].map((school) => before.findIndex((id) => schoolOf(id) === school));
  const [rival] = allOf(engine.scene!, rivalleads);
  for (const one of online.getChallengeList()) Object.assign(one, { instruments: [234001] });
  find('onlinebattlechallengetip')!.getComponent(basetip)!.redraw();
  // Metal overcomes wood, and wood overcomes earth.
  const arrows = () =>
    [metal, earth].map((at) => ['rise', 'fall'].filter((name) => rival.node_schools.children[at].find(name)!.active));
  expect(arrows()).toEqual([['rise'], ['fall']]);
  const { node_held: held } = allOf(engine.scene!, ownleads)[0];
  await client.ask(() => {
    for (const at of [metal, earth]) held.children[at].getComponent(Button)!.click();
  });
  await client.settle();
  const after = [...before];
  [after[metal], after[earth]] = [before[earth], before[metal]];
  expect(order()).toEqual(after);
  expect(arrows()).toEqual([['fall'], ['rise']]);
});

test('the hero stands once in each team, where points have opened a place; the servers keep it when the editor closes', async () => {
  await open(teamtip);
  const places = () =>
    Object.entries(online.getFormationDB()).flatMap(([key, { petID }]) => (petID ? Number(key) : []));
  expect(places()).toEqual([2, 8, 13]);
  const before = order();
  const [first, second, third] = allOf(engine.scene!, onlinebattleteamcell);
  press('icon_5', first.node);
  press('icon_4', third.node);
  expect(client.says.at(-1)).toBe('赛季积分达到1300解锁');
  await client.ask(() => {
    press('btn_sort', first.node);
    press('btn_sort', second.node);
  });
  await client.tap('btn_close');
  expect(places()).toEqual([5, 8, 13]);
  expect(order()).toEqual([...before.slice(2, 4), ...before.slice(0, 2), ...before.slice(4)]);
  expect(engine.scene!.find('onlinebattleteamtip')).toBeNull();

  const stolen = {
    ...copyOf(online.getFormationDB()),
    17: { ...copyOf(online.getFormationDB())[17], petID: copyOf(online.getFormationDB())[5].petID },
  };
  expect(await client.ask(() => Server.OnlineBattle.justFormation(stolen))).toHaveLength(1);
});

test('teams change places, and no instrument gets lost on the way', async () => {
  await open(teamtip);
  const cells = allOf(engine.scene!, onlinebattleteamcell);
  const sort = (...teams: number[]) =>
    client.ask(() => {
      for (const team of teams) press('btn_sort', cells[team - 1].node);
    });
  const held = () => new Set(order().filter((id) => id > 0));
  const [all, [first, , third]] = [held(), order()];
  // The second exchange has to wait for the answer to the first.
  await sort(1, 2, 1, 3);
  expect([order()[0], held()]).toEqual([third, all]);
  await sort(3);
  expect([order()[4], held()]).toEqual([third, all]);

  // With five the first one leads the last bout, too.
  await client.ask(() => Server.Faqi.modifySlot(order()[5], 6));
  const five = held();
  await sort(1, 3);
  expect([order()[0], order()[2], held()]).toEqual([third, first, five]);
});

test('each day pays for the score, the season once when it ends; then all begin anew', async () => {
  const titles = () => playerdata.instance.getAwardCenterDB().map(({ params }) => decodeURI(`${params!.awardTitle}`));
  const paid = (title: string) => titles().filter((one) => one.includes(title)).length;
  const score = online.getOnlineBattleDB('score');
  const pass = async (days: number) => {
    client.servers.control.moveClock(days * DAY);
    await client.ask(() => Server.OnlineBattle.query());
  };
  await pass(1);
  expect([paid('每日奖励'), online.getOnlineBattleDB('currency'), online.getOnlineBattleDB('number')]).toEqual([
    1,
    Math.floor(score / 10),
    0,
  ]);
  await client.ask(() => Server.OnlineBattle.reward());
  expect(online.getOnlineBattleDB('currency')).toBe(0);
  await pass(28);
  await pass(1);
  expect([paid('赛季奖励'), online.getOnlineBattleDB('score'), online.getOnlineBattleDB('rank')]).toEqual([1, 1000, 0]);
  await client.ask(() => Server.Player.getArenaInfo());
  expect(seasons.online.isOn()).toBe(true);
});
