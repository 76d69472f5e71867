import { STEP } from '#assets/res/config/balance/trialroad';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { countStars } from '#modes/trialroad/stars';
import { getMonsterTeam } from '#modes/trialroad/teams';
import type { TrialChapter, TrialStage } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import { Progress } from '#server/base/progress';
import type { Goods, Role } from '#server/base/role';
import { demand, listed, price, rowOf } from '#server/base/rules';
import { find, rows, setting } from '#server/base/tables';
import { Tries } from '#server/base/tries';
import { foes, fought, highest } from '#server/battles/formations';
import type { ServerModule } from '#server/modules/module';
import { progress } from '#server/player/mainline';
import { vipRights } from '#server/player/vip';

const BOXES = [1, 2, 3] as const;

const stages = new Belongings<TrialStage>(
  () => ({}),
  (role, changed) => role.push('ConditionMap', 'onUpdateProgressDB', { progressListDB: Object.values(changed) }),
);
const chapters = new Belongings<TrialChapter>(
  () => ({}),
  (role, changed) => role.push('ConditionMap', 'onUpdateChapterDB', { chapterListDB: Object.values(changed) }),
);
const sweeps = new Progress(
  () => ({ sweeps: 0 }),
  (role, counts) => role.push('ConditionMap', 'onUpdateSweepsDB', counts),
);

/** Whoever has used the free ones pays with orders. */
const tries = new Tries(sweeps, {
  used: 'sweeps',
  free: (role) => vipRights(role).conditionmapcleanuptime,
  limit: () => Number.POSITIVE_INFINITY,
  price: () => [setting('conditionmap_cleanup_item'), 1],
});

const starsAt = (role: Role, id: number) => stages.of(role)[id]?.star ?? 0;
const starsIn = (role: Role, chapter: number) => chapters.of(role)[chapter]?.star ?? 0;
const allStars = (role: Role) => Object.values(chapters.of(role)).reduce((sum, { star }) => sum + star, 0);

const stagesIn = (chapter: number) => rows('conditionmapdata').filter(({ mapNum }) => mapNum === chapter);
const isPassed = (role: Role, chapter: number) => stagesIn(chapter).every(({ ID }) => starsAt(role, ID) > 0);

function isOpen(role: Role, chapter: number, won = progress(role).last): boolean {
  const { lockMapdataId, lockStarNum } = rowOf('conditionmap', { ID: chapter }, 'common_game_config');
  if (role.record.level < setting('open_lv_conditionmap') || STEP * won < lockMapdataId) return false;
  return chapter === 1 || (isPassed(role, chapter - 1) && starsIn(role, chapter - 1) >= lockStarNum);
}

/** Keeps what was reached, and gives what each new star is worth. */
function earn(role: Role, row: ReturnType<typeof stagesIn>[number], star: number): Goods[] {
  const { ID, mapNum: chapter_id, sceneNum: progress_id } = row;
  const before = starsAt(role, ID);
  if (star <= before) return [];
  const known = stages.of(role)[ID] ?? { chapter_id, progress_id, first_time: role.world.now(), reward_progress: 0 };
  stages.put(role, ID, { ...known, star });
  const { reward_progress = 0 } = chapters.of(role)[chapter_id] ?? {};
  chapters.put(role, chapter_id, { chapter_id, reward_progress, star: starsIn(role, chapter_id) + star - before });
  return price(row, 'starReward#', 'rewardNum#').slice(before, star);
}

export default {
  load: {
    onSetConditionMapDB: (role) => ({
      ...sweeps.of(role),
      star: allStars(role),
      chapterListDB: Object.values(chapters.of(role)),
      progressListDB: Object.values(stages.of(role)),
    }),
  },

  newDay: (role) => tries.renew(role),

  /** All that its strength has won by now, with two stars each. */
  outfit(role, won) {
    const { level } = role.record;
    for (const row of rows('conditionmapdata')) {
      if (highest(getMonsterTeam(find, row).flat()) >= level || !isOpen(role, row.mapNum, won)) break;
      earn(role, row, 2);
    }
  },

  requests: {
    /** The stars that a client counts are only what its player has seen. */
    challenge(role, chapter: number, stage: number) {
      const row = rowOf('conditionmapdata', { mapNum: chapter, sceneNum: stage }, 'common_game_praram');
      const teams = getMonsterTeam(find, row).map(foes);
      const battle = fought(role, G_BATTLE_TYPE_TAB.BattleTrialRoad, teams, row.ID);
      demand(isOpen(role, chapter), 'copyscene_challenge_active');
      demand(stage === 1 || starsAt(role, row.ID - 1) > 0, 'insufficient_conditions');
      if (!battle.won) return { battleResult: 0, dropData: [] };
      const prize = earn(role, row, countStars(find, row, battle));
      role.push('ConditionMap', 'onUpdateStarDB', { star: allStars(role) });
      return { battleResult: 1, dropData: role.give(prize) };
    },

    sweeps(role, chapter: number) {
      const row = rowOf('conditionmap', { ID: chapter }, 'common_game_praram');
      demand(isPassed(role, chapter), 'insufficient_conditions');
      tries.takeOrBuy(role);
      return { dropData: role.give(price(row, 'cleanupReward#', 'cleanupRewardNum#')) };
    },

    /** The next box that its stars have opened. */
    takeAward(role, chapter: number) {
      const row = rowOf('conditionmap', { ID: chapter }, 'common_game_praram');
      const { star = 0, reward_progress = 0 } = chapters.of(role)[chapter] ?? {};
      const box = BOXES.find((one) => row[`needStarNum${one}`] > reward_progress);
      demand(box, 'activity_login_gift_dup');
      const goal = row[`needStarNum${box}`];
      demand(star >= goal, 'insufficient_conditions');
      chapters.change(role, chapter, { reward_progress: goal });
      return { dropData: role.give(listed(row[`mapstarReward${box}`], row[`rewardNum${box}`])) };
    },
  },
} satisfies ServerModule<'ConditionMap'>;
