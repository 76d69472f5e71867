import type { RecruitList } from '#net/link/protocol';
import { later } from '#server/base/agenda';
import { perRole, type Role } from '#server/base/role';
import { anyOf, demand, idsIn } from '#server/base/rules';
import { desert, rest } from '#server/battles/battles';
import { answerCall, call, looksOf, tellCalls } from '#server/battles/calls';
import { askPerson, lead, volunteers } from '#server/battles/recruits';
import { isFull, join, leave, move, roomOf, tellRoom, urge } from '#server/battles/rooms';
import { beginTogether, follow } from '#server/battles/sharedbattles';
import { mayCome, mayPlay, newestOf, placesOf } from '#server/battles/threesome';
import { online, roleOf } from '#server/cast/cast';
import { Person } from '#server/cast/person';
import type { ServerModule } from '#server/modules/module';
import { has, rolesOf, seenAt } from '#server/social/friends';
import { BATTLE_OF_THREE } from '#social/coop/battletype';

/** `nonFriend` 1: players who are no friends may invite the player too. */
const match = perRole(() => ({ setting: { nonFriend: 1 } }));

/** Seconds after the day has begun for a player at which one of the people calls him. */
const CALLS = [900, 9000];

/** A list for the client, in this order; without anybody it is empty. */
const listOf = (roles: readonly Role[], since = (_: Role) => 0): RecruitList =>
  roles.length
    ? {
        matchList: Object.fromEntries(
          roles.map((one) => [one.record.roleID, { ...looksOf(one), interval: since(one) }]),
        ),
        order: roles.map(({ record }) => record.roleID),
      }
    : {};

const isWelcome = (role: Role, caller: Role) =>
  !has('shutOut', role, caller) && (match(role).setting.nonFriend === 1 || has('friends', role, caller));

/** Those of them whom the player can call; not those who are in his room already. */
const guests = (role: Role, mapId: number, some: readonly Role[]): Role[] =>
  some.filter((one) => {
    const isThere = one === role || roomOf(role)?.members.includes(one);
    return !isThere && mayCome(one, mapId) && isWelcome(one, role);
  });

export default {
  load: { onLoad: match },

  /** Sends the player his room, the battle that it has begun meanwhile, and calls from others. */
  arrived(role) {
    desert(role);
    tellRoom(role);
    follow(role);
    tellCalls(role);
  },

  /** People call the player. */
  newDay(role) {
    for (const wait of CALLS) {
      later(role.world, wait, () => {
        const mapId = newestOf(role);
        const callers = online(role.world, 4).filter((one) => !roomOf(one));
        if (mapId && role.link && callers.length && !roomOf(role)) call(role, anyOf(callers), mapId);
      });
    }
  },

  requests: {
    callGetFriendList: (role, mapId: number) =>
      listOf(guests(role, mapId, rolesOf('friends', role)), (one) => role.world.now() - seenAt(one)),

    callGetOnlineList: (role, mapId: number) =>
      listOf(guests(role, mapId, [...role.world.online(), ...volunteers(role)])),

    callRecruit(role, mapId: number, _type: number, ids: readonly unknown[]) {
      demand(mayPlay(role, mapId), 'copyscene_challenge_active');
      const room = roomOf(role);
      demand(!room || (room.members[0] === role && room.mapId === mapId), 'wonder_joined_room');
      // The room may have become full before his request arrived.
      if (room && isFull(room)) return {};
      rest(role);
      const called = idsIn(ids).flatMap((id) => roleOf(role.world, id) ?? []);
      for (const one of guests(role, mapId, called)) {
        call(one, role, mapId);
        if (one instanceof Person) askPerson(role, one, called.length > 1);
      }
      return {};
    },

    callAnswerRecruit(role, answer: number, id: number) {
      const caller = roleOf(role.world, id);
      const mapId = caller && answerCall(role, caller);
      if (answer !== 1) return;
      rest(role);
      // If he can't join the caller, he stays in his room.
      demand(mapId && join(caller, role, mapId), 'party_invitations_expire');
      if (caller instanceof Person)
        lead(caller, mapId, () => beginTogether(caller, 'Threesome', { type: BATTLE_OF_THREE, id: mapId }, []));
    },

    callUrgeRecruiter(role) {
      urge(role);
      return { roleId: role.record.roleID };
    },

    callLeaveRecruit(role) {
      leave(role);
      return {};
    },

    callChangeMap(role, mapId: number) {
      const room = roomOf(role);
      demand(room?.members[0] === role && placesOf(mapId) === placesOf(room.mapId), 'wonder_no_room');
      demand(
        room.members.every((one) => mayCome(one, mapId)),
        'copyscene_challenge_active',
      );
      move(room, mapId);
    },

    callModifySetting(role, change: { nonFriend?: unknown }) {
      match(role).setting.nonFriend = change.nonFriend === 1 ? 1 : 0;
      return match(role).setting;
    },
  },
} satisfies ServerModule<'MatchRecruit'>;
