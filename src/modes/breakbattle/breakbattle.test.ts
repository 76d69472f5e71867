import { expect, test } from 'vitest';
import { attributesAt } from '#assets/res/config/balance/expected';
import { DIAMOND, HONOUR } from '#data/goods';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, showScene, textOf } from '#engine/testing';
import { playerdata } from '#main/player/playerdata';
import { breakbattlemanager } from '#modes/breakbattle/breakbattlemanager';
import view from '#modes/breakbattle/breakbattleview.prefab';
import { arenaplayercell } from '#modes/duels/arenaplayercell';
import { startRivals } from '#modes/duels/testrivals';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import type { BattleAnswer, BreakRecord, RoleRecord } from '#net/link/protocol';
import { countOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';

const { BattleBreak } = G_BATTLE_TYPE_TAB;
const own = breakbattlemanager.instance;
const battles = battlemanager.instance;
const { client, rival } = await startRivals(60, 1.1);

async function open(): Promise<void> {
  showScene(instantiate(view), tipLayers());
  await client.ask(() => {});
  await client.settle();
}
/** The button of the opponent of this name. */
const button = (name: string) =>
  allOf(engine.scene!, arenaplayercell).find((cell) => cell.text_name.text === name)!.btn_challenge;

test('two players challenge each other at the same time: both get what the servers counted', async () => {
  const { roleName } = rival.told<RoleRecord>('Player.onSetRoleDB');
  const { score } = rival.told<BreakRecord>('BreakBattle.onSetBreakBattleDB');
  const roleID = playerdata.instance.getRoleID();
  const before = own.getScore();
  await open();
  await rival.ask('BreakBattle', 'query');
  await rival.ask('Player', 'queryRoleDetailInfo', roleID);
  await rival.ask('Pet', 'queryTeamAttr', BattleBreak, {});
  // The rival's own fight has begun: his lower strength counts only for those who challenge him.
  await rival.ask('Player', 'tellPower', 0, attributesAt(20));
  await client.ask(() => button(roleName).click());
  const battle = await client.until(() => battles.getBattleConfig());
  expect(battle.fought.won).toBe(true);
  await client.ask(() => battles.onWin(battle));
  const rewards = [{ objectID: HONOUR, objectCount: 20 }];
  expect(client.popups.at(-1)).toMatchObject(['prefab/gather/tips/gameover', { isWon: true, rewards }]);
  expect(own.getScore()).toBe(before + 5);
  battles.leave();

  await rival.ask('BreakBattle', 'challenge', roleID, 'BreakBattleChallenge', 1, 0, {}, {}, 1);
  const { battleResult } = rival.told<BattleAnswer>('BreakBattle.onChallenge');
  expect(rival.told('BreakBattle.onUpdateBreakBattleDB')).toMatchObject({ score: score + (battleResult ? 5 : 1) });
});

test('whoever was beaten brings no more points; others come for free once, then for crystals', async () => {
  await open();
  const beaten = own.getChallengeList().find(({ score }) => !score)!;
  expect(await client.ask(() => button(beaten.name).click())).toEqual(['该对手已没有可获得的积分']);

  const names = () => own.getChallengeList().map(({ name }) => name);
  const before = names();
  const crystals = countOf(DIAMOND);
  await client.tap('btn_refresh');
  expect([names().filter((name) => before.includes(name)), countOf(DIAMOND)]).toEqual([[], crystals]);
  const seen = [...before, ...names()];
  await client.tap('btn_refresh');
  expect([names().filter((name) => seen.includes(name)), countOf(DIAMOND)]).toEqual([[], crystals - 20]);
  expect(textOf('text_overRefresh')).toBe('剩余刷新次数:1');
});
