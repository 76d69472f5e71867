import { isForThree } from '#battle/world/gatherdefine';
import type { RecruitCandidate, RecruitList } from '#net/link/protocol';
import { later } from '#server/base/agenda';
import { assure } from '#server/base/answers';
import { perRole, type Role } from '#server/base/role';
import { anyOf, demand, idsIn, rowOf } from '#server/base/rules';
import { isBusy, leave as quit } from '#server/battles/battles';
import { callPerson, lead, volunteers } from '#server/battles/recruits';
import { join, leave, move, roomOf, tellRoom, urge } from '#server/battles/rooms';
import { beginTogether } from '#server/battles/sharedbattles';
import { isOpen, newestOf } from '#server/battles/threesome';
import { online, roleOf } from '#server/cast/cast';
import { Person } from '#server/cast/person';
import type { ServerModule } from '#server/modules/module';
import { progress } from '#server/player/mainline';
import { roleDetail } from '#server/player/roledetail';
import { has, rolesOf, seenAt } from '#server/social/friends';
import { BATTLE_OF_THREE } from '#social/coop/battletype';

/** `nonFriend` 1: players who are no friends may invite the player too. */
const match = perRole(() => ({ setting: { nonFriend: 1 } }));
/** The stages for which others have called a role, and when, by who did. */
const calls = perRole(() => new Map<Role, { mapId: number; at: number }>());
/** Seconds after which a call needn't be told to who starts the app anew. */
const FRESH = 180;

const TEAM = 2;
/** One of the people calls a player so many seconds after the day has begun for him. */
const CALLS = [900, 9000];

function candidate(role: Role, isOnline = false): RecruitCandidate {
  const { name, power, sex, face, frame, lvl } = roleDetail(role).baseInfo;
  return { name, power, sex, face, frame, lvl, interval: isOnline ? 0 : role.world.now() - seenAt(role) };
}

/** Without anybody there is no list. */
const listOf = (roles: readonly Role[], areOnline = false): RecruitList =>
  roles.length
    ? { matchList: Object.fromEntries(roles.map((one) => [one.record.roleID, candidate(one, areOnline)])) }
    : {};

const isWelcome = (role: Role, caller: Role) =>
  !has('shutOut', role, caller) && (match(role).setting.nonFriend === 1 || has('friends', role, caller));

/** Whether a team stage is open to a role. */
function mayPlay(role: Role, mapId: number): boolean {
  if (isForThree(mapId)) return isOpen(role, mapId);
  return rowOf('map', { ID: mapId, type: TEAM }, 'common_game_praram').mapIdNeed <= progress(role).last;
}

/** Those who may come along: the people do wherever a player goes. */
const canCome = (mapId: number) => (role: Role) => role instanceof Person || mayPlay(role, mapId);

/** Whoever calls others or comes along is in no battle: the link may have swallowed that he left it. */
function rest(role: Role): void {
  if (isBusy(role)) quit(role);
}

function call(role: Role, caller: Role, mapId: number): void {
  calls(role).set(caller, { mapId, at: role.world.now() });
  if (role.link) tellCall(role, caller, mapId);
}

function tellCall(role: Role, caller: Role, mapId: number): void {
  const { interval, ...fields } = candidate(caller);
  assure(role, 'MatchRecruit', 'onBeRecruited', { recruiter: { ...fields, roleId: caller.record.roleID, mapId } });
}

export default {
  load: { onLoad: match },

  /** Who is with him, and who would like to have him. */
  arrived(role) {
    tellRoom(role);
    for (const [caller, { mapId, at }] of calls(role)) if (role.world.now() - at < FRESH) tellCall(role, caller, mapId);
  },

  /** Somebody would like to have the player with him. */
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
    callGetFriendList: (role, mapId: number) => listOf(rolesOf('friends', role).filter(canCome(mapId))),

    callGetOnlineList(role, mapId: number) {
      const players = role.world.online().filter((one) => one !== role && mayPlay(one, mapId) && isWelcome(one, role));
      return listOf([...players, ...volunteers(role)], true);
    },

    callRecruit(role, mapId: number, _type: number, ids: readonly unknown[]) {
      demand(mayPlay(role, mapId), 'copyscene_challenge_active');
      const room = roomOf(role);
      demand(!room || (room.members[0] === role && room.mapId === mapId), 'insufficient_conditions');
      rest(role);
      const called = idsIn(ids).flatMap((id) => roleOf(role.world, id) ?? []);
      for (const one of called) {
        if (one instanceof Person) callPerson(role, one, mapId, called.length > 1);
        else if (one !== role && mayPlay(one, mapId) && isWelcome(one, role)) call(one, role, mapId);
      }
      return {};
    },

    callAnswerRecruit(role, answer: number, id: number) {
      const caller = roleOf(role.world, id);
      const mapId = caller && calls(role).get(caller)?.mapId;
      if (caller) calls(role).delete(caller);
      if (answer !== 1) return;
      rest(role);
      if (!mapId || !join(caller, role, mapId)) {
        assure(role, 'MatchRecruit', 'onAnswerRecruit', { mapId, agree: 1 });
        // With that his client forgets whom he is with.
        tellRoom(role);
      } else if (caller instanceof Person)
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
      demand(room?.members[0] === role && isForThree(mapId) === isForThree(room.mapId), 'insufficient_conditions');
      demand(room.members.every(canCome(mapId)), 'copyscene_challenge_active');
      move(room, mapId);
    },

    callModifySetting(role, change: { nonFriend?: unknown }) {
      match(role).setting.nonFriend = change.nonFriend === 1 ? 1 : 0;
      return match(role).setting;
    },
  },
} satisfies ServerModule<'MatchRecruit'>;
