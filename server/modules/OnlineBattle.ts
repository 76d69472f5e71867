import { HONOUR } from '#data/goods';
import type { Setting } from '#data/tables/rows';
import { dayOf } from '#data/tools/calendar';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { evenTimes } from '#modes/formation/fight/odds';
import { gearOf, threeTeams } from '#modes/formation/fight/teams';
import type { Formation, OnlineFight, OnlineRecord, OnlineRivals } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import { perRole, type Role } from '#server/base/role';
import { demand, demandOpen, price } from '#server/base/rules';
import { rows, setting, settings } from '#server/base/tables';
import { Tries } from '#server/base/tries';
import { perWorld } from '#server/base/world';
import { demandOffered, foughtRival, introduce, offerRivals, rivalFields, support } from '#server/battles/formations';
import { asFormation, newTeam, readTeam } from '#server/battles/teams';
import { peersOf, roleOf } from '#server/cast/cast';
import { Wanderer } from '#server/cast/wanderer';
import type { ServerModule } from '#server/modules/module';
import { sendLetter } from '#server/player/letters';
import { roleDetail } from '#server/player/roledetail';
import { strength } from '#server/player/strength';
import { vipRights } from '#server/player/vip';
import { seasonAt, seasonFights } from '#server/rankings/season';
import { placeIn, playerFields, ranked, standings } from '#server/rankings/standings';

const { BattleOnline } = G_BATTLE_TYPE_TAB;
const GATE = 'serverpvp_open_lv';

/** Everybody's points at the start of a season. */
const START = 1000;
const [WIN, DEFEAT] = [20, -15];
/** For the servers' own people, who lose half of their fights. Players lose fewer: they choose weaker opponents. */
const THEIR_DEFEAT = -5;
/** Points that bring one honour a day. */
const PER_HONOUR = 10;
/** Types in `serverpvp`. */
const [DAILY, SEASON] = [1, 2];
/** Where the hero stands in each team until his player moves him. */
const HERO = [2, 2, 1];
/** Opponents at a time, and the nearest among whom they are chosen. */
const [OFFERED, NEAR] = [5, 16];
/**
 * How much stronger than an even opponent they are, and the range around it. They may be stronger, because the player
 * can put his instruments in order against theirs.
 */
const [HARDER, RANGE] = [0.02, 0.08];
/** Challenges that are remembered. */
const KEPT = 20;

const season = new Progress(
  () => ({ score: START, number: 0, currency: 0 }),
  (role) => role.push('OnlineBattle', 'onUpdateOnlineBattleDB', recordOf(role)),
);
const tries = new Tries(season, { used: 'number', free: (role) => vipRights(role).serverpvpTimes });
const fights = perRole((): OnlineFight[] => []);
/** Whether he has fought in this season, and the last day that was paid. */
const course = perRole(({ world }) => ({ hasFought: false, paid: dayOf(world.now()) }));
/** Points that the servers' own people have won and lost against players in this season. */
const moved = perWorld(() => new Map<Role, number>());

const formations = perRole((role) => ({ teams: HERO.map((place) => newTeam(role, place)) }));
const formationOf = (role: Role) => asFormation(formations(role).teams);

// --- points and places

function scoreOf(role: Role, now?: number): number {
  if (!(role instanceof Wanderer)) return season.of(role).score;
  const { won, lost } = seasonFights(role, rows('vip')[0].serverpvpTimes, now);
  return START + WIN * won + THEIR_DEFEAT * lost + (moved(role.world).get(role) ?? 0);
}

/** Who hasn't fought yet has no place. */
const ranking = {
  value: (role: Role, now: number) => (role instanceof Wanderer || course(role).hasFought ? scoreOf(role, now) : 0),
};

const recordOf = (role: Role): OnlineRecord => ({ ...season.of(role), rank: placeIn(role, ranking) });

/** The servers' own people win and lose points against players, too. */
function move(rival: Role, by: number): number {
  const points = moved(rival.world);
  if (rival instanceof Wanderer) points.set(rival, (points.get(rival) ?? 0) + by);
  return scoreOf(rival);
}

// --- what points bring

function pay(role: Role, type: number, title: string): void {
  const { score } = season.of(role);
  const row = rows('serverpvp').find((one) => one.type === type && one.score_min <= score && score <= one.score_max);
  const words = `道友在冠军月赛中积分${score}，特奉上此礼。`;
  if (row) sendLetter(role, `冠军月赛${title}`, words, price(row, 'reward#', 'num#'));
}

/** Pays for each day until then, also for those on which the player was offline. */
function payDays(role: Role, until: number): void {
  const known = course(role);
  const days = dayOf(until) - known.paid;
  if (days <= 0) return;
  known.paid = dayOf(until);
  if (!known.hasFought) return;
  for (let day = 0; day < days; day++) pay(role, DAILY, '每日奖励');
  const { score, currency } = season.of(role);
  const most = setting('serverpvp_reward_num_origin_max');
  season.change(role, { currency: Math.min(most, currency + days * Math.floor(score / PER_HONOUR)) });
}

// --- opponents

/** Some of the people and robots who are nearest in strength; each time others. */
function rivalsOf(role: Role): Role[] {
  const times = evenTimes(support(role)) + HARDER;
  const power = times * strength(role).power;
  const near = peersOf(role, NEAR, times).filter(
    (one, i) => i < OFFERED || Math.abs(strength(one).power / power - 1) <= RANGE,
  );
  const lots = new Map(near.map((one) => [one, Math.random()]));
  return offerRivals(role, BattleOnline, near.sort((a, b) => lots.get(a)! - lots.get(b)!).slice(0, OFFERED));
}

function offer(role: Role): OnlineRivals {
  const scores = standings(role.world, ranking).map(({ value }) => value);
  const told: OnlineRivals = { frontN: {}, backN: {}, hots: {} };
  for (const rival of rivalsOf(role)) {
    const { roleID, ...fields } = rivalFields(role, BattleOnline, rival);
    const score = scoreOf(rival);
    const instruments = [...gearOf(roleDetail(rival)).instruments];
    told.hots[roleID] = { ...fields, score, instruments };
    const side = score > scoreOf(role) ? told.frontN : told.backN;
    side[roleID] = { rank: 1 + scores.filter((one) => one > score).length };
  }
  return told;
}

export default {
  load: { onSetOnlineBattleDB: recordOf, onQueryFormation: formationOf },

  newDay(role) {
    payDays(role, role.world.now());
    tries.renew(role);
  },

  settles: [
    {
      ...ranking,
      seasonal: true,
      pay(role, hour) {
        payDays(role, hour);
        pay(role, SEASON, '赛季奖励');
      },
      restart(role) {
        moved(role.world).clear();
        course(role).hasFought = false;
        season.change(role, { score: START });
      },
    },
  ],

  shows: (role) => ({ onlineBattleFormationDB: formationOf(role) }),

  duels(role) {
    const { startTime, endTime } = seasonAt(role.world.now());
    return { onlineData: { onlineRank: placeIn(role, ranking), onlineStartTime: startTime, onlineEndTime: endTime } };
  },

  fights: {
    [BattleOnline]: {
      duel: {
        tries,
        check(role, rival) {
          demandOpen(role, GATE);
          demandOffered(role, BattleOnline, rival);
        },
      },
    },
  },

  requests: {
    query(role) {
      demandOpen(role, GATE);
      // Others have fought meanwhile: the player's place may be another one.
      season.change(role, {});
      const { first } = ranked(role, ranking, ({ role: one, rank, value: score }) => ({
        ...playerFields(one),
        ...{ rank, score },
      }));
      return { rankList: first };
    },

    challengeList(role) {
      demandOpen(role, GATE);
      return offer(role);
    },

    queryRoleInfo(role, id: number) {
      const other = roleOf(role.world, id);
      demand(other, 'common_game_praram');
      return introduce(role, other);
    },

    /** Saves all three teams. A place that isn't open yet takes no new hero, but keeps the one who is there. */
    justFormation(role, formation: Formation) {
      const known = formations(role);
      const { score } = season.of(role);
      const teams = known.teams.map((team, i) => {
        const open = settings(`serverpvp_team${i + 1}_open_score` as Setting);
        const sent = readTeam(role, formation, i);
        const isClosed = sent.some(({ petID }, at) => petID && open[at] > score && petID !== team[at].petID);
        demand(!isClosed, 'insufficient_conditions');
        return sent;
      });
      known.teams = teams;
      role.push('OnlineBattle', 'onSetFormation', asFormation(teams));
      return {};
    },

    record: (role) => ({ onlineBattleRecordDB: fights(role) }),

    reward(role) {
      const { currency } = season.of(role);
      demand(currency > 0, 'insufficient_conditions');
      season.change(role, { currency: 0 });
      return { dropData: role.give([[HONOUR, currency]]) };
    },

    enterChallenge: () => ({}),

    /** The servers calculate the fight again, and only their result counts. */
    challenge(role, id: number) {
      const { won, rival, bouts } = foughtRival(role, BattleOnline, id, threeTeams);
      const change = won ? WIN : DEFEAT;
      course(role).hasFought = true;
      season.change(role, { score: Math.max(0, season.of(role).score + change) });
      const { name, face, frame, level } = playerFields(rival);
      const roundResult = bouts.map((bout) => Number(bout.won));
      fights(role).unshift({ opponentID: id, name, face, frame, level, roundResult, score: change });
      fights(role).splice(KEPT);
      return { battleResult: won ? 1 : 0, dropData: [], onlineBattleOppDB: { score: move(rival, won ? DEFEAT : WIN) } };
    },
  },
} satisfies ServerModule<'OnlineBattle'>;
