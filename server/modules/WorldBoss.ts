import { dayOf } from '#data/tools/calendar';
import type { WorldBossRecord, WorldBossRole } from '#net/link/protocol';
import { isHeard, Repeat } from '#server/base/answers';
import { type Goods, perRole, type Role } from '#server/base/role';
import { demandOpen, isOpen, price } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { Tries } from '#server/base/tries';
import { revive } from '#server/battles/battles';
import {
  bossFor,
  damageOf,
  forget,
  guildDamage,
  guildNameOf,
  OPEN,
  soundDamage,
  statusFor,
  strike,
} from '#server/battles/worldboss';
import type { ServerModule } from '#server/modules/module';
import { playerFields, type Ranking, ranked, type Standing } from '#server/rankings/standings';

/** Row of `systemopen`. */
const GATE = 180001;
/** Rankings, and rows of their rewards. */
const [PLAYERS, GUILDS] = [1, 2];

/** Fights of the day, and the day on which the player went to the boss; before that no result is accepted. */
const fights = perRole(() => ({ times: 0, buyTimes: 0, goneOn: 0 }));

const tries = new Tries(
  { of: fights, change: (role, changes) => Object.assign(fights(role), changes) },
  {
    used: 'times',
    bought: 'buyTimes',
    free: () => setting('worldBoss_time1'),
    limit: () => setting('worldBoss_time2'),
    price: () => [setting('worldBoss_item'), setting('worldBoss_item_num')],
  },
);

/** Notes that the role goes to the boss, if it can. */
function open(role: Role): void {
  if (statusFor(role) === OPEN && tries.left(role) > 0) fights(role).goneOn = dayOf(role.world.now());
}

const ownFights = (role: Role): WorldBossRole => {
  const { times, buyTimes } = fights(role);
  return { times, buyTimes, totalDamage: damageOf(role) };
};

function recordFor(role: Role): WorldBossRecord {
  const { level, hp, curHp, log } = bossFor(role);
  return {
    status: statusFor(role),
    bossInfo: { bossID: 1, level, hp, curHp },
    bossRoleInfo: ownFights(role),
    challengeLog: log,
  };
}

/** Empty for beginners: the first role that asks for the boss decides his level, for all. */
const told = (role: Role): Partial<WorldBossRecord> => (isOpen(role, GATE) ? recordFor(role) : {});

// --- rankings

const players: Ranking = { value: damageOf };
const guilds: Ranking = { value: (role) => guildDamage(role.world).get(guildNameOf(role)) ?? 0, isShared: true };

const rewards = (type: number) => () => rows('worldbossrankreward').filter((row) => row.type === type);

function place({ role, rank, value: totalDamage }: Standing) {
  const { alliance_name, ...fields } = playerFields(role);
  return { ...fields, rank, totalDamage, symbol: Number(!!alliance_name), allianceName: alliance_name, alliance_name };
}

/** All guilds whose members have struck the boss, and the role's own. */
function guildPlaces(role: Role) {
  const sorted = [...guildDamage(role.world)].sort((a, b) => b[1] - a[1]);
  const rank = sorted.map(([allianceName, damage], i) => ({ allianceName, rank: i + 1, damage, totalDamage: damage }));
  const allianceName = guildNameOf(role);
  const own = rank.find((one) => one.allianceName === allianceName);
  return { rank, myAlliance: own ?? { allianceName, rank: 0, damage: 0, totalDamage: 0 } };
}

/** The reward of a fight at the role's level. */
function pay({ record: { level } }: Role): Goods[] {
  const row = rows('worldbosslvreward').find(({ lvMin, lvMax }) => lvMin <= level && level <= lvMax)!;
  return price(row, 'reward#', 'num#');
}

export default {
  load: { onQuery: told },

  /** All screens show whether the player has fights left. */
  newDay(role) {
    tries.renew(role);
    if (role.inGame) role.push('WorldBoss', 'onQuery', told(role));
  },

  waits: (role) => ({ worldBossStatus: statusFor(role) }),

  settles: [
    { ...guilds, name: '世界BOSS仙盟', rewards: rewards(GUILDS) },
    { ...players, name: '世界BOSS', rewards: rewards(PLAYERS), restart: ({ world }) => forget(world) },
  ],

  requests: {
    query(role) {
      demandOpen(role, GATE);
      open(role);
      return recordFor(role);
    },

    challenge(role, _level: number, atkValue: number) {
      // If his link was down when he went to the boss, the servers don't know of it.
      if (!fights(role).goneOn && isHeard(role, 'WorldBoss', 'onChallenge')) open(role);
      const { goneOn } = fights(role);
      if (!goneOn) throw new Repeat('copyscene_challenge_sign');
      fights(role).goneOn = 0;
      const boss = bossFor(role);
      const damage = soundDamage(role, atkValue);
      // A result that comes when the next boss has already appeared is still paid.
      if (goneOn === dayOf(role.world.now())) tries.take(role);
      if (goneOn === boss.day) strike(boss, role, damage);
      const { level, curHp, log } = boss;
      const dropData = role.give(pay(role));
      return { bossInfo: { level, curHp }, bossRoleInfo: ownFights(role), dropData, challengeLog: log, damage };
    },

    getRank(role, type: number) {
      if (type === GUILDS) return guildPlaces(role);
      const { own, first } = ranked(role, players, place);
      return { rank: first, myInfo: own };
    },

    buyChallengeNum(role) {
      tries.buy(role);
      open(role);
      return { bossRoleInfo: ownFights(role) };
    },

    randSkill(role) {
      role.pay([[setting('worldBoss_skill_item'), setting('worldBoss_skill_item_num')]]);
      return {};
    },

    callRevive: revive,
  },
} satisfies ServerModule<'WorldBoss'>;
