import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { foeTeams } from '#modes/formation/foes';
import type { FormationMode } from '#modes/formation/formationmode';
import { bossStations, counted } from '#modes/zhenfacopy/boss';
import { zhenfacopymanager } from '#modes/zhenfacopy/zhenfacopymanager';
import { insist } from '#net/link/insist';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    [G_BATTLE_TYPE_TAB.BattleZhenFaCopy]: Row<'zhenfamapdata'>;
  }
}

/** A difficulty of the formation copy: one boss, to be beaten before his skills come. */
export const formationCopy: FormationMode<G_BATTLE_TYPE_TAB.BattleZhenFaCopy> = {
  type: G_BATTLE_TYPE_TAB.BattleZhenFaCopy,
  title: ({ difficulty }) => text(120036, difficulty),
  background: ({ background }) => background,
  foes: async (row) => (await foeTeams(bossStations(row))).map((team) => counted(team, row)),
  stage: ({ id }) => id,
  entered: ({ enemy }) => zhenfacopymanager.instance.setBattleMapCfg(enemy),
  won: ({ groupId, difficulty }, check) => insist('ZhenFaCopy', 'challenge', ...check, groupId, difficulty),
  home: () => [SYS_VIEW_ENUM.ZHENFA_COPY],
};
