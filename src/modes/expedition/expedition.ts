import { text } from '#data/text';
import { expeditionmanager } from '#modes/expedition/expeditionmanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import type { FormationMode } from '#modes/formation/formationmode';
import { groundOf } from '#modes/formation/grounds';
import { insist } from '#net/link/insist';
import type { ExpeditionLine } from '#net/link/protocol';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

/** A line of a stage, and its place among the lines there. */
export interface Way {
  readonly stage: number;
  readonly order: number;
  readonly line: ExpeditionLine;
}

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    [G_BATTLE_TYPE_TAB.BattleExpedition]: Way;
  }
}

/** The chapter whose land lies under snow. */
export const SNOW = 3;

export const expedition: FormationMode<G_BATTLE_TYPE_TAB.BattleExpedition> = {
  type: G_BATTLE_TYPE_TAB.BattleExpedition,
  title: ({ stage }) => text(120036, stage),
  background: () => groundOf(SNOW),
  foes: ({ line }) => [expeditionmanager.instance.foesOf(line)],
  stage: ({ stage }) => stage,
  won: ({ stage, order }, check) => insist('Expedition', 'challenge', stage, order, ...check),
  home: () => [SYS_VIEW_ENUM.EXPEDITION],
};
