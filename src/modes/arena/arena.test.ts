import { expect, test, vi } from 'vitest';
import { attributesAt } from '#assets/res/config/balance/expected';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, showScene, textOf } from '#engine/testing';
import { playerdata } from '#main/player/playerdata';
import tip from '#modes/arena/arenachallengetip.prefab';
import { arenamanager } from '#modes/arena/arenamanager';
import { arenaplayercell } from '#modes/duels/arenaplayercell';
import { startRivals } from '#modes/duels/testrivals';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';

const { BattleArena } = G_BATTLE_TYPE_TAB;
const arena = arenamanager.instance;
const battles = battlemanager.instance;
const { client, rival } = await startRivals(40, 0.5);

/** Opens the stage; returns the cells of the opponents whom the player may challenge. */
async function open(): Promise<arenaplayercell[]> {
  showScene(instantiate(tip), tipLayers());
  await client.ask(() => {});
  await client.settle();
  return allOf(engine.scene!, arenaplayercell).filter((cell) => cell.node.active && cell.btn_challenge.node.active);
}

test('two players fight each other at the same time: both see what the server counts, and one place changes hands', async () => {
  // The player who opens the arena first gets the higher place.
  await rival.ask('Arena', 'getArenaData');
  const others = await open();
  const { rank } = arena.getRank();
  const own = playerdata.instance.getRoleID();
  const other = arena.getArenaPlayers().find((one) => one.rank === rank - 1)!;
  const cell = others.find((one) => textOf('text_rank', one.node) === `${other.rank}名`)!;
  expect([others.length, textOf('tries_free/text_left'), textOf('text_power', cell.node)]).toEqual([
    expect.any(Number),
    '5',
    expect.stringMatching(/占优$/),
  ]);

  await rival.ask('Arena', 'getArenaData');
  await rival.ask('Player', 'queryRoleDetailInfo', own);
  await rival.ask('Pet', 'queryTeamAttr', BattleArena, {});
  await client.ask(() => cell.btn_challenge.click());
  const battle = await client.until(() => battles.getBattleConfig());
  expect([battle.fought.won, battle.enemyFightList[0][0].role?.baseInfo.roleID]).toEqual([true, other.roleID]);
  // The fight was decided when it began: if the opponent grows now, it stays the same.
  await rival.ask('Player', 'tellPower', 0, attributesAt(44));

  await client.ask(() => battles.onWin(battle));
  expect(client.popups.at(-1)).toMatchObject(['prefab/battle/arenawintip', { oldRank: rank, rank: rank - 1 }]);
  await rival.ask('Arena', 'challenge', own, 'ArenaChallenge', 1, 0, {}, {});
  expect(rival.told('Arena.onChallenge')).toMatchObject({ battleResult: 0, oldRank: rank, rank });
  const again = await rival.ask('Arena', 'challenge', own, 'ArenaChallenge', 1, 0, {}, {});
  expect(again.map(({ name }) => name)).toEqual(['ErrorCode.onErrorCode']);
  battles.leave();
  await open();
  expect([arena.getRank().rank, textOf('tries_free/text_left')]).toEqual([rank - 1, '4']);
});

test('whoever taps on somebody while he waits for his fight sees that one, and keeps his try', async () => {
  const card = vi.spyOn(tipsmanager.instance, 'showOpponentInfo').mockReturnValue();
  const [first, second] = await open();
  await client.ask(() => {
    first.btn_challenge.click();
    second.btn_person.click();
  });
  await client.settle();
  expect([battles.getBattleConfig(), card.mock.calls.length]).toEqual([undefined, 1]);
  await open();
  expect(textOf('tries_free/text_left')).toBe('4');
});

test('without tries nobody is challenged; a fight that was begun holds its own', async () => {
  const fight = async (cell: arenaplayercell, ends = true) => {
    await client.ask(() => cell.btn_challenge.click());
    const battle = await client.until(() => battles.getBattleConfig());
    if (ends) await client.ask(() => battles.onFail(battle));
    battles.leave();
  };
  for (let left = arena.getFreeBattle(); left > 1; left--) await fight((await open())[0]);
  await fight((await open())[1], false);

  const cells = await open();
  const words = cells.map(({ btn_challenge }) => textOf('text_btn', btn_challenge.node));
  const [begun, other] = ['续战', '挑战'].map((word) => cells[words.indexOf(word)]);
  expect(await client.ask(() => other.btn_challenge.click())).toEqual([
    `与${begun.text_name.text}的比试尚未结束，最后一次挑战只能与其续战`,
  ]);
  await fight(begun);
  const [cell] = await open();
  expect(await client.ask(() => cell.btn_challenge.click())).toEqual(['挑战次数不足']);
});

test('whoever has no place yet may challenge all who are offered', async () => {
  await open();
  const one = { name: '甲', lvl: 40, face: 1, frame: 1, power: 1 };
  const frontN = { 7: { rank: 98 }, 8: { rank: 99 }, 9: { rank: 100 } };
  const record = { freeBattle: 5, frontN, hots: { 7: one, 8: one, 9: one } };
  await client.ask(() => client.servers.control.push('lin', 'Arena', 'onGetArenaData', record));
  await client.settle();
  const shown = allOf(engine.scene!, arenaplayercell).filter(({ node }) => node.active);
  expect(shown.map(({ text_rank }) => text_rank.text)).toEqual(['98名', '99名', '100名', '未上榜']);
});

test('goods for the best in the arena are for sale until a place is known, and then to those who have one', () => {
  const unknown = new arenamanager();
  const places = [unknown.place];
  for (const rank of [0, 40]) {
    unknown.setPlaces({ rank });
    places.push(unknown.place);
  }
  expect(places).toEqual([0, Number.POSITIVE_INFINITY, 40]);
});
