import { levelOf } from '#assets/res/config/balance/expected';
import { waveAt } from '#assets/res/config/balance/goldbeasts';
import type { GoldBossPlace } from '#net/link/protocol';
import { isHeard, Repeat } from '#server/base/answers';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { demand, demandOpen, price } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { Tries } from '#server/base/tries';
import { isToday } from '#server/battles/formations';
import { Person } from '#server/cast/person';
import type { ServerModule } from '#server/modules/module';
import { strength } from '#server/player/strength';
import { playerFields, ranked, type Standing } from '#server/rankings/standings';

/** Row of `systemopen`. */
const GATE = 180003;
/** The shortest time for a wave, in seconds: it needs that long to arrive. */
const FASTEST = 3;
/** The first three stand on the screen. */
const PODIUM = 3;
const MARGIN = 1.3;

const beast = new Progress(
  () => ({
    ...{ times: 0, buyTimes: 0, dailyLog: 0, maxLog: 0 },
    /** Yesterday's unused tries: a battle may last until after midnight. */
    late: 0,
    /** The seconds of the best battle ever. */
    bestSeconds: 0,
    /** The best since the ranking was paid last, and the seconds of that battle. */
    ...{ wave: 0, seconds: 0 },
  }),
  (role) => role.push('GoldBoss', 'onUpdateGoldBoss', told(role)),
);

const tries = new Tries(beast, {
  used: 'times',
  bought: 'buyTimes',
  free: () => setting('gold_challenge_free_time'),
  limit: () => setting('gold_challenge_buy_time'),
  price: () => [setting('gold_challenge_buy_item'), setting('gold_challenge_buy_num')],
});

/** The people of the servers come as far as players of their level. */
function bestOf(role: Role): { wave: number; seconds: number } {
  if (!(role instanceof Person)) return beast.of(role);
  return { wave: waveAt(role.record.level), seconds: 90 + ((37 * role.number) % 80) };
}

const ranking = {
  name: '吞金兽',
  /** Of two equal waves the one that was reached sooner ranks higher. */
  value(role: Role) {
    const { wave, seconds } = bestOf(role);
    return wave && wave + 1 - Math.min(seconds, 9999) / 10_000;
  },
  rewards: () => rows('goldbossrankreward'),
};

function placeOf({ role, rank }: Standing): GoldBossPlace {
  const { wave: maxLog, seconds } = bestOf(role);
  return { ...playerFields(role), rank, maxLog, seconds };
}

function told(role: Role) {
  const { times, buyTimes, dailyLog, maxLog } = beast.of(role);
  const { first } = ranked(role, ranking, placeOf, PODIUM);
  return { times, buyTimes, dailyLog, maxLog, rankList: Object.fromEntries(first.map((one) => [one.rank, one])) };
}

/** The highest wave that a client may claim: the best players get a fifth further than others of their strength. */
function mostFor(role: Role): number {
  const level = Math.max(role.record.level, levelOf(strength(role).power));
  return Math.ceil(MARGIN * waveAt(level)) + 3;
}

/** What a battle or a sweep pays: as much as the best one ever. */
function spoils(role: Role) {
  const row = rows('goldboss').find(({ id }) => id === beast.of(role).maxLog);
  return { dropData: row ? role.give(price(row, 'rewardItem#', 'num#')) : [] };
}

/** Notes the result of a battle or a sweep, if it is the best of the day. */
function count(role: Role, reached: number, seconds: number): void {
  const { dailyLog, wave } = beast.of(role);
  if (reached > dailyLog) beast.change(role, { dailyLog: reached });
  if (reached > wave) beast.change(role, { wave: reached, seconds });
}

/** The last result of each role. */
const results = new WeakMap<Role, { wave: number; seconds: number }>();

/** Whether the client sends a result again because the answer was lost. Another fight may have the same result. */
function isKnown(role: Role, wave: number, seconds: number): boolean {
  const last = results.get(role);
  results.set(role, { wave, seconds });
  return last?.wave === wave && last.seconds === seconds && !isHeard(role, 'GoldBoss', 'onChallenge');
}

export default {
  load: { onSetGoldBoss: told },

  newDay(role) {
    beast.change(role, { dailyLog: 0, late: tries.left(role) });
    tries.renew(role);
  },

  outfit(role) {
    const wave = Math.round(0.9 * waveAt(role.record.level));
    beast.change(role, { maxLog: wave, bestSeconds: 120, dailyLog: 0, wave: 0 });
  },

  settles: [{ ...ranking, restart: (role) => beast.change(role, { wave: 0, seconds: 0 }) }],

  requests: {
    challenge(role, wave: number, seconds: number) {
      demandOpen(role, GATE);
      const { late } = beast.of(role);
      // The battle may have begun earlier than its seconds say: choosing skills takes time, too.
      const isLate = late > 0 && !isToday(role, role.world.now() - 2 * seconds);
      if (isKnown(role, wave, seconds)) throw new Repeat('copyscene_challenge_sign');
      demand(isLate || tries.left(role) > 0, 'copyscene_challenge_sign');
      const { maxLog } = beast.of(role);
      const from = maxLog && rows('goldboss')[maxLog - 1].startWave;
      const waves = wave - from;
      const isSo = wave >= 0 && waves <= setting('gold_maxWaves') && seconds >= FASTEST * (waves - 1);
      demand(isSo, 'common_game_praram');
      if (isLate) beast.change(role, { late: late - 1 });
      else tries.take(role);
      const reached = Math.min(wave, mostFor(role), rows('goldboss').length);
      if (reached > maxLog) beast.change(role, { maxLog: reached, bestSeconds: seconds });
      count(role, reached, seconds);
      return spoils(role);
    },

    buyChallengeNum(role) {
      tries.buy(role);
      return {};
    },

    sweeps(role) {
      const { maxLog, bestSeconds } = beast.of(role);
      demand(maxLog > 0, 'insufficient_conditions');
      tries.take(role);
      count(role, maxLog, bestSeconds);
      return spoils(role);
    },

    getRank(role) {
      const { own, first } = ranked(role, ranking, placeOf);
      return { rankList: first, myRank: own };
    },
  },
} satisfies ServerModule<'GoldBoss'>;
