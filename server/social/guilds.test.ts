import { afterAll, expect, test } from 'vitest';
import { DIAMOND, EXPERIENCE } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import type { GuildApplication, GuildGifts, GuildMember, GuildRecord, GuildRow } from '#net/link/protocol';
import { startServers } from '#server/main';
import { PlainPlayer } from '#server/testclient';
import { RANK } from '#social/guild/ranks';

const servers = await startServers();
afterAll(() => servers.close());

class Player extends PlainPlayer {
  static async create(name: string, isGrown = true): Promise<Player> {
    const player = await new Player(servers, 'Alliance', name).create();
    if (isGrown) servers.control.give(name, EXPERIENCE, 50_000_000);
    servers.control.give(name, DIAMOND, 3000);
    return player;
  }

  get guild(): Promise<GuildRecord | undefined> {
    return this.ask<{ allianceDB?: GuildRecord }>('info').then(({ allianceDB }) => allianceDB);
  }
  get ranks(): Promise<Record<string, number>> {
    return this.ask<GuildMember[]>('members').then((all) => Object.fromEntries(all.map((one) => [one.name, one.rank])));
  }
  get waiting(): Promise<GuildApplication[]> {
    return this.ask('applyList', 1);
  }
}

const BY_CONSENT = 6;

test('the life of a guild: its officers decide, also while links break, and nobody else does', async () => {
  const [mei, lin, kai, dan] = await Promise.all(['mei', 'lin', 'kai', 'dan'].map((name) => Player.create(name)));
  const child = await Player.create('child', false);

  expect(await child.ask('create', encodeURIComponent('小小盟'), 1, 1)).toBe('alliane_role_level_not_enough');
  expect(await mei.ask('create', 'a_b', 1, 1)).toBe('alliance_name_invalid_to_create');
  expect(await mei.ask('create', '%E0%A4%A', 1, 1)).toBe('alliance_name_invalid_to_create');
  expect(await mei.ask('create', encodeURIComponent('听潮阁'), 1, 1)).toBe('alliance_name_exists_to_create');
  expect(await mei.ask('create', encodeURIComponent('试剑盟'), 2, BY_CONSENT)).toEqual({});
  const { alliance_id: id } = (await mei.guild)!;

  // An application waits until an officer answers; if two of them do, the second one is refused.
  const [row] = await lin.ask<GuildRow[]>('search', encodeURI('试剑'));
  expect(row).toMatchObject({ alliance_id: id, leader_name: 'mei', member_num: 1, apply_id: 0 });
  for (const one of [lin, kai, dan]) await one.ask('apply', id);
  expect(await lin.ask('apply', id)).toBe('alliance_applying');
  expect(await lin.ask('applyList', 1)).toBe('alliance_not_joined_alliance');
  const applications = await mei.told<GuildApplication[]>('Alliance.onApplyList');
  expect(applications.map(({ name }) => name)).toEqual(['lin', 'kai', 'dan']);
  const [lins, kais, dans] = applications.map(({ apply_id }) => apply_id);
  await lin.cut();
  expect(await mei.ask('join', lins)).toEqual({ applyRoleID: lin.id });
  await lin.back();
  expect(await lin.told('Alliance.onSetAllianceDB')).toMatchObject({ alliance_id: id, member_num: 2 });

  expect(await lin.ask('join', kais)).toBe('alliance_no_permissions');
  expect(await lin.ask('promote', lin.id, RANK.VICE)).toBe('alliance_no_permissions');
  const promoted = await mei.client.ask('Alliance', 'promote', lin.id, RANK.VICE);
  expect(promoted.map(({ name }) => name)).toContain('Alliance.onUpdateAllianceDB');
  expect(await lin.told('Alliance.onApplyList')).toMatchObject([{ name: 'kai' }, { name: 'dan' }]);
  const both = await Promise.all([mei, lin].map((officer) => officer.ask('join', kais)));
  expect(both).toEqual(expect.arrayContaining([{ applyRoleID: kai.id }, 'alliance_apply_not_exists']));
  expect((await lin.waiting).map(({ name }) => name)).toEqual(['dan']);
  expect(await lin.ask('reject', dans)).toEqual({ applyRoleID: dan.id });
  expect(await dan.guild).toBeUndefined();

  // Nobody can act against a higher rank.
  expect(await kai.ask('kick', mei.id)).toBe('alliance_no_permissions');
  expect(await lin.ask('kick', mei.id)).toBe('alliance_no_permissions');
  expect(await lin.ask('transfer', lin.id)).toBe('alliance_no_permissions');
  expect(await mei.ask('promote', kai.id, RANK.LEADER)).toBe('alliance_no_rank');
  expect(await lin.ask('impeachment')).toBe('alliance_impeachment_time_not_enough');
  expect(await mei.ask('leave')).toBe('alliance_no_permissions');
  expect(await mei.ask('transfer', lin.id)).toEqual({});
  expect(await kai.ranks).toEqual({ mei: RANK.MEMBER, lin: RANK.LEADER, kai: RANK.MEMBER });
  expect(await mei.ask('kick', kai.id)).toBe('alliance_no_permissions');
  const { point } = await kai.ask<GuildGifts>('charge', 2);
  await kai.cut();
  expect(await lin.ask('kick', kai.id)).toEqual({});
  // His gift still counts after he was removed.
  expect(await lin.ask('chargeInfo')).toMatchObject({ point });
  expect(point).toBeGreaterThan(0);
  await kai.back();
  expect(await kai.told('Alliance.onSetAllianceDB')).toEqual({});

  // A member who has left has to wait a day; one who was removed hasn't.
  expect(await mei.ask('leave')).toEqual({});
  expect(await mei.told('Alliance.onUpdateAllianceDB')).toEqual({});
  expect(await mei.ask('apply', id)).toBe('alliance_self_leave_apply_time_not_enough');
  expect(await kai.ask('apply', id)).toMatchObject({ allianceID: id });
  expect(Object.keys(await lin.ask('recordEvent'))).toContain('[fontColor=c8452f]mei[/fontColor]离开了仙盟');
  expect(await lin.ask('disband')).toEqual({});
  expect(await lin.guild).toBeUndefined();
  expect(await kai.ask('search', encodeURI('试剑盟'))).toBe('alliance_not_exists');
});

test('a player’s gift opens what the people left to him, and after a week of gifts they trust him', async () => {
  // In the first 14 days the people's gifts lead only to the first box, on Sundays, too.
  servers.control.moveClock(14 * DAY);
  const player = await Player.create('guest');
  const { list } = await player.ask<{ list: GuildRow[] }>('listing');
  expect(list.map(({ member_num }) => member_num).sort()).toEqual([18, 24, 28]);
  const { alliance_id: id } = list.find(({ member_num }) => member_num === 24)!;
  expect(await player.ask('apply', id)).toEqual({ allianceID: id, apply_id: 0 });

  const opened: number[] = [];
  for (let day = 0; day < 7; day++) {
    const taken = async () => {
      const boxes = [];
      for (const box of [1, 2, 3, 4]) boxes.push(await player.ask('chargeAward', box));
      return boxes.filter((answer) => typeof answer === 'object').length;
    };
    const before = await taken();
    expect(await player.ask<GuildGifts>('charge', 3)).toMatchObject({ chargeLvl: 3 });
    expect(await player.ask('charge', 1)).toBe('alliance_charged');
    opened.push(before + (await taken()));
    expect(before).toBe(opened[day] - 1);
    servers.control.moveClock(DAY);
  }
  // The second box on Sunday, or the last one; the first on all other days.
  expect(opened.filter((boxes) => boxes === 1)).toHaveLength(6);
  expect((await player.ranks).guest).toBe(RANK.VICE);

  // Robots have grown, too: their cards show the same strength as the list.
  const { roleID, power } = (await player.ask<GuildMember[]>('members')).find((one) => one.roleID < 10_000)!;
  const told = await player.client.ask('Player', 'queryRoleDetailInfo', roleID);
  expect(told.at(-1)).toMatchObject({ data: { baseInfo: { roleID, power } } });
});

test('what a gift opens, and that a day begins, is told to all who are in the game', async () => {
  const [one, other] = [await Player.create('one'), await Player.create('other')];
  const { list } = await one.ask<{ list: GuildRow[] }>('listing');
  const { alliance_id: id } = list.find(({ condition }) => condition === 1)!;
  for (const player of [one, other]) await player.ask('apply', id);
  const told = () => other.client.told<GuildGifts>('Alliance.onChargeInfo');
  const { point } = told();
  await one.ask('charge', 3);
  await other.ask('charge', 1);
  expect(told()).toMatchObject({ point: point + 30, chargeLvl: 1 });
  servers.control.moveClock(DAY);
  await other.client.settle();
  expect(told()).toMatchObject({ chargeLvl: 0, chargeAward: [] });
});

test('people want to join a guild that a player has founded', async () => {
  const founder = await Player.create('founder');
  await founder.ask('create', 'Alone', 1, BY_CONSENT);
  servers.control.moveClock(8000);
  expect(await founder.waiting).toHaveLength(3);
  const [first] = await founder.waiting;
  expect(await founder.ask('join', first.apply_id)).toEqual({ applyRoleID: first.roleID });
  expect(await founder.ranks).toEqual({ founder: RANK.LEADER, [first.name]: RANK.MEMBER });

  // A player who founds a guild himself withdraws his application, and the officers see it.
  const guest = await Player.create('waiting');
  await guest.ask('apply', (await founder.guild)!.alliance_id);
  const waiting = async () => (await founder.told<GuildApplication[]>('Alliance.onApplyList')).length;
  expect(await waiting()).toBe(3);
  await guest.ask('create', 'Own', 1, BY_CONSENT);
  expect(await waiting()).toBe(2);
});
