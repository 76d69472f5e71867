import { BOSS } from '#assets/res/config/balance/formations';
import { SOUL_EXPERIENCE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { wavesOf } from '#modes/artifactcopy/waves';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { foeTeams } from '#modes/formation/foes';
import type { FormationMode } from '#modes/formation/formationmode';
import { groundOf } from '#modes/formation/grounds';
import { insist } from '#net/link/insist';
import type { Goods } from '#ui/goods/goods';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    [G_BATTLE_TYPE_TAB.BattleArtifact]: Row<'artifactmapdata'>;
  }
}

/** The chapter whose lord is the boss of a floor: the floor lies in its land. */
export const landOf = ({ petId }: Row<'artifactmapdata'>): number => petId - BOSS;

/** A floor of the secret realms: three waves, one after another. */
export const artifactCopy: FormationMode<G_BATTLE_TYPE_TAB.BattleArtifact> = {
  type: G_BATTLE_TYPE_TAB.BattleArtifact,
  title: ({ groupId, difficulty }) =>
    `${clientdb.instance.getData('artifactmap')?.[groupId]?.name} ${text(203659, difficulty)}`,
  background: (stage) => groundOf(landOf(stage)),
  foes: (stage) => foeTeams(...wavesOf(stage)),
  stage: ({ id }) => id,
  won: ({ groupId, id }, check) => insist('ArtifactCopy', 'challenge', groupId, id, 1, ...check),
  home: ({ groupId: groupID, id: mapID }) => [SYS_VIEW_ENUM.ARTIFACT_COPY, { groupID, mapID }],
};

/** The goods that a guard may find on a floor. */
export const foundBy = ({ rewardShow1, rewardShow2, rewardShow3, rewardShow4 }: Row<'artifactmapdata'>): Goods[] =>
  [SOUL_EXPERIENCE, rewardShow1, rewardShow2, rewardShow3, rewardShow4].filter(Boolean).map((id) => ({ id }));
