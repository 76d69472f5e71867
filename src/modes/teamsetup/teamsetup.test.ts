import { beforeAll, expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { TEAM_MSG } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { find, middle, press, showScene } from '#engine/testing';
import { touch } from '#engine/touch/touch';
import { petmanager } from '#heroes/hero/petmanager';
import { copyOf, onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { towermanager } from '#modes/tower/towermanager';
import { Server } from '#net/link/csdefmanager';
import type { Formation } from '#net/link/protocol';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const { TOWER, ARENA_ONLINE } = SYS_VIEW_ENUM;
const towers = towermanager.instance;

const client = await startPlayer('lin', 60, 30);
beforeAll(async () => {
  await client.ask(() => Server.Tower.query());
});

async function open(formation: Formation, team: { index?: number; campType?: number }, system: number): Promise<void> {
  showScene(tipLayers());
  tipsmanager.instance.showSetTeamInfoTip(formation, team, system);
  await client.settle();
}

async function drag(columns: string, from: number, to: number): Promise<void> {
  const [start, end] = [from, to].map((place) => middle(find(columns)!.children[place - 1]));
  touch.start(1, start.x, start.y);
  touch.move(1, (start.x + end.x) / 2, start.y);
  touch.move(1, end.x + 15, end.y + 20);
  touch.end(1, end.x + 15, end.y + 20);
  await client.settle();
}

const setsOf = (formation: Formation, field: 'equipSlot' | 'holySlot') =>
  Object.values(formation).map((slot) => slot[field]);

test('in a tower two sets of equipment change places, and the servers keep it', async () => {
  const WU = 4;
  await open(towers.getFormationDB(WU), { campType: WU }, TOWER);
  await drag('node_equips', 2, 5);
  expect(setsOf(towers.getFormationDB(WU), 'equipSlot')).toEqual([1, 2, 3, 4, 5, 6]);
  press('btn_save');
  // A fight may begin before the answer.
  expect(setsOf(towers.getFormationDB(WU), 'equipSlot')).toEqual([1, 5, 3, 4, 2, 6]);
  await client.ask(() => Server.Tower.query());
  expect(setsOf(towers.getFormationDB(WU), 'equipSlot')).toEqual([1, 5, 3, 4, 2, 6]);
  expect(find('setteaminfotip')).toBeUndefined();
});

test('a team of the online battle goes back to its own screen, the hero in one place', async () => {
  const formation = copyOf(onlinebattlemanager.instance.getFormationDB());
  const hero = petmanager.instance.getOnePosPet()!;
  await open(formation, { index: 2 }, ARENA_ONLINE);
  await client.tap('node_peticons/icon_3');
  expect(client.says.at(-1)).toBe('赛季积分达到1100解锁');
  await client.tap('node_peticons/icon_1');
  expect(client.popups.at(-1)).toEqual(['prefab/team/selectpettip', { idx: 1, oldpet: undefined, list: [hero] }]);
  eventmanager.getInstance().emit(TEAM_MSG.PETADDTOTEAM, { petData: hero, slotIdx: 1 });
  await drag('node_holys', 1, 4);
  await client.tap('btn_save');
  const team = Object.entries(formation).slice(6, 12);
  expect(team.flatMap(([key, { petID }]) => (petID ? [Number(key), petID] : []))).toEqual([7, hero.getID()]);
  expect(setsOf(formation, 'holySlot').slice(6, 12)).toEqual([4, 2, 3, 1, 5, 6]);
});
