import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import type { FormationMode } from '#modes/formation/formationmode';
import { limitbattlemanager } from '#modes/limitbattle/limitbattlemanager';
import { insist } from '#net/link/insist';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    [G_BATTLE_TYPE_TAB.BattleLimitBattle]: Row<'limittimeboss'>;
  }
}

/** Grounds of the ten lands: each stage lies in another one. */
const GROUNDS = 4101;
const LANDS = 10;
const ladder = limitbattlemanager.instance;

/** The chapter in whose land a stage lies. */
export const landAt = ({ ID }: Row<'limittimeboss'>): number => 1 + ((ID - 1) % LANDS);

export const limitBattle: FormationMode<G_BATTLE_TYPE_TAB.BattleLimitBattle> = {
  type: G_BATTLE_TYPE_TAB.BattleLimitBattle,
  title: ({ ID }) => text(120036, ID),
  background: (row) => GROUNDS + landAt(row) - 1,
  foes: (row) => [ladder.foesAt(row)],
  stage: ({ ID }) => ID,
  won: (_, check) => insist('LimitBattle', 'challenge', ...check),
  next() {
    const { next } = ladder;
    if (!next) return;
    return {
      words: '下一关',
      start: () => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleLimitBattle, next),
    };
  },
  home: () => [SYS_VIEW_ENUM.LIMIT_BATTLE],
};
