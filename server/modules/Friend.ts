import { beginOf, dayOf, HOUR } from '#data/tools/calendar';
import type { FriendRecord } from '#net/link/protocol';
import { later } from '#server/base/agenda';
import { type Goods, perRole, type Role } from '#server/base/role';
import { demand, idsIn } from '#server/base/rules';
import { setting } from '#server/base/tables';
import { cast, online, roleOf } from '#server/cast/cast';
import { Person } from '#server/cast/person';
import { Wanderer } from '#server/cast/wanderer';
import type { ServerModule } from '#server/modules/module';
import { tellWaiting } from '#server/player/waiting';
import { acted, add, befriend, entriesOf, has, idsOf, part, remove, rolesOf } from '#server/social/friends';

/** The most friends that a player can have among the servers' own people. */
const MOST_PEOPLE = 15;
/** On a player's first days some people ask to be friends, this many seconds after the day has begun for him. */
const WELCOME = { days: 3, after: [600, 1200] };
/** The people send their stamina at this time, so that one press collects all of it and sends some back. */
const EVENING = 18 * HOUR;
/** How many are recommended at once. */
const RECOMMENDED = 10;

// --- stamina

const days = perRole(() => ({ day: 0, sent: [] as number[], collected: 0 }));

/** Whom the role has sent stamina today, and how often it has collected some. */
function today(role: Role) {
  const day = dayOf(role.world.now());
  if (day > days(role).day) Object.assign(days(role), { day, sent: [], collected: 0 });
  return days(role);
}

const hasSent = (role: Role, friend: Role) => today(role).sent.includes(friend.record.roleID);
const sendsLeft = (role: Role) => setting('friend_send_reward_max') - today(role).sent.length;
const collectsLeft = (role: Role) => setting('friend_receive_reward_max') - today(role).collected;
const mayHold = (role: Role) => role.record.hp < setting('role_hp_max_limit');

function send(role: Role, friend: Role): void {
  today(role).sent.push(friend.record.roleID);
  // People take theirs at once, so that it doesn't wait for them.
  if (friend instanceof Person) return;
  add('gifts', friend, role);
  tell(friend);
}

/** One of the people sends stamina in the evening, if he hasn't yet today. */
function expectGift(role: Role, person: Person): void {
  const now = role.world.now();
  const evening = Math.max(0, beginOf(dayOf(now)) + EVENING - now);
  later(role.world, evening + 60 + 1200 * Math.random(), () => {
    if (has('friends', person, role) && !hasSent(person, role)) send(person, role);
  });
}

function collect(role: Role, friends: readonly Role[]) {
  for (const friend of friends) remove('gifts', role, friend);
  today(role).collected += friends.length;
  const gifts: Goods[] = friends.map(() => [setting('friend_send_reward_id'), 1]);
  return role.give(gifts);
}

function mpDB(role: Role) {
  const { sent, collected } = today(role);
  return { mpSend: sent, mpRecv: [...idsOf('gifts', role)], mpNum: collected };
}

// --- what clients are told

const friendRecord = (role: Role): FriendRecord => ({
  listDB: [...idsOf('friends', role)],
  blacklistDB: [...idsOf('shutOut', role)],
  mpDB: mpDB(role),
  hots: entriesOf([...rolesOf('friends', role), ...rolesOf('shutOut', role)]),
});
const requestRecord = (role: Role) => ({
  askDB: [...idsOf('asking', role)],
  hots: entriesOf(rolesOf('asking', role)),
});

/** Sends a role its lists after somebody else has changed them. */
function tell(role: Role): void {
  if (!role.inGame) return;
  tellWaiting(role);
  role.push('Friend', 'onQueryFriend', friendRecord(role));
  role.push('Friend', 'onQueryAskDB', requestRecord(role));
}

// --- who becomes a friend

const isFull = (role: Role) => idsOf('friends', role).length >= setting('friend_list_max');
const isKnown = (role: Role, person: Role) => has('friends', person, role) || has('asking', person, role);

function ask(role: Role, asked: Role | undefined): object {
  const isRobot = asked instanceof Wanderer && !(asked instanceof Person);
  demand(asked && asked !== role && !isRobot && !asked.record.isNewPlayer, 'friend_ask_not_found');
  demand(!has('friends', role, asked), 'friend_agree_already');
  demand(!has('shutOut', role, asked), 'friend_is_in_my_blacklist');
  demand(!has('shutOut', asked, role), 'friend_is_in_blacklist');
  demand(!has('asking', asked, role), 'friend_ask_already');
  demand(!isFull(role), 'friend_ask_friend_max');
  const people = cast(role.world).filter((one) => isKnown(role, one));
  demand(!isFull(asked) && (people.length < MOST_PEOPLE || !(asked instanceof Person)), 'friend_agree_target_max');
  if (has('asking', role, asked)) {
    befriend(role, asked);
    tell(role);
  } else {
    add('asking', asked, role);
    if (asked instanceof Person) later(role.world, asked.answersIn('friend'), () => agree(asked, role));
  }
  tell(asked);
  return {};
}

/** The people accept all requests. */
function agree(person: Person, role: Role): void {
  if (!has('asking', person, role) || isFull(role)) return;
  befriend(person, role);
  tell(role);
}

/** One of the people asks to be friends, unless they are, one of them has asked, or the role has shut him out. */
export function approach(role: Role, person: Person): void {
  if (isKnown(role, person) || has('asking', role, person) || has('shutOut', role, person)) return;
  add('asking', role, person);
  tell(role);
}

/** On a player's first days, two people who are online ask to be friends. */
function welcome(role: Role): void {
  if (dayOf(role.world.now()) - dayOf(role.record.registerTime) >= WELCOME.days) return;
  for (const after of WELCOME.after) {
    later(role.world, after, () => {
      const strangers = online(role.world, 20).filter((one) => !isKnown(role, one) && !has('asking', role, one));
      const person = strangers[Math.floor(strangers.length * Math.random())];
      if (person) approach(role, person);
    });
  }
}

/** The role at the other end of a request. */
function other(role: Role, id: number, code: string): Role {
  const found = roleOf(role.world, id);
  demand(found && found !== role, code);
  return found;
}

export default {
  waits(role) {
    const unsent = rolesOf('friends', role).filter((friend) => !hasSent(role, friend));
    const hasGifts = idsOf('gifts', role).length > 0 && collectsLeft(role) > 0;
    return {
      friendIsHasAsk: idsOf('asking', role).length,
      friendIsHasAward: Number(hasGifts),
      friendSendCount: hasGifts ? Math.min(unsent.length, sendsLeft(role)) : 0,
    };
  },

  newDay(role) {
    for (const friend of rolesOf('friends', role)) if (friend instanceof Person) expectGift(role, friend);
    welcome(role);
  },

  /** Friends of every kind, and some who would like to be. */
  outfit(role) {
    const people = cast(role.world).filter((one) => !isKnown(role, one));
    const some = (from: number) => people.filter((_, i) => i % 6 === from);
    for (const friend of some(0)) befriend(role, friend);
    for (const friend of some(0).slice(0, 4)) add('gifts', role, friend);
    for (const person of some(1).slice(0, 3)) add('asking', role, person);
    add('shutOut', role, people[2]);
  },

  deedDone(role) {
    acted(role).at = role.world.now();
  },

  requests: {
    queryFriend: friendRecord,
    queryAskDB: requestRecord,

    askForFriend: (role, id: number) => ask(role, roleOf(role.world, id)),
    askForFriendEx(role, name: string) {
      cast(role.world);
      const named = [...role.world.roles.values()].find(({ record }) => record.roleName === name);
      return ask(role, named);
    },

    agreeAskFor(role, id: number) {
      const asking = other(role, id, 'friend_agree_not_found');
      demand(has('asking', role, asking), 'friend_agree_not_found');
      demand(!isFull(role), 'friend_agree_friend_max');
      demand(!isFull(asking), 'friend_agree_target_max');
      befriend(role, asking);
      tell(asking);
      tellWaiting(role);
      return { targetID: id };
    },

    refuseAskFor(role, id: number) {
      remove('asking', role, other(role, id, 'friend_agree_not_found'));
      tellWaiting(role);
      return id;
    },

    delFriend(role, id: number) {
      const friend = other(role, id, 'friend_add_not_found');
      part(role, friend);
      tell(friend);
      tellWaiting(role);
      return id;
    },

    addBlacklist(role, id: number) {
      const shutOut = other(role, id, 'friend_add_not_found');
      demand(idsOf('shutOut', role).length < setting('friend_list_max'), 'friend_blacklist_max');
      part(role, shutOut);
      add('shutOut', role, shutOut);
      for (const one of [shutOut, role]) tell(one);
      return id;
    },

    delBlacklist(role, id: number) {
      remove('shutOut', role, other(role, id, 'friend_add_not_found'));
      return id;
    },

    sendMP(role, id: number) {
      const friend = other(role, id, 'friend_givemp_friend');
      demand(has('friends', role, friend), 'friend_givemp_friend');
      demand(!hasSent(role, friend) && sendsLeft(role) > 0, 'friend_givemp_dup');
      send(role, friend);
      tellWaiting(role);
      return { mpDB: mpDB(role) };
    },

    recvMP(role, friends: readonly unknown[]) {
      const givers = idsIn(friends).map((id) => other(role, id, 'friend_add_not_found'));
      demand(
        givers.every((one) => has('gifts', role, one)),
        'common_game_praram',
      );
      demand(collectsLeft(role) >= givers.length, 'friend_recvmp_full');
      demand(mayHold(role), 'friend_mp_full');
      const dropData = collect(role, givers);
      tellWaiting(role);
      return { dropData, mpDB: mpDB(role) };
    },

    oneKeySendRecv(role) {
      const unsent = rolesOf('friends', role).filter((friend) => !hasSent(role, friend));
      const receivers = unsent.slice(0, sendsLeft(role));
      const givers = mayHold(role) ? rolesOf('gifts', role).slice(0, collectsLeft(role)) : [];
      demand(receivers.length + givers.length, 'friend_cannot_onekeysendrecv');
      for (const friend of receivers) send(role, friend);
      const dropData = collect(role, givers);
      tellWaiting(role);
      return { mpDB: mpDB(role), ...(dropData.length && { dropData }) };
    },

    recommend(role) {
      const players = role.world.online().filter((one) => one !== role && !one.record.isNewPlayer);
      const strangers = [...players, ...online(role.world, 30)].filter(
        (one) => !has('friends', role, one) && !has('shutOut', role, one) && !has('asking', one, role),
      );
      const members = strangers.sort(() => Math.random() - 0.5).slice(0, RECOMMENDED);
      return { members: members.map(({ record }) => record.roleID), hots: entriesOf(members) };
    },
  },
} satisfies ServerModule<'Friend'>;
