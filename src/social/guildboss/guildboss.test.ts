import { expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { CONTRIBUTION } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { Server } from '#net/link/csdefmanager';
import type { GuildFightPlace } from '#net/link/protocol';
import { guildmanager } from '#social/guild/guildmanager';
import { boxGoals, openBoxes } from '#social/guildboss/guildboss';
import view from '#social/guildboss/guildcopyview.prefab';
import { countOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';
import { scenemanager } from '#ui/views/scenemanager';

/** The boss for players of level 60. */
const BOSS = 5;
/** Seconds that a raid's replay needs at most. */
const REPLAY = 1.5;
const client = await startPlayer('striker', 62, 30);

async function open(): Promise<void> {
  showScene(instantiate(view), tipLayers());
  await client.ask(() => {});
  await client.settle();
}

test('members strike the boss of their level; damage opens boxes, and pays again without a fight', async () => {
  const guild = guildmanager.instance;
  const fight = async () => {
    battlemanager.instance.battleStart(
      G_BATTLE_TYPE_TAB.BattleGuildFight,
      clientdb.instance.getData('guildfightboss')![BOSS],
    );
    const battle = await client.until(() => battlemanager.instance.getBattleConfig());
    const before = countOf(CONTRIBUTION);
    await client.ask(() => battlemanager.instance.onFail(battle));
    battlemanager.instance.leave();
    return [battle.fought.bouts[0].bout!.damage, countOf(CONTRIBUTION) - before];
  };
  const [damage, gained] = await fight();
  expect([gained >= 20, gained % 20, guild.getFightDB()]).toMatchObject([
    true,
    0,
    { challengeNum: { [BOSS]: 2 }, damage: { [BOSS]: damage } },
  ]);
  await open();
  const sweep = async (...more: string[]) => {
    const [before, told] = [countOf(CONTRIBUTION), client.popups.length];
    await client.tap('btn_repetition');
    await client.ask(() => {
      play(REPLAY);
      for (const button of more) press(button);
    });
    await client.settle();
    return [countOf(CONTRIBUTION) - before, ...client.popups.slice(told).map(([path]) => path)];
  };
  const paid = [gained, 'prefab/guild/guildcopywintip'];
  // The last try can't be used for a battle as well.
  expect([await sweep(), await sweep('btn_challenge'), await sweep()]).toEqual([paid, paid, [0]]);
  expect(battlemanager.instance.getBattleConfig()).toBeUndefined();
  const told = () => ['text_num', 'text_damage'].map((name) => textOf(name));
  const usedUp = told();
  // Some servers leave out what is 0.
  const gaps = { challengeNum: {} };
  await client.ask(() => client.servers.control.push('striker', 'GuildFight', 'onUpdateAllianceFightDB', gaps));
  await client.settle();
  expect(told()).toEqual(usedUp);
  await open();
  expect(told()).toEqual(usedUp);

  // A player who is removed from the guild meanwhile is told so, and the view closes once.
  const back = vi.spyOn(scenemanager.instance, 'returnToRecordPreview').mockImplementation(() => {});
  const record = guild.getBaseInfo();
  // After a reconnect the servers send it with the first records.
  for (const message of ['onSetAllianceDB', 'onUpdateAllianceDB']) {
    guild.setBaseInfo(record);
    const told = await client.ask(() => client.servers.control.push('striker', 'Alliance', message, {}));
    await client.ask(() => Server.GuildFight.query());
    await client.settle();
    expect([told, back.mock.calls.length]).toEqual([['你已离开仙盟'], 1]);
  }
  guild.setBaseInfo(record);

  let list: GuildFightPlace[] = [];
  const heard = eventmanager.getInstance().on(NET_EVT.GUILDFIGHT_RANKLIST, (answer) => (list = answer.list), client);
  await client.ask(() => Server.GuildFight.rankList(BOSS));
  eventmanager.getInstance().off(heard);
  const damages = list.map((one) => one.damage);
  expect([damages.includes(damage), damages]).toEqual([true, [...damages].sort((a, b) => b - a)]);
});

test('a raid first shows the best fight in short; whoever leaves meanwhile has lost nothing', async () => {
  await client.goOn(8);
  const record = guildmanager.instance.getFightDB();
  const damage = record.damage![BOSS];
  const fallen = () => find('node_fallen')!.children.filter(({ active }) => active).length;
  const boxes = (share: number) => openBoxes(boxGoals(BOSS), share * damage);
  client.popups.length = 0;

  await open();
  await client.tap('btn_repetition');
  eventmanager.getInstance().emit(UI_EVT.RECORDS_RENEWED);
  play(0.12);
  expect([textOf('text_round'), fallen(), find('btn_challenge')]).toEqual(['回合:12/20', boxes(0.6), undefined]);
  play(0.4);
  expect([textOf('text_round'), fallen()]).toEqual(['回合:20/20', boxes(1)]);
  await open();
  await client.ask(() => play(REPLAY));
  expect([guildmanager.instance.getFightDB(), client.popups]).toEqual([record, []]);

  // The result shows wherever the player has gone; some servers send only the reward.
  await client.tap('btn_repetition');
  await client.ask(() => {
    play(REPLAY);
    showScene(tipLayers());
  });
  await client.ask(() => client.servers.control.push('striker', 'GuildFight', 'onSweep', { dropData: [] }));
  const result = { myHurt: damage, hurtLevel: 100 * BOSS + boxes(1) };
  expect(client.popups.map(([, shown]) => shown)).toMatchObject([result, { ...result, dropData: [] }]);

  // The replay ends even if there was hardly any damage. After a refused raid the player can go on.
  await client.ask(() => {
    for (let i = 0; i < 2; i++) Server.GuildFight.sweep(BOSS);
  });
  guildmanager.instance.updateFightDB({ challengeNum: { [BOSS]: 1 }, damage: { [BOSS]: 7 } });
  await open();
  await client.tap('btn_repetition');
  expect(await client.ask(() => play(REPLAY))).toEqual(['关卡打完']);
  expect(find('btn_repetition')!.getComponent(Button)!.locked).toBe(false);
});
