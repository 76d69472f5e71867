import { CONTRIBUTION, DIAMOND } from '#data/goods';
import { DAY, dayOf } from '#data/tools/calendar';
import type { GuildMember, GuildRecord, GuildRow, GuildStanding } from '#net/link/protocol';
import { later } from '#server/base/agenda';
import { perRole, type Role } from '#server/base/role';
import { demand, isOpen, listed, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';
import { roleDetail } from '#server/player/roledetail';
import { strength } from '#server/player/strength';
import { seenAt } from '#server/social/friends';
import type { Guild, Member } from '#server/social/guild';
import {
  applicants,
  beginDay,
  disband,
  enter,
  found,
  guildOf,
  guilds,
  leastLevel,
  nextID,
  quit,
} from '#server/social/guilds';
import { guildNameFault } from '#social/guild/guildname';
import { ABSENCE, IMPEACHMENT, RANK, SMALL } from '#social/guild/ranks';

const MOST_APPLICATIONS = 5;
/** Seconds until the people who lead a guild let somebody in. */
const THINKS = 60;
/** After so many days with gifts a player becomes vice leader in a guild that people lead. */
const TRUSTED = 7;

const ours = perRole(() => ({ left: 0, day: 0, level: 0, boxes: [] as number[] }));

/** What the role has given and taken today. */
function today(role: Role) {
  const day = dayOf(role.world.now());
  if (day > ours(role).day) Object.assign(ours(role), { day, level: 0, boxes: [] });
  return ours(role);
}

// --- who may do what

function home(role: Role): { guild: Guild; self: Member } {
  const guild = guildOf(role);
  demand(guild, 'alliance_not_joined_alliance');
  return { guild, self: guild.members.get(role)! };
}

/** The role's guild. Refuses roles of a lower rank. */
function ledBy(role: Role, rank: RANK): Guild {
  const { guild, self } = home(role);
  demand(self.rank >= rank, 'alliance_no_permissions');
  return guild;
}

/** Another member of lower rank. */
function subject(role: Role, rank: RANK, id: number) {
  const guild = ledBy(role, rank);
  const member = [...guild.members.values()].find((one) => one.role.record.roleID === id);
  demand(member, 'alliance_not_joined_alliance');
  demand(member.rank < guild.members.get(role)!.rank, 'alliance_no_permissions');
  return { guild, member };
}

// --- what clients are told

function recordOf(guild: Guild): Required<GuildRecord> {
  const { row, leader, members } = guild;
  return {
    alliance_id: guild.id,
    alliance_name: guild.name,
    level: row.level,
    exp: guild.exp - row.exp_total,
    member_num: members.size,
    symbol: guild.symbol,
    condition: guild.condition,
    leader_name: leader.role.record.roleName,
  };
}

function lineOf(guild: Guild, role: Role): GuildRow {
  const { exp, ...record } = recordOf(guild);
  return { ...record, apply_id: guild.applications.find((one) => one.role === role)?.id ?? 0 };
}

function standingOf(role: Role, rank = guildOf(role)?.members.get(role)?.rank ?? 0): GuildStanding {
  const { roleID, roleName: name } = role.record;
  return { rank, honor: role.count(CONTRIBUTION), roleID, name, power: strength(role).power };
}

function memberOf(guild: Guild, { role, rank, joined }: Member): GuildMember {
  const { baseInfo, equipType, fashion } = roleDetail(role);
  const { lvl, face, frame, sex } = baseInfo;
  const gift = rows('guildcharge').find(({ ID }) => ID === guild.gifts.get(role));
  return {
    ...standingOf(role, rank),
    ...{ lvl, face, frame, sex, equipType, fashion },
    charge: gift?.rewardContri ?? 0,
    heartbeat: seenAt(role),
    join_time: joined,
  };
}

const applicationsOf = (guild: Guild) =>
  guild.applications.map(({ id, role, at }) => {
    const { roleID, roleName: name } = role.record;
    return { apply_id: id, roleID, name, heartbeat: at };
  });

function giftsOf(role: Role, guild: Guild) {
  const { level, boxes } = today(role);
  const givers = [...guild.gifts].map(([one, gift]) => [one.record.roleID, gift]);
  return { point: guild.point, chargeList: Object.fromEntries(givers), chargeLvl: level, chargeAward: boxes };
}

/** Sends a role its standing, its guild and the day's gifts. */
function tell(role: Role): void {
  if (!role.inGame) return;
  const guild = guildOf(role);
  role.push('Alliance', 'onUpdateMemberDB', standingOf(role));
  role.push('Alliance', 'onUpdateAllianceDB', guild ? recordOf(guild) : {});
  if (guild) role.push('Alliance', 'onChargeInfo', giftsOf(role, guild));
}

function tellAll(guild: Guild): void {
  for (const role of guild.members.keys()) tell(role);
}

/** Sends the applications to all officers, except the one whose request is being answered. */
function tellOfficers(guild: Guild, asking?: Role): void {
  for (const { role, rank } of guild.members.values()) {
    if (rank > RANK.MEMBER && role !== asking && role.inGame) {
      role.push('Alliance', 'onApplyList', applicationsOf(guild));
    }
  }
}

/** Called when ranks have changed: new officers need the applications, too. */
function tellRanks(guild: Guild): void {
  tellAll(guild);
  tellOfficers(guild);
}

// --- coming and going

/** The guilds to which he has applied. */
const knockedAt = (role: Role) =>
  guilds(role.world).filter(({ applications }) => applications.some((one) => one.role === role));

function join(guild: Guild, role: Role): void {
  const knocked = knockedAt(role);
  enter(guild, role);
  guild.note('{}加入了仙盟', role);
  tellAll(guild);
  for (const one of knocked) if (one !== guild) tellOfficers(one);
}

/** Applies to a guild. Returns the id of the application, or 0 if the role has joined at once. */
function apply(role: Role, guild: Guild): number {
  const { type } = rowOf('guildjoinset', { ID: guild.condition }, 'common_game_config');
  demand(!guild.isFull, 'alliance_member_count_max');
  demand(role.record.level >= leastLevel(guild), 'alliane_role_level_not_enough');
  if (!type) {
    join(guild, role);
    return 0;
  }
  const id = nextID(role.world);
  guild.applications.push({ id, role, at: role.world.now() });
  tellOfficers(guild);
  if (guild.isOfPeople) {
    later(role.world, THINKS, () => {
      if (guild.applications.some((one) => one.id === id) && !guild.isFull) join(guild, role);
    });
  }
  return id;
}

applicants.apply = apply;

function leave(guild: Guild, role: Role, line: string, ...names: Role[]): void {
  quit(guild, role);
  guild.note(line, ...names);
  tell(role);
  tellAll(guild);
}

/** The application that an officer answers. If two of them do, the second one is refused. */
function settle(role: Role, id: number) {
  const guild = ledBy(role, RANK.VICE);
  const application = guild.applications.find((one) => one.id === id);
  demand(application, 'alliance_apply_not_exists');
  return { guild, applicant: application.role };
}

function forget(guild: Guild, applicant: Role, asking: Role): void {
  guild.applications = guild.applications.filter(({ role }) => role !== applicant);
  tellOfficers(guild, asking);
}

/** Clients send names URI-encoded. */
function decoded(name: string, code: string): string {
  try {
    return decodeURIComponent(name);
  } catch {
    demand(false, code);
  }
}

/** Refuses a role that can't join any guild now. */
function demandFree(role: Role): void {
  demand(!guildOf(role), 'alliance_joined_alliance');
  demand(isOpen(role, 'open_lv_guild'), 'alliane_role_level_not_enough');
  demand(role.world.now() - ours(role).left >= DAY, 'alliance_self_leave_apply_time_not_enough');
}

export default {
  load: {
    onSetAllianceDB(role) {
      const guild = guildOf(role);
      return guild ? recordOf(guild) : {};
    },
    onSetMemberDB: (role) => (guildOf(role) ? standingOf(role) : {}),
  },

  newDay(role) {
    if (guildOf(role)) tell(role);
  },

  /** Puts the role into a guild, as vice leader if there is room. */
  outfit(role) {
    const [guild] = guilds(role.world);
    if (guildOf(role) || guild.isFull) return;
    enter(guild, role, guild.viceLeaders < guild.row.ViceChairmanCount ? RANK.VICE : RANK.MEMBER);
  },

  requests: {
    create(role, encoded: string, symbol: number, condition: number) {
      const name = decoded(encoded, 'alliance_name_invalid_to_create');
      demandFree(role);
      demand(!guildNameFault(name), 'alliance_name_invalid_to_create');
      demand(!guilds(role.world).some((one) => one.name === name), 'alliance_name_exists_to_create');
      demand([1, 2, 3].includes(symbol), 'common_game_praram');
      rowOf('guildjoinset', { ID: condition }, 'common_game_praram');
      role.pay([[DIAMOND, setting('guild_create_price_diamond')]], 'alliance_not_enough_diamond_to_create');
      const knocked = knockedAt(role);
      beginDay(found(role.world, name, symbol, condition, [role]));
      tell(role);
      for (const one of knocked) tellOfficers(one);
      return {};
    },

    info(role) {
      const guild = guildOf(role);
      return guild ? { allianceDB: recordOf(guild), memberDB: standingOf(role) } : {};
    },

    listing(role) {
      const all = guilds(role.world).sort((a, b) => Number(a.isFull) - Number(b.isFull) || b.exp - a.exp);
      return { list: all.slice(0, 50).map((guild) => lineOf(guild, role)) };
    },

    search(role, encoded: string) {
      const name = decoded(encoded, 'alliance_not_exists').trim();
      demand(name, 'alliance_not_exists');
      const named = guilds(role.world).filter((one) => one.name.includes(name));
      demand(named.length, 'alliance_not_exists');
      return named.sort((a, b) => a.name.length - b.name.length).map((guild) => lineOf(guild, role));
    },

    apply(role, id: number) {
      demandFree(role);
      const all = guilds(role.world);
      const guild = all.find((one) => one.id === id);
      demand(guild, 'alliance_not_exists');
      const open = knockedAt(role);
      demand(!open.includes(guild), 'alliance_applying');
      demand(open.length < MOST_APPLICATIONS, 'alliance_apply_alliance_max');
      return { allianceID: id, apply_id: apply(role, guild) };
    },

    cancel(role, id: number) {
      const guild = guilds(role.world).find(({ applications }) =>
        applications.some((one) => one.id === id && one.role === role),
      );
      demand(guild, 'alliance_apply_not_exists');
      forget(guild, role, role);
      return { allianceID: guild.id };
    },

    applyList: (role) => applicationsOf(ledBy(role, RANK.VICE)),

    join(role, id: number) {
      const { guild, applicant } = settle(role, id);
      demand(!guild.isFull, 'alliance_member_count_max');
      join(guild, applicant);
      tellOfficers(guild, role);
      return { applyRoleID: applicant.record.roleID };
    },

    reject(role, id: number) {
      const { guild, applicant } = settle(role, id);
      forget(guild, applicant, role);
      return { applyRoleID: applicant.record.roleID };
    },

    promote(role, id: number, rank: number) {
      const { guild, member } = subject(role, RANK.LEADER, id);
      demand((rank === RANK.MEMBER || rank === RANK.VICE) && rank !== member.rank, 'alliance_no_rank');
      demand(!rank || guild.viceLeaders < guild.row.ViceChairmanCount, 'alliance_vice_chairman_max');
      member.rank = rank;
      guild.note(rank ? '{}成为副盟主' : '{}不再担任副盟主', member.role);
      tellRanks(guild);
      return {};
    },

    transfer(role, id: number) {
      const { guild, member } = subject(role, RANK.LEADER, id);
      guild.members.get(role)!.rank = RANK.MEMBER;
      member.rank = RANK.LEADER;
      guild.note('{}将盟主之位传给了{}', role, member.role);
      tellRanks(guild);
      return {};
    },

    kick(role, id: number) {
      const { guild, member } = subject(role, RANK.VICE, id);
      leave(guild, member.role, '{}被{}请出了仙盟', member.role, role);
      return {};
    },

    leave(role) {
      const { guild, self } = home(role);
      demand(self.rank < RANK.LEADER, 'alliance_no_permissions');
      ours(role).left = role.world.now();
      leave(guild, role, '{}离开了仙盟', role);
      return {};
    },

    disband(role) {
      const guild = ledBy(role, RANK.LEADER);
      demand(guild.members.size <= SMALL, 'alliance_no_permissions');
      disband(guild);
      ours(role).left = role.world.now();
      for (const one of guild.members.keys()) tell(one);
      return {};
    },

    notice(role, _external: string, _internal: string, condition: number) {
      const guild = ledBy(role, RANK.VICE);
      rowOf('guildjoinset', { ID: condition }, 'common_game_praram');
      guild.condition = condition;
      tellAll(guild);
      return {};
    },

    impeachment(role) {
      const { guild, self } = home(role);
      const { leader } = guild;
      const absence = role.world.now() - seenAt(leader.role);
      demand(absence >= ABSENCE[self.rank] * DAY, 'alliance_impeachment_time_not_enough');
      role.pay([[DIAMOND, IMPEACHMENT]]);
      Object.assign(leader, { rank: RANK.MEMBER });
      self.rank = RANK.LEADER;
      guild.note('{}久未露面，{}接任盟主', leader.role, role);
      tellRanks(guild);
      return standingOf(role);
    },

    recordEvent: (role) => home(role).guild.log,

    members(role) {
      const { guild } = home(role);
      return [...guild.members.values()].map((one) => memberOf(guild, one));
    },

    chargeInfo: (role) => giftsOf(role, home(role).guild),

    charge(role, level: number) {
      const { guild, self } = home(role);
      const row = rowOf('guildcharge', { ID: level }, 'alliance_charge_level_error');
      demand(!today(role).level, 'alliance_charged');
      role.pay([[row.needId, row.needCount]]);
      role.give([[CONTRIBUTION, row.rewardContri]]);
      today(role).level = level;
      guild.gifts.set(role, level);
      guild.exp += row.rewardExp;
      guild.note(`{}为仙盟签到，进度+${row.progress}`, role);
      self.gifts++;
      const mayRise = guild.isOfPeople && guild.viceLeaders < guild.row.ViceChairmanCount;
      if (self.gifts >= TRUSTED && self.rank === RANK.MEMBER && mayRise) {
        self.rank = RANK.VICE;
        guild.note('{}成为副盟主', role);
        tellOfficers(guild);
      }
      tellAll(guild);
      return giftsOf(role, guild);
    },

    chargeAward(role, box: number) {
      const { guild } = home(role);
      const { row } = guild;
      demand([1, 2, 3, 4].includes(box), 'alliance_charge_box_level_error');
      const number = box as 1 | 2 | 3 | 4;
      demand(!today(role).boxes.includes(box), 'alliance_charge_box_opened');
      demand(guild.point >= row[`chargeNeedProgress${number}`], 'alliance_charge_box_point');
      today(role).boxes.push(box);
      const dropData = role.give(listed(row[`chargeRewardItem${number}`], row[`chargeRewardCount${number}`]));
      return { ...giftsOf(role, guild), dropData };
    },

    leaderBoards(role) {
      const all = guilds(role.world).sort((a, b) => b.exp - a.exp);
      const own = guildOf(role);
      return { list: all.slice(0, 50).map((guild) => lineOf(guild, role)), myrank: own ? all.indexOf(own) + 1 : 0 };
    },
  },
} satisfies ServerModule<'Alliance'>;
