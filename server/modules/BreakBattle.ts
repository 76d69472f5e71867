import { DIAMOND, HONOUR } from '#data/goods';
import { dayOf } from '#data/tools/calendar';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { evenTimes } from '#modes/formation/fight/odds';
import type { BreakRival } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import { type Goods, perRole, type Role } from '#server/base/role';
import { demand, demandOpen, price } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { Tries } from '#server/base/tries';
import { foughtRival, offerRivals, rivalFields, support } from '#server/battles/formations';
import { peersOf, roleOf } from '#server/cast/cast';
import { Wanderer } from '#server/cast/wanderer';
import type { ServerModule } from '#server/modules/module';
import { sendLetter } from '#server/player/letters';
import { strength } from '#server/player/strength';
import { vipRights } from '#server/player/vip';
import { seasonAt, seasonFights } from '#server/rankings/season';
import type { Settlement } from '#server/rankings/settlements';
import { placeIn, standings } from '#server/rankings/standings';

const { BattleBreak } = G_BATTLE_TYPE_TAB;
const GATE = 'breakpvp_open_lv';
const NAME = '破阵争锋';
const FREE = 3;
const PRIZE: Goods[] = [[HONOUR, 20]];
/** Opponents at a time, and the nearest in strength among whom they are chosen. */
const OFFERED = 5;
const NEAR = 15;
/** Their strength; 1 would be an even fight. Companions help only the challenger, so that this suits equals, too. */
const [WEAKEST, STRONGEST] = [0.78, 1.15];

const record = new Progress(
  () => ({ number: FREE, buyNum: 0, refreshNum: 0, score: 0, box: 0 }),
  (role) => role.push('BreakBattle', 'onUpdateBreakBattleDB', told(role)),
);
const tries = new Tries(record, {
  left: 'number',
  bought: 'buyNum',
  free: () => FREE,
  limit: (role) => vipRights(role).breakpvpTimes,
  price: () => [DIAMOND, setting('breakpvp_buy_cost')],
});
const refreshes = new Tries(record, {
  used: 'refreshNum',
  free: (role) => 1 + vipRights(role).breakpvpRefreshTimes,
  code: 'break_refresh_not',
});

const pointsOf = (won: number, lost: number) => 5 * won + lost;

/** The opponents offered last, and on which day; whom of them the role has beaten; all seen since the day before. */
const offers = perRole(() => ({
  day: 0,
  ids: [] as readonly number[],
  beaten: new Set<number>(),
  seen: new Set<number>(),
}));

function scoreOf(role: Role, now = role.world.now()): number {
  if (!(role instanceof Wanderer)) return record.of(role).score;
  const { won, lost } = seasonFights(role, FREE, now);
  return pointsOf(won, lost);
}

const boxes = () => rows('breakpvp').filter(({ type }) => type === 1);

/** Opens the boxes that the role has reached and not taken yet. */
function takeBoxes(role: Role): Goods[] {
  const { score, box } = record.of(role);
  const ready = boxes().filter(({ id, prama1 }) => id > box && prama1 <= score);
  if (ready.length) record.change(role, { box: ready.at(-1)!.id });
  return ready.flatMap((row) => price(row, 'reward#', 'num#'));
}

const ranking = {
  name: NAME,
  seasonal: true,
  value: scoreOf,
  rewards: () =>
    rows('breakpvp')
      .filter(({ type }) => type === 2)
      .map((row) => ({ ...row, rankMin: row.prama1, rankMax: row.prama2 })),
  /** Boxes that weren't taken are sent by letter. */
  restart(role) {
    const gifts = takeBoxes(role);
    if (gifts.length) sendLetter(role, `${NAME}积分奖励`, '赛季已经结束，道友尚未领取的积分奖励一并奉上。', gifts);
    record.change(role, { score: 0, box: 0 });
  },
} satisfies Settlement;

const told = (role: Role) => ({
  ...record.of(role),
  myRank: placeIn(role, ranking),
});

/** Opponents whom the role beats about every other time, the most even first. Players come before people and robots. */
function near(role: Role, count: number): Role[] {
  const times = evenTimes(support(role));
  const power = times * strength(role).power;
  const share = (one: Role) => strength(one).power / power;
  const isNear = (one: Role) => share(one) >= WEAKEST && share(one) <= STRONGEST;
  const distance = (one: Role) => Math.abs(share(one) - 1);
  const players = [...role.world.roles.values()].filter(
    (one) => one !== role && !(one instanceof Wanderer) && scoreOf(one) > 0 && isNear(one),
  );
  const peers = peersOf(role, count, times).filter((one, i) => i < OFFERED || isNear(one));
  return [...players.sort((a, b) => distance(a) - distance(b)), ...peers];
}

/** Chooses other opponents, as far as possible none whom the role has seen today. */
function choose(role: Role): void {
  const offer = offers(role);
  const today = dayOf(role.world.now());
  if (offer.day < today) offer.seen = new Set(offer.ids);
  const all = near(role, NEAR + offer.seen.size);
  const isNew = ({ record }: Role) => !offer.seen.has(record.roleID);
  const next = [...all.filter(isNew), ...all.filter((one) => !isNew(one))].slice(0, OFFERED);
  offer.ids = offerRivals(role, BattleBreak, next).map(({ record }) => record.roleID);
  for (const id of offer.ids) offer.seen.add(id);
  offer.beaten.clear();
  offer.day = today;
}

/** All opponents are beaten, and the role can't ask for others. It gets new ones, or bought tries would be lost. */
function isStuck(role: Role): boolean {
  const { ids, beaten } = offers(role);
  return refreshes.left(role) <= 0 && ids.every((id) => beaten.has(id));
}

function rivals(role: Role): BreakRival[] {
  const { ids, beaten } = offers(role);
  const places = new Map(standings(role.world, ranking).map((one) => [one.role, one.rank]));
  return ids.map((id) => {
    const rival = roleOf(role.world, id)!;
    const score = beaten.has(id) ? 0 : scoreOf(rival);
    return { ...rivalFields(role, BattleBreak, rival), rank: places.get(rival) ?? 0, score };
  });
}

export default {
  load: { onSetBreakBattleDB: told },

  newDay(role) {
    tries.renew(role);
    refreshes.renew(role);
  },

  /** With the score of somebody who has fought every day. */
  outfit(role) {
    const { won, lost } = seasonFights(role, FREE);
    record.change(role, { score: pointsOf(won, lost) });
  },

  duels: (role) => ({ breakData: { myRank: placeIn(role, ranking), ...seasonAt(role.world.now()) } }),

  settles: [ranking],

  fights: {
    [BattleBreak]: {
      duel: {
        tries,
        check(role, rival) {
          const { ids, beaten } = offers(role);
          const id = rival?.baseInfo.roleID ?? 0;
          demand(ids.includes(id) && !beaten.has(id), 'break_target_not');
        },
      },
    },
  },

  requests: {
    query(role) {
      demandOpen(role, GATE);
      if (offers(role).day < dayOf(role.world.now()) || isStuck(role)) choose(role);
      return rivals(role);
    },

    refresh(role) {
      demandOpen(role, GATE);
      const isFree = !record.of(role).refreshNum;
      demand(refreshes.left(role) > 0, 'break_refresh_not');
      if (!isFree) role.pay([[DIAMOND, setting('breakpvp_refresh_cost')]]);
      refreshes.take(role);
      choose(role);
      return rivals(role);
    },

    buyNumber(role) {
      tries.buy(role);
      return {};
    },

    rewardBox(role) {
      const gifts = takeBoxes(role);
      demand(gifts.length, 'break_score_number_not');
      return { dropData: role.give(gifts) };
    },

    /** The servers calculate the fight again, and only their result counts. */
    challenge(role, id: number) {
      const { won } = foughtRival(role, BattleBreak, id);
      record.change(role, { score: record.of(role).score + (won ? pointsOf(1, 0) : pointsOf(0, 1)) });
      if (won) offers(role).beaten.add(id);
      return { battleResult: won ? 1 : 0, dropData: won ? role.give(PRIZE) : [] };
    },
  },
} satisfies ServerModule<'BreakBattle'>;
