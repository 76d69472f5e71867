import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { endless, stationsOf } from '#modes/formation/fight/teams';
import { foeTeams } from '#modes/formation/foes';
import type { FormationMode } from '#modes/formation/formationmode';
import { Server } from '#net/link/csdefmanager';
import { insist } from '#net/link/insist';
import type { GuildFightAnswer } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    [G_BATTLE_TYPE_TAB.BattleGuildFight]: Row<'guildfightboss'>;
  }
}

const report: FormationMode<G_BATTLE_TYPE_TAB.BattleGuildFight>['won'] = ({ ID }, check, { bouts }) =>
  insist('GuildFight', 'challenge', ID, bouts[0].bout?.damage ?? 0, ...check);

/** He never falls: what counts is the damage, however it ends. */
export const guildBoss: FormationMode<G_BATTLE_TYPE_TAB.BattleGuildFight> = {
  type: G_BATTLE_TYPE_TAB.BattleGuildFight,
  title: () => '仙盟讨伐',
  background: () => 4004,
  foes: async (row) => (await foeTeams(stationsOf(row, 'monsterID#'))).map(endless),
  stage: ({ ID }) => ID,
  won: report,
  lost: report,
  result: () => 'prefab/guild/guildcopywintip',
  home: () => [SYS_VIEW_ENUM.GUILD_COPY],
};

/** Damage that opens the boxes of a boss, from the first on. */
export const boxGoals = (boss: number): number[] =>
  clientdb.instance
    .rows('guildfight')
    .filter(({ ID }) => Math.floor(ID / 100) === boss)
    .map(({ dmgMin }) => dmgMin);

export const openBoxes = (goals: readonly number[], damage: number): number =>
  goals.filter((goal) => goal <= damage).length;

/** The result of such damage, for servers that leave it out. */
export const struck = (boss: number, damage = 0) => ({
  myHurt: damage,
  hurtLevel: 100 * boss + openBoxes(boxGoals(boss), damage),
});

/** The result that the last raid's replay has shown. */
let raided: ReturnType<typeof struck> | undefined;

/** Asks for the reward of the best fight once more, without a fight. */
export function raid(boss: number, damage: number): boolean {
  raided = struck(boss, damage);
  return Server.GuildFight.sweep(boss);
}

/** Shows the raid's result, wherever the player has gone since. */
export const showRaid = (answer: GuildFightAnswer): void =>
  tipsmanager.instance.showTip('prefab/guild/guildcopywintip', { ...raided, ...answer });
