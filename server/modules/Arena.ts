import { HONOUR } from '#data/goods';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import type { ArenaRecord } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import type { Goods, Role } from '#server/base/role';
import { columns, demandOpen, listed } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { Tries } from '#server/base/tries';
import { demandOffered, duel, foughtRival, offerRivals, rivalFields } from '#server/battles/formations';
import { Wanderer } from '#server/cast/wanderer';
import type { ServerModule } from '#server/modules/module';
import { sendLetter } from '#server/player/letters';
import { tellWaiting } from '#server/player/waiting';
import { Ladder } from '#server/rankings/ladder';
import { playerFields } from '#server/rankings/standings';

const { BattleArena } = G_BATTLE_TYPE_TAB;
const FREE = 5;
/** Places in the list. */
const LISTED = 50;
/** For a player who lost a place while he was offline. */
const COMFORT: Goods[] = [[HONOUR, 20]];

const record = new Progress(() => ({ freeBattle: FREE, topRank: 0 }), tellWaiting);
const tries = new Tries(record, { left: 'freeBattle', free: () => FREE });

/** The role's place, with the best one that it has had. */
function placesOf(role: Role) {
  demandOpen(role, 'open_lv_arena');
  const rank = Ladder.of(role.world).join(role);
  const { topRank } = record.of(role);
  if (!topRank || rank < topRank) record.change(role, { topRank: rank });
  return { rank, topRank: record.of(role).topRank };
}

function offer(role: Role, anybody = false): ArenaRecord {
  const places = placesOf(role);
  const ladder = Ladder.of(role.world);
  const around = ladder.around(role, anybody).map((rank) => ladder.at(rank)!);
  const isAbove = (one: Role) => ladder.placeOf(one) < places.rank;
  const rivals = offerRivals(role, BattleArena, around, isAbove);
  const side = (above: boolean) =>
    Object.fromEntries(
      rivals.filter((one) => isAbove(one) === above).map((one) => [one.record.roleID, { rank: ladder.placeOf(one) }]),
    );
  const hots = [...rivals, role]
    .map((one) => rivalFields(role, BattleArena, one))
    .map(({ roleID, ...fields }) => [roleID, fields]);
  return {
    ...places,
    freeBattle: tries.left(role),
    frontN: side(true),
    backN: side(false),
    hots: Object.fromEntries(hots),
  };
}

const prizeOf = (rank: number): Goods[] => {
  const row = rows('arenadailyreward').find(({ from, to }) => from <= rank && rank <= to);
  return row ? listed(row.objID, row.objNum) : [];
};

export default {
  /** The shops need the role's place. The top of the ranking is only sent in the arena. */
  load: {
    onGetRank: (role) => ({ rank: Ladder.of(role.world).placeOf(role), topRank: record.of(role).topRank, topn: [] }),
  },

  /** Once a day the person or robot one place below attacks; if it wins, the two swap places. */
  newDay(role) {
    tries.renew(role);
    const ladder = Ladder.of(role.world);
    const rank = ladder.placeOf(role);
    const rival = rank ? ladder.at(rank + 1) : undefined;
    if (!(rival instanceof Wanderer) || !duel(BattleArena, rival, role)) return;
    ladder.climb(rival, role);
    const words = `道友不在时，${rival.record.roleName}前来切磋，险胜一招，道友的排名由第${rank}名变为第${rank + 1}名。胜负乃常事，养足精神再去讨教回来！`;
    sendLetter(role, '擂台战报', words, COMFORT);
  },

  duels: (role) => ({ arenaRank: role.record.level < setting('open_lv_arena') ? 0 : placesOf(role).rank }),

  waits: (role) => ({ arenaFreeTimes: tries.left(role) }),

  settles: [
    {
      name: '竞技场',
      value: (role) => (Ladder.of(role.world).placeOf(role) ? 1 : 0),
      place: (role) => Ladder.of(role.world).placeOf(role),
      rewards: () =>
        rows('arenadailyreward').map(({ from, to }) => ({
          rankMin: from,
          rankMax: to,
          ...columns(prizeOf(from), 'reward#', 'num#'),
        })),
    },
  ],

  fights: {
    [BattleArena]: {
      duel: {
        tries,
        check: (role, rival) => demandOffered(role, BattleArena, rival),
      },
    },
  },

  requests: {
    getRank(role) {
      const places = placesOf(role);
      const ladder = Ladder.of(role.world);
      const topn = Array.from({ length: LISTED }, (_, i) => ({ rank: i + 1, ...playerFields(ladder.at(i + 1)!) }));
      return { ...places, topn };
    },

    getArenaData: (role) => offer(role),
    refresh: (role) => offer(role, true),

    /** The servers calculate the fight again, and only their result counts. */
    challenge(role, id: number) {
      const { won, rival } = foughtRival(role, BattleArena, id);
      const { rank: oldRank } = placesOf(role);
      if (won) Ladder.of(role.world).climb(role, rival);
      const { rank } = placesOf(role);
      const daily = prizeOf(rank).map(([objectID, objectCount]) => ({ objectID, objectCount }));
      return { battleResult: won ? 1 : 0, dropData: [], oldRank, rank, daily };
    },
  },
} satisfies ServerModule<'Arena'>;
