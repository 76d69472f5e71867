import { CRUISE } from '#modes/cruise/battletype';
import type { CruiseRecord } from '#net/link/protocol';
import { did } from '#server/base/happenings';
import { Progress } from '#server/base/progress';
import type { Goods, Role } from '#server/base/role';
import { anyOf, demand, drawn, price, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { begin, keepSpoils, revive, settle } from '#server/battles/battles';
import type { ServerModule } from '#server/modules/module';
import { cruisePoints } from '#server/player/cruisepoints';

/** Most points that one request can spend. */
const MOST = 10;
/** Stages of the main line per chapter here, for roles that `outfit` equips. */
const STAGES = 4;

/** The chapter, points spent in it, and how often its lord was beaten. */
const journey = new Progress(
  () => ({ chapter: 1, steps: 0, boss: 0 }),
  (role) => role.push('Cruise', 'onUpdateCruiseDB', recordOf(role)),
);

const chapterOf = (role: Role) => rowOf('activecruise', { Id: journey.of(role).chapter }, 'common_game_config');

function recordOf(role: Role): CruiseRecord {
  const { chapter, steps, boss } = journey.of(role);
  return { chapter, percent: Math.floor((10_000 * steps) / chapterOf(role).percentNum), boss };
}

/** The rare goods between two steps; they are spread evenly over the chapter. */
function hidden(role: Role, from: number, to: number): Goods[] {
  const row = chapterOf(role);
  const all = price(row, 'rareReward#', 'itemNum#').flatMap(([id, count]) => Array<number>(count).fill(id));
  const passed = all.filter((_, i) => {
    const place = (row.percentNum * (i + 0.5)) / all.length;
    return from < place && place <= to;
  });
  return passed.map((id) => [id, 1]);
}

/** All goods between two steps: the rare ones, and something for each step. */
function found(role: Role, from: number, to: number): Goods[] {
  const usual = Array.from({ length: to - from }, () => drawn(anyOf(chapterOf(role).rewardId)));
  return [...hidden(role, from, to), ...usual];
}

export default {
  load: { onSetCruiseDB: recordOf },

  outfit(role, stage) {
    const chapter = Math.min(1 + Math.floor(stage / STAGES), rows('activecruise').length);
    journey.change(role, { chapter, steps: 0, boss: 0 });
    journey.change(role, { steps: Math.floor(0.67 * chapterOf(role).percentNum) });
  },

  requests: {
    query: (role) => ({ cruiseDB: recordOf(role) }),

    cruise(role, count: number) {
      demand(count <= MOST, 'common_game_praram');
      cruisePoints.take(role, count);
      const { steps } = journey.of(role);
      journey.change(role, { steps: steps + count });
      did(role, 'journey', count);
      return { dropData: role.give(found(role, steps, steps + count)) };
    },

    randSkill(role) {
      role.pay([[setting('cruise_skill_item'), setting('cruise_skill_item_num')]]);
      return {};
    },

    startChallenge(role) {
      const { chapter, steps, boss } = journey.of(role);
      demand(steps >= chapterOf(role).percentNum && !boss, 'insufficient_conditions');
      return begin(role, { type: CRUISE, id: chapter });
    },

    callRevive: revive,

    challenge(role) {
      settle(role, CRUISE, chapterOf(role).time);
      const { chapter, steps, boss } = journey.of(role);
      const row = chapterOf(role);
      const spoils = price(row, 'bossRewardId#', 'rewardNum#');
      if (chapter === rows('activecruise').length) journey.change(role, { boss: boss + 1 });
      else {
        // Steps beyond the end of the chapter count for the next one.
        const ahead = steps - row.percentNum;
        journey.change(role, { chapter: chapter + 1, steps: ahead, boss: 0 });
        spoils.push(...hidden(role, 0, ahead));
      }
      return { dropData: keepSpoils(role, role.give(spoils)) };
    },
  },
} satisfies ServerModule<'Cruise'>;
