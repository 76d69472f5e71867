import { weekdayOf } from '#data/tools/calendar';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { placed, stationsOf } from '#modes/formation/fight/teams';
import type { Formation } from '#net/link/protocol';
import { perRole, type Role } from '#server/base/role';
import { demand, demandOpen, price, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { dearer, Tries } from '#server/base/tries';
import { foes, fought, isToday } from '#server/battles/formations';
import { asFormation, newTeam, readTeam } from '#server/battles/teams';
import { floorAt, freshTower, heightOf, SWEEPS, TRIALS, towers } from '#server/battles/tower';
import type { ServerModule } from '#server/modules/module';
import { roleDetail } from '#server/player/roledetail';
import { vipRights } from '#server/player/vip';
import { playerFields, ranked, standings } from '#server/rankings/standings';

/** Where the hero stands until his player moves him. */
const HERO = 2;
/** Places of a ranking. */
const LISTED = 20;
/** How many winners of a floor are shown there. */
const WITNESSES = 3;

const floorsToday = (type: number) =>
  new Tries(towers.at(type), {
    used: 'challenges',
    free: () => rowOf('towertype', { ID: type }, 'common_game_praram').towerChallengeTimes,
  });

const sweeps = new Tries(towers.at(TRIALS), {
  ...{ left: 'sweeps', bought: 'buySweeps' },
  free: () => SWEEPS,
  limit: (role) => vipRights(role).towerBuyTimes,
  price: dearer(1001),
});

const floorRow = (towerType: number, floor: number) =>
  rowOf('towerchallenge', { towerType, floor }, 'common_game_praram');

const GATE = 'open_lv_tower';

const ranking = (type: number) => {
  rowOf('towertype', { ID: type }, 'common_game_praram');
  return { value: (role: Role) => heightOf(role, type) };
};

/** Teams for the towers of the three realms: the hero is in each. */
const formations = perRole((role): Record<number, Formation> => {
  const types = rows('towertype').filter(({ ID }) => ID !== TRIALS);
  return Object.fromEntries(types.map(({ ID }) => [ID, asFormation([newTeam(role, HERO)])]));
});

export default {
  load: { onSetTowerDB: towers.of },

  newDay(role) {
    for (const { ID } of rows('towertype')) floorsToday(ID).renew(role);
    sweeps.renew(role);
  },

  /** A little below where it could stand, the last prizes still to be taken. */
  outfit(role) {
    for (const { ID } of rows('towertype')) {
      const floor = Math.max(0, floorAt(ID, role.record.level - 4));
      const prizes = rows('towerchallenge').filter((row) => row.towerType === ID && row.specialReward1);
      const reward = prizes.filter((row) => row.floor <= floor).map((row) => row.floor);
      towers.change(role, ID, { ...freshTower(ID), floor, reward: reward.slice(0, -1) });
    }
  },

  requests: {
    challenge(role, floor: number, type: number) {
      const row = floorRow(type, floor);
      const team = foes(stationsOf(row, 'monster#'));
      const { won, since } = fought(role, G_BATTLE_TYPE_TAB.BattleTower, [team], floor, (hero) => [
        [placed(hero, formations(role)[type])],
      ]);
      const { openTime } = rowOf('towertype', { ID: type }, 'common_game_praram');
      demandOpen(role, GATE);
      demand(openTime.includes(weekdayOf(since)), 'copyscene_challenge_active');
      demand(floor === towers.get(role, type).floor + 1, 'insufficient_conditions');
      if (!won) return { battleResult: 0, dropData: [] };
      if (isToday(role, since)) floorsToday(type).take(role);
      towers.change(role, type, { floor });
      return { battleResult: 1, dropData: role.give(price(row, 'reward#', 'num#')) };
    },

    /** The special reward of a floor, which is given once. */
    reward(role, type: number, floor: number) {
      const row = floorRow(type, floor);
      const { floor: highest, reward } = towers.get(role, type);
      demand(row.specialReward1 && floor <= highest, 'insufficient_conditions');
      demand(!reward.includes(floor), 'activity_login_gift_dup');
      towers.change(role, type, { reward: [...reward, floor] });
      return { dropData: role.give(price(row, 'specialReward#', 'specialNum#')) };
    },

    sweeps(role, type: number, floor: number) {
      const row = floorRow(type, floor);
      demand(type === TRIALS && floor === towers.get(role, type).floor, 'insufficient_conditions');
      sweeps.take(role);
      return { dropData: role.give(price(row, 'cleanReward#', 'cleanNum#')) };
    },

    buySweepsCount(role) {
      demandOpen(role, GATE);
      sweeps.buy(role);
      return {};
    },

    getRank(role, type: number) {
      const { own, first } = ranked(
        role,
        ranking(type),
        ({ role: one, rank, value: floor }) => {
          const { roleID, level: lvl, ...looks } = playerFields(one);
          return { roleID, rank, climber: { ...looks, lvl, floor } };
        },
        LISTED,
      );
      return {
        rank: first.map(({ roleID }) => roleID),
        hots: Object.fromEntries(first.map(({ roleID, climber }) => [roleID, climber])),
        myRank: own.rank,
      };
    },

    query: formations,

    justFormation(role, type: number, formation: Formation) {
      const known = formations(role);
      demand(known[type], 'common_game_praram');
      known[type] = asFormation([readTeam(role, formation)]);
      return {};
    },

    /** Who won a floor, the weakest first: they show that it can be done. */
    lastFormationList(role, type: number, floor: number) {
      const climbers = standings(role.world, ranking(type)).filter((one) => one.value >= floor && one.role !== role);
      return climbers
        .slice(-WITNESSES)
        .reverse()
        .map((one) => roleDetail(one.role));
    },
  },
} satisfies ServerModule<'Tower'>;
