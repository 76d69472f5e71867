import { expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { DIAMOND, EXPERIENCE, TRAINING_PILL } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { DAY } from '#data/tools/calendar';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, showScene, textOf } from '#engine/testing';
import { ScrollView } from '#engine/touch/scrollview';
import { expeditionmanager } from '#modes/expedition/expeditionmanager';
import view from '#modes/expedition/expeditionview.prefab';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { baseview } from '#ui/views/baseview';

const { BattleExpedition } = G_BATTLE_TYPE_TAB;
const run = expeditionmanager.instance;
const battles = battlemanager.instance;
const record = () => run.getExpeditionDB();

const client = await startPlayer('walker', 60, 30);

async function open(): Promise<void> {
  showScene(instantiate(view), tipLayers());
  await client.settle(1);
}
const choice = vi.spyOn(tipsmanager.instance, 'showExpeditionChooseBuffTip').mockImplementation(() => {});
const choices = () => choice.mock.calls.length;

/** Fights for a line of the next stage. */
async function fight(order: number) {
  const stage = record().barrierID + 1;
  battles.battleStart(BattleExpedition, { stage, order, line: record().barrier[stage][order] });
  return client.until(() => battles.getBattleConfig());
}

test('a blessing is chosen before the next fight, where it counts; the stronger line pays double', async () => {
  const { barrierID, buff, choose } = record();
  await open();
  expect([textOf('text_stage'), choices()]).toEqual([`第${barrierID + 1}关`, 1]);
  // After a choice the player isn't asked again, even where the record comes after the answer.
  await client.ask(() => client.servers.control.push('walker', 'Expedition', 'onChooseBuff', {}));
  expect(choices()).toBe(1);
  const crystals = countOf(DIAMOND);
  for (const _free of [1, 2, 3]) await client.ask(() => Server.Expedition.refreshBuff());
  expect([run.getRefreshCost(), countOf(DIAMOND)]).toEqual([20, crystals]);
  await client.ask(() => Server.Expedition.refreshBuff());
  expect(countOf(DIAMOND)).toBe(crystals - 20);
  // A blessing of the last offer can't be chosen any more, unless it was offered again.
  const gone = choose.find((id) => !record().choose.includes(id));
  if (gone) await client.ask(() => Server.Expedition.chooseBuff(gone));
  expect(record().buff).toEqual(buff);
  const [chosen] = record().choose;
  await client.ask(() => Server.Expedition.chooseBuff(chosen));
  expect([record().buff, record().choose]).toEqual([[...buff, chosen], []]);

  const elixirs = countOf(TRAINING_PILL);
  const battle = await fight(2);
  const sum = (obj: number, type: number) =>
    run.gathered
      .filter(({ effectObj, effectType }) => effectObj === obj && effectType === type)
      .reduce((all, { effectValue }) => all + effectValue, 0);
  expect(battle.enemyFightList[0][0].attr).toMatchObject({ ATTR_101: sum(2, 101), ATTR_201: sum(2, 201) });
  expect(battle.fought.won).toBe(true);
  await client.ask(() => battles.onWin(battle));
  battles.leave();
  expect([record().barrierID, record().starMax, countOf(TRAINING_PILL)]).toEqual([
    barrierID + 1,
    barrierID + 1,
    elixirs + 2,
  ]);
  expect([record().choose.length, run.getBattleResult()]).toEqual([3, true]);
});

test('a day after it began a run may begin anew; the servers are asked until they say so', async () => {
  await open();
  await client.tap('btn_reset');
  expect(client.says.at(-1)).toMatch(/^重置倒计时：23:/);
  const query = vi.spyOn(Server.Expedition, 'query');
  const shown = choices();
  await client.pass(DAY);
  // By the servers' clock it is too early at first.
  query.mockReturnValueOnce(true);
  await client.ask(() => play(5, 0.1));
  await client.ask(() => client.servers.control.push('walker', 'Expedition', 'onQuery', {}));
  await client.ask(() => play(5, 0.1));
  await client.ask(() => play(5, 0.1));
  expect([query.mock.calls.length, record().resetNum, choices()]).toEqual([2, 1, shown]);

  const { starMax } = record();
  const confirm = vi.spyOn(tipsmanager.instance, 'showConfirm').mockImplementation((answer) => answer?.(2));
  await client.tap('btn_reset');
  expect([confirm.mock.calls.length, record().barrierID, record().buff, record().starMax]).toEqual([1, 0, [], starMax]);
  expect(textOf('text_stage')).toBe('第1关');
  await client.ask(() => {
    client.servers.control.push('walker', 'Expedition', 'onUpdateExpeditionDB', { barrierID: 3, barrier: {} });
  });
  await client.settle();
  expect(textOf('text_stage')).toBe('第4关');
  await client.ask(() => Server.Expedition.reset());
  expect(record().resetNum).toBe(0);
});

test('the first run begins by itself, as soon as the player comes', async () => {
  await client.enter('newcomer');
  await client.ask(() => client.servers.control.outfit('newcomer', 20, 10));
  expect(Object.keys(record().barrier)).toEqual([]);
  await client.give(EXPERIENCE, 150_000);
  await open();
  await client.ask(() => {});
  await client.settle(1);
  expect([Object.keys(record().barrier).length, record().barrierID, run.wait > DAY - 60]).toEqual([20, 0, true]);
  expect(Object.values(record().barrier[7])).toHaveLength(1);
  expect(Object.values(record().barrier[8]).map(({ times }) => times)).toEqual([1, 2]);

  // The view stays where the player has scrolled to, also after an update.
  const road = find('sv_content')!.getComponent(ScrollView)!;
  road.scrollToOffset({ y: 0 });
  find('expeditionview')!.getComponent(baseview)!.renew();
  play(0.1);
  expect(road.offset.y).toBe(0);
});

test('a blessing is chosen once, also where the record comes after the answer, and the foes wait', async () => {
  const tell = (message: string, data: object) =>
    client.ask(() => client.servers.control.push(client.player, 'Expedition', message, data));
  const [blessing] = clientdb.instance.rows('expeditionbuff');
  await tell('onUpdateExpeditionDB', { choose: [blessing.ID] });
  choice.mockClear();
  await open();
  const foes = find('node_foes')!;
  await tell('onChooseBuff', {});
  await client.settle(1);
  expect([choices(), foes.valid]).toEqual([1, true]);
});
