import { GOLD } from '#data/goods';
import { beginOf, dayOf } from '#data/tools/calendar';
import { later } from '#server/base/agenda';
import { type Goods, perRole, type Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import { serverDay } from '#server/cast/calendar';
import { Person } from '#server/cast/person';
import type { ServerModule } from '#server/modules/module';
import { strength } from '#server/player/strength';
import { playerFields, type Ranking, ranked, standings } from '#server/rankings/standings';

/** Praises that a player can give a day. */
export const PRAISES = 5;
/** What a player gets for each praise that he gives. */
export const THANKS: Goods[] = [[GOLD, 500]];
/** The most that a player gets a day from the people around him. */
const MOST_GOT = 3;

const praises = perRole(() => ({ got: 0, given: [] as number[] }));

/** How often the people praise each other on a day: those who talk more are praised more. */
const LOVED = { eager: 3, steady: 1.5, lazy: 0.6 };

function praisesOf(role: Role): number {
  const { got } = praises(role);
  if (!(role instanceof Person)) return got;
  const { world, number, temper } = role;
  return got + Math.ceil(serverDay(world) * LOVED[temper] * (0.5 + ((37 * number) % 60) / 60));
}

/** What the rankings go by, by type. Of roles on the same level the stronger one ranks higher. */
const values: Record<number, (role: Role) => number> = {
  1: (role) => strength(role).power,
  2: (role) => role.record.level + strength(role).power / 1e12,
  3: praisesOf,
};

function rankingOf(type: number): Ranking {
  const value = values[type];
  demand(value, 'common_game_praram');
  return { value: (role) => (role.record.isNewPlayer ? 0 : value(role)) };
}

const given = (role: Role) => {
  const { given } = praises(role);
  return { praiseCnt: PRAISES - given.length, praiseArray: given };
};

export default {
  newDay(role) {
    praises(role).given = [];
    const { world } = role;
    const left = beginOf(dayOf(world.now()) + 1) - world.now();
    for (let count = Math.floor(Math.random() * (MOST_GOT + 1)); count > 0; count--) {
      later(world, Math.random() * left, () => praises(role).got++);
    }
  },

  requests: {
    getRank(role, rankType: number) {
      const { own, first } = ranked(role, rankingOf(rankType), ({ role, rank }) => ({ role, rank }));
      const entries = first.map(({ role }) => {
        const { roleID, level: lvl, ...fields } = playerFields(role);
        return [roleID, { ...fields, lvl, praise: praisesOf(role) }] as const;
      });
      return {
        rankType,
        rankArray: entries.map(([id]) => id),
        hots: Object.fromEntries(entries),
        myRank: own.rank,
        praise: praisesOf(role),
        ...given(role),
      };
    },

    praise(role, id: number, rankType: number) {
      demand(id !== role.record.roleID, 'common_game_praram');
      const other = standings(role.world, rankingOf(rankType)).find((one) => one.role.record.roleID === id)?.role;
      demand(other, 'rank_praise_not_top_rank');
      const record = praises(role);
      demand(!record.given.includes(id), 'rank_praise_priase_dup');
      demand(record.given.length < PRAISES, 'rank_praise_count_limit');
      record.given = [...record.given, id];
      praises(other).got++;
      return { dropData: role.give(THANKS), ...given(role) };
    },
  },
} satisfies ServerModule<'Rank'>;
