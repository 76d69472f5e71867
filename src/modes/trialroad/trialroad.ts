import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { find } from '#modes/formation/battlemanager';
import { foeTeams } from '#modes/formation/foes';
import type { FormationMode } from '#modes/formation/formationmode';
import { groundOf } from '#modes/formation/grounds';
import { countStars } from '#modes/trialroad/stars';
import { getMonsterTeam } from '#modes/trialroad/teams';
import { trialroadmanager } from '#modes/trialroad/trialroadmanager';
import { insist } from '#net/link/insist';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    [G_BATTLE_TYPE_TAB.BattleTrialRoad]: Row<'conditionmapdata'>;
  }
}

/** A stage of the trial road. */
export const trialRoad: FormationMode<G_BATTLE_TYPE_TAB.BattleTrialRoad> = {
  type: G_BATTLE_TYPE_TAB.BattleTrialRoad,
  title: ({ mapNum, sceneNum }) => `试炼之路 ${text(208004, mapNum, sceneNum)}`,
  background: ({ mapNum }) => groundOf(mapNum),
  foes: (row) => foeTeams(...getMonsterTeam(find, row)),
  stage: ({ ID }) => ID,
  won({ mapNum, sceneNum, ...row }, check, fought) {
    const stars = countStars(find, row, fought);
    insist('ConditionMap', 'challenge', mapNum, sceneNum, 'TrialRoadChallenge', stars, ...check, 1, {});
  },
  fact: (row, fought) => ['ui/star/7', '星级', `${countStars(find, row, fought)}/3`],
  home: ({ mapNum, sceneNum }) => {
    const { isFirstChallenge } = trialroadmanager.instance.getChallengeID();
    return [SYS_VIEW_ENUM.TRIAL_ROAD, { mapID: mapNum, sceneID: sceneNum, isFirstChallenge }];
  },
};
