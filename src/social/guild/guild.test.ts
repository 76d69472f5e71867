import { beforeAll, expect, test } from 'vitest';
import { instantiate } from '#engine/prefab';
import { showScene } from '#engine/testing';
import type { GuildMember } from '#net/link/protocol';
import { guildmanager } from '#social/guild/guildmanager';
import { guildMemberCell, guildmembercell } from '#social/guild/guildmembercell';
import { byRank } from '#social/guild/guildmemberview';
import { guildNameFault } from '#social/guild/guildname';
import { logText } from '#social/guild/guildnotecell';
import { orders } from '#social/guild/officers';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

test.each([
  ['', 116024],
  ['a', 116046],
  ['a_', 116045],
  ['né', 116045],
  ['剑🗡', 116045],
  ['abcdefg', 116047],
  ['试剑，盟', undefined],
  ['の★盟', undefined],
  ['\u3164\u3164', 116045],
])('a guild called "%s"', (name, fault) => expect(guildNameFault(name)).toBe(fault));

test('only colours become markup in the log', () => {
  const line = '[fontColor=00ff00]<b>lin[/fontColor] [left] [fontColor=red]';
  expect(logText(line)).toBe('<color=#00ff00>&lt;b&gt;lin</color> [left] [fontColor=red]');
});

test('the leader stands first, the player before his equals, and each officer may do what the servers grant', () => {
  const one = (roleID: number, rank: number) => ({ roleID, rank, name: 'lin' }) as GuildMember;
  const members = [one(60, 0), one(7, 1), one(10, 0), one(900, 2), one(50, 0), one(3, 1)];
  expect(members.sort(byRank(50)).map(({ roleID }) => roleID)).toEqual([900, 3, 7, 50, 10, 60]);
  const offered = (rank: number, own: number) => orders(one(7, rank), own).map(({ text }) => text);
  expect([offered(0, 0), offered(1, 1), offered(0, 1)]).toEqual([[], [], [116190]]);
  expect([offered(0, 2), offered(1, 2)]).toEqual([
    [116192, 116194, 116190],
    [116192, 116193, 116190],
  ]);
});

test('orders that lie open stay so whatever the servers tell, until the list is another one', () => {
  const row = instantiate(guildMemberCell);
  showScene(row);
  const cell = row.getComponent(guildmembercell)!;
  const member = { roleID: 7, rank: 0, name: 'lin' } as GuildMember;
  cell.setData(member);
  cell.showSetNode(true);
  const isOpen = (told: GuildMember) => {
    cell.setData(told);
    return cell.node_set.active;
  };
  expect([isOpen(member), isOpen({ ...member })]).toEqual([true, false]);
});

test('boxes wait for whoever has not taken them', () => {
  const guild = guildmanager.instance;
  guild.setBaseInfo({ alliance_id: 7, level: 1 });
  const ready = (point: number, ...chargeAward: string[]) => {
    guild.setChargeInfo({ point, chargeLvl: 1, chargeAward });
    return [guild.getReadyBoxes(), guild.isRedPoint()];
  };
  expect([ready(0), ready(40), ready(90, '1'), ready(40, '1')]).toEqual([
    [[], false],
    [[1], true],
    [[2], true],
    [[], false],
  ]);
});
