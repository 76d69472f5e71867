import { beforeAll, expect, test, vi } from 'vitest';
import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { engine, play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, textOf } from '#engine/testing';
import { playerdata } from '#main/player/playerdata';
import { arenamainview } from '#modes/duels/arenamainview';
import view from '#modes/duels/arenamainview.prefab';
import { seasons } from '#modes/duels/season';
import { Server } from '#net/link/csdefmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { loadGame } from '#ui/testing';

beforeAll(async () => {
  await loadGame();
  Object.assign(Server, { Player: { getArenaInfo: () => true } });
});

const [START, END] = [1_000_000, 1_100_000];
const player = playerdata.instance;
player.setFightData({ arenaRank: 412, breakData: { myRank: 7, startTime: START, endTime: END } });

test.each([
  [START - 1, '赛季未开启', false],
  [START, '赛季剩余：01天03小时46分40秒', true],
  [END - 3599, '赛季剩余：00小时59分59秒', true],
  [END, '赛季未开启', false],
])('the season at %i', (now, words, isOn) => {
  vi.spyOn(ask, 'serverTime').mockReturnValue(now);
  expect([seasons.break.tell(), seasons.break.isOn()]).toEqual([words, isOn]);
  expect([seasons.online.tell(), seasons.online.isOn()]).toEqual(['', false]);
});

test('the hub shows the places, and on some ways to it a part of the battles', () => {
  vi.spyOn(systemmanager.instance, 'isOpenSys').mockReturnValue(true);
  const hub = engine.scene!.add(instantiate(view));
  const shown = () => {
    play(0.1);
    return [1200, 8500, 8400].map((id) => textOf(`btn_${id}/text_rank`, hub));
  };
  expect(shown()).toEqual(['排名：第412名', '排名：第7名', '排名：未上榜']);
  // An update may contain the place alone: the season stays as it was.
  player.updateFightData({ breakData: { myRank: 6 } });
  eventmanager.getInstance().emit(UI_EVT.RECORDS_TOLD);
  expect([shown()[1], seasons.break.tell()]).toEqual(['排名：第6名', expect.stringContaining('赛季')]);
  const first = find('btn_1200', hub)!.y;
  hub.getComponent(arenamainview)!.receive({ type: 1 });
  expect([shown(), find('btn_8400', hub)!.y]).toEqual([[undefined, undefined, '排名：未上榜'], first]);
});
