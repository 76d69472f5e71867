import { stageOf } from '#assets/res/config/balance/expected';
import { STAMINA } from '#data/goods';
import type { FirstClear, ThreesomeReward } from '#net/link/protocol';
import { did } from '#server/base/happenings';
import type { Goods, Role } from '#server/base/role';
import { demand, listed, price, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { perWorld, type World } from '#server/base/world';
import { keepSpoils, playedOf, settle, shareOf } from '#server/battles/battles';
import { beginTogether, earnChivalry, matesOf } from '#server/battles/sharedbattles';
import { isOpen, levelOf, levels, newestOf } from '#server/battles/threesome';
import { levelOn, serverDay } from '#server/cast/calendar';
import { cast } from '#server/cast/cast';
import { Person } from '#server/cast/person';
import { approach } from '#server/modules/Friend';
import type { ServerModule } from '#server/modules/module';
import { progress } from '#server/player/mainline';
import { roleDetail } from '#server/player/roledetail';
import { BATTLE_OF_THREE } from '#social/coop/battletype';

const [COLLECTIVE, INDIVIDUAL] = [1, 2];
/** The people clear each level this often a day. */
const [LEAST, MOST] = [10, 20];
/** How many are listed as the first winners of a level. */
const FIRST = 3;
const CHAPTER = 10;
/** The part of the people who want to be friends with a player after a victory together. */
const LIKING = 1 / 3;

// --- what all players together have done

interface Clears {
  /** By players. */
  count: number;
  first: Role[];
}
const worlds = perWorld(() => new Map<number, Clears>());

/** The clears of a level. People who have passed its chapter are among the first winners before new players. */
function clearsOf(world: World, id: number): Clears {
  const known = worlds(world);
  const clears = known.get(id) ?? { count: 0, first: [] };
  known.set(id, clears);
  const chapter = levelOf(id).mapNumber;
  const people = cast(world)
    .filter((one) => progress(one).last >= CHAPTER * chapter && !clears.first.includes(one))
    .sort((a, b) => b.strength - a.strength);
  clears.first.push(...people.slice(0, FIRST - clears.first.length));
  return clears;
}

/** Adds the clears of the people, for each day since the first of them came that far. */
function countOf(world: World, id: number): number {
  const { mapNumber } = levelOf(id);
  let count = clearsOf(world, id).count;
  for (let day = serverDay(world); day > 0 && stageOf(levelOn(day)) >= CHAPTER * mapNumber; day--)
    count += LEAST + ((7 * day + mapNumber) % (MOST - LEAST + 1));
  return count;
}

function clear(role: Role, id: number): void {
  const clears = clearsOf(role.world, id);
  clears.count++;
  if (clears.first.length < FIRST && !clears.first.includes(role)) clears.first.push(role);
  const { clear } = levels.of(role);
  if (!clear.includes(id)) levels.change(role, { clear: [...clear, id] });
}

function firstOf(world: World, mapID: number): FirstClear {
  const { first } = clearsOf(world, mapID);
  return {
    mapID,
    firstClear: first.map(({ record }) => record.roleID),
    roleInfo: Object.fromEntries(first.map((one) => [one.record.roleID, roleDetail(one)])),
  };
}

/** The condition of a reward, and the field that marks it as taken. */
function rewardOf(role: Role, id: number, kind: number): { row: object; mark: keyof ThreesomeReward; isDue: boolean } {
  const { rewardName1, rewardName2 } = levelOf(id);
  if (kind === COLLECTIVE) {
    const row = rowOf('threesomereward', { ID: rewardName1 }, 'common_game_config');
    return { row, mark: 'collective', isDue: countOf(role.world, id) >= row.needNumber };
  }
  demand(kind === INDIVIDUAL, 'common_game_praram');
  const row = rowOf('threesomereward', { ID: rewardName2 }, 'common_game_config');
  return { row, mark: 'individual', isDue: levels.of(role).clear.includes(id) };
}

/** A player who came along without paying gets half of the gold. */
function pay(id: number, isWon: boolean, pro: number, hasPaid: boolean): Goods[] {
  const { rewardId, rewardNum } = levelOf(id);
  const share = shareOf(isWon, pro);
  return hasPaid ? listed(rewardId, rewardNum, share) : listed(rewardId.slice(0, 1), rewardNum, share / 2);
}

export default {
  load: { onLoad: levels.of },

  outfit: (role) =>
    levels.change(role, { clear: rows('threesome').flatMap(({ ID }) => (ID < newestOf(role) ? ID : [])) }),

  requests: {
    callStart(role, id: number) {
      demand(isOpen(role, id), 'copyscene_challenge_active');
      return beginTogether(
        role,
        'Threesome',
        { type: BATTLE_OF_THREE, id },
        [[STAMINA, levelOf(id).stamina]],
        'copyscene_challenge_hp',
      );
    },

    callSettlement(role, id: number, pro: number, won: number) {
      const { paid } = settle(role, BATTLE_OF_THREE, levelOf(id).time * playedOf(won === 1, pro), id);
      if (won === 1) {
        for (const mate of matesOf(role)) if (mate instanceof Person && Math.random() < LIKING) approach(role, mate);
        did(role, 'victory');
        earnChivalry(role);
        clear(role, id);
      }
      return { dropData: keepSpoils(role, role.give(pay(id, won === 1, pro, paid.length > 0))) };
    },

    callGetLeaderboards: ({ world }, id: number) => firstOf(world, id),
    callGetStateOfReward: ({ world }, id: number) => ({ collective: { num: countOf(world, id) } }),

    callTakeReward(role, id: number, kind: number) {
      const { row, mark, isDue } = rewardOf(role, id, kind);
      const { reward } = levels.of(role);
      demand(isDue, 'insufficient_conditions');
      demand(!reward[id]?.[mark], 'condmapfund_can_not_take');
      levels.change(role, { reward: { ...reward, [id]: { ...reward[id], [mark]: 1 } } });
      return { dropData: role.give(price(row, 'reward#', 'rewardNum#')) };
    },
  },
} satisfies ServerModule<'Threesome'>;
