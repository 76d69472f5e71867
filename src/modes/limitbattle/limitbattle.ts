import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import type { FormationMode } from '#modes/formation/formationmode';
import { groundOf } from '#modes/formation/grounds';
import { limitbattlemanager } from '#modes/limitbattle/limitbattlemanager';
import { insist } from '#net/link/insist';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    [G_BATTLE_TYPE_TAB.BattleLimitBattle]: Row<'limittimeboss'>;
  }
}

const ladder = limitbattlemanager.instance;

export const limitBattle: FormationMode<G_BATTLE_TYPE_TAB.BattleLimitBattle> = {
  type: G_BATTLE_TYPE_TAB.BattleLimitBattle,
  title: ({ ID }) => text(120036, ID),
  background: ({ ID }) => groundOf(ID),
  foes: (row) => [ladder.foesAt(row)],
  stage: ({ ID }) => ID,
  won: (_, check) => insist('LimitBattle', 'challenge', ...check),
  next() {
    const { next: enemy } = ladder;
    // The servers make the ladder of a new week when the player opens it.
    const isMade = ladder.getLimitBattleDB().limitDB.level > 0;
    return enemy && isMade ? { words: '下一关', enemy } : undefined;
  },
  home: () => [SYS_VIEW_ENUM.LIMIT_BATTLE],
};
