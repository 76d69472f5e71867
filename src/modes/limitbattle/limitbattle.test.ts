import { beforeAll, expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { GOLD } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, find, showScene, textOf } from '#engine/testing';
import { playerdata } from '#main/player/playerdata';
import { battlemanager } from '#modes/formation/battlemanager';
import { limitbattlecell } from '#modes/limitbattle/limitbattlecell';
import { limitbattlemanager } from '#modes/limitbattle/limitbattlemanager';
import view from '#modes/limitbattle/limitbattleview.prefab';
import { tipLayers } from '#ui/popups/tiphost';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const ladder = limitbattlemanager.instance;
const battles = battlemanager.instance;

const client = await startPlayer('racer', 60, 30);
beforeAll(async () => {
  // A minute into a new week.
  await client.goOn(1 / 60, 1);
});

async function open(): Promise<void> {
  showScene(instantiate(view), tipLayers());
  await client.ask(() => {});
  await client.settle(1);
}

/** Wins the next stage after so many seconds; returns what the result popup shows. */
async function win(seconds = 0) {
  await client.tap('btn_battle');
  const battle = await client.until(() => battles.getBattleConfig());
  expect(battle.fought.won).toBe(true);
  await client.pass(seconds);
  await client.ask(() => battles.onWin(battle));
  battles.leave();
  return client.popups.at(-1)![1];
}

test('whoever clears a stage first has his face on it for a week, and the next ladder begins from the ground', async () => {
  await open();
  const [foe] = find('node_pet')!.children;
  await client.give(GOLD);
  await client.settle();
  const stages = allOf(engine.scene!, limitbattlecell).length;
  expect([textOf('text_name'), stages, foe.valid]).toEqual(['虚位以待', 5, true]);
  await win();
  await open();
  expect([ladder.getLimitBattleDB().limitDB.stage, !!find('btn_battle')]).toEqual([1, true]);
  // Somebody else clears the second one on the first day.
  await client.pass(DAY);
  await open();
  await win();
  await open();
  const { passList } = ladder.getLimitBattleDB();
  expect(passList[1].roleID).toBe(playerdata.instance.getRoleID());
  expect(passList[2].roleID).not.toBe(playerdata.instance.getRoleID());
  // What is cleared can be looked at, not fought again.
  allOf(engine.scene!, limitbattlecell)[0].node.emit('click');
  expect([textOf('text_name'), !!find('btn_battle')]).toEqual([passList[1].name, false]);

  // After a fight that ends in the next week the player has to open the new ladder first.
  await open();
  expect(await win(7 * DAY)).toMatchObject({ isWon: true, next: undefined });
  expect(ladder.isRedPoint()).toBe(true);
  await open();
  // Once he has opened it, its red point is gone for the day.
  expect([ladder.getLimitBattleDB().limitDB.stage, ladder.isOpen(), ladder.isRedPoint()]).toEqual([0, true, false]);
  expect(textOf('text_stage')).toMatch(/^第1关/);

  await client.ask(() => {});

  // The record of a victory may arrive after the answer.
  const late = { limitDB: { stage: 5, level: 30 } };
  await client.ask(() => client.servers.control.push('racer', 'LimitBattle', 'onUpdateLimitBattleDB', late));
  await client.settle(1);
  expect([textOf('text_stage'), !!find('btn_battle')]).toEqual([expect.stringMatching(/^第6关/), true]);
});

test('it opens with the level that its activity asks for', async () => {
  await client.enter('youngster');
  await client.ask(() => client.servers.control.outfit('youngster', 38, 20));
  expect(systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.LIMIT_BATTLE)).toBe(false);
});
