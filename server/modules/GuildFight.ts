import { heroAt } from '#assets/res/config/balance/expected';
import { CONTRIBUTION } from '#data/goods';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { endless, stationsOf } from '#modes/formation/fight/teams';
import type { GuildFightRecord } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { demand, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { foes, fought, isToday } from '#server/battles/formations';
import { Wanderer } from '#server/cast/wanderer';
import type { ServerModule } from '#server/modules/module';
import { strength } from '#server/player/strength';
import { vipRights } from '#server/player/vip';
import { playerFields } from '#server/rankings/standings';
import { guildOf } from '#server/social/guilds';

/** For each box that a fight opens. */
const PRIZE = 20;

const fights = new Progress<{ used: number; damage: Record<number, number> }>(
  () => ({ used: 0, damage: {} }),
  (role) => role.push('GuildFight', 'onUpdateAllianceFightDB', recordOf(role)),
);

const teamOf = (id: number) =>
  endless(foes(stationsOf(rowOf('guildfightboss', { ID: id }, 'common_game_praram'), 'monsterID#')));
const levelOf = (id: number) => Math.max(...teamOf(id).map(({ level }) => level));

/** Everybody fights the highest boss whose level he has reached; beginners fight the first one. */
function bossFor({ record }: Role): number {
  const reached = rows('guildfightboss').filter(({ ID }) => levelOf(ID) <= record.level);
  return reached.at(-1)?.ID ?? 1;
}

const leftFor = (role: Role) => Math.max(0, vipRights(role).guildFightCount - fights.of(role).used);

const recordOf = (role: Role): GuildFightRecord => ({
  challengeNum: { [bossFor(role)]: leftFor(role) },
  damage: fights.of(role).damage,
});

const boxesFor = (boss: number, damage: number) =>
  rows('guildfight').filter(({ ID, dmgMin }) => Math.floor(ID / 100) === boss && dmgMin <= damage).length;

/** Takes one of the day's fights and pays for its damage. */
function settle(role: Role, boss: number, damage: number, since = role.world.now()) {
  const cost = isToday(role, since) ? 1 : 0;
  demand(guildOf(role), 'alliance_not_joined_alliance');
  demand(boss === bossFor(role) && leftFor(role) >= cost, 'alliance_copyScene_die');
  const { used, damage: best } = fights.of(role);
  fights.change(role, { used: used + cost, damage: { ...best, [boss]: Math.max(best[boss] ?? 0, damage) } });
  const boxes = boxesFor(boss, damage);
  return {
    battleResult: 1,
    myHurt: damage,
    hurtLevel: 100 * boss + boxes,
    dropData: boxes ? role.give([[CONTRIBUTION, PRIZE * boxes]]) : [],
  };
}

/** The damage of heroes as strong as the boss, in plain blows, and the exponent by which it grows with strength. */
const [BLOWS, RISE] = [71, 2.4];

/** The damage of a member's best fight; for the servers' own people it follows from their strength. */
function damageOf(role: Role, boss: number): number {
  if (!(role instanceof Wanderer)) return fights.of(role).damage[boss] ?? 0;
  if (bossFor(role) !== boss) return 0;
  const level = levelOf(boss);
  const { hp } = rowOf('monsterlv', { level: 20_000 + level }, 'common_game_config');
  return Math.round(BLOWS * hp * (strength(role).power / heroAt(level).power) ** RISE);
}

export default {
  load: { onSetAllianceFightDB: recordOf },

  newDay: (role) => fights.change(role, { used: 0 }),
  /** The role may fight a higher boss now. */
  levelUp: (role) => fights.change(role, {}),

  requests: {
    query: () => ({}),

    challenge(role, boss) {
      const { bouts, since } = fought(role, G_BATTLE_TYPE_TAB.BattleGuildFight, [teamOf(boss)], boss);
      return settle(role, boss, bouts[0].bout?.damage ?? 0, since);
    },

    /** Pays for the best fight again, without another fight. */
    sweep(role, boss) {
      const best = fights.of(role).damage[boss];
      demand(best, 'insufficient_conditions');
      return settle(role, boss, best);
    },

    rankList(role, boss) {
      const guild = guildOf(role);
      demand(guild, 'alliance_not_joined_alliance');
      const list = [...guild.members.keys()]
        .map((one) => {
          const { roleID: ID, level: lvl, ...fields } = playerFields(one);
          return { ...fields, ID, lvl, damage: damageOf(one, boss) };
        })
        .filter(({ damage }) => damage > 0)
        .sort((a, b) => b.damage - a.damage);
      return { list };
    },
  },
} satisfies ServerModule<'GuildFight'>;
