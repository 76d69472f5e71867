import { TRAINING_PILL } from '#data/goods';
import { bossTeamAt, readFoe, teamAt } from './balance/formations';
import { numbered, range, table } from './balance/table';
import { chapters, landOf, roadLevel, stagesIn } from './balance/trialroad';
import { teamIDs } from './multipleteam';

/** The conditions for the three stars of a victory. */
const stars = [
  { kind: 1, param: [], desc: '战胜对手' },
  { kind: 2, param: [9], desc: '在{0}回合内获胜' },
  { kind: 4, param: [3000], desc: '获胜时剩余生命高于{0}%' },
];

export default table(
  {
    int: 'ID mapNum sceneNum starCondition1..3 starReward1..3 rewardNum1..3 petID monster1..6 monstercount team1..2',
    intarray: 'param1..3',
    string: 'desc1..3',
  },
  () =>
    chapters.flatMap((chapter) =>
      range(stagesIn(chapter)).map((stage) => {
        const level = roadLevel(chapter, stage);
        const land = landOf(chapter);
        const isLast = stage === stagesIn(chapter);
        const team = isLast ? bossTeamAt(level, land) : teamAt(level, land, stage + chapter);
        return {
          ...{ ID: 1000 * chapter + stage, mapNum: chapter, sceneNum: stage },
          ...numbered('starCondition', stars, ({ kind }) => kind),
          ...numbered('param', stars, ({ param }) => param),
          ...numbered('desc', stars, ({ desc }) => desc),
          ...numbered('starReward', stars, () => TRAINING_PILL),
          ...numbered('rewardNum', stars, () => 5),
          // The strongest foe of the team.
          petID: Math.max(...team.filter(Boolean).map((id) => readFoe(id).petID)),
          ...(isLast ? { monstercount: 2, ...numbered('team', teamIDs(chapter)) } : numbered('monster', team)),
        };
      }),
    ),
);
