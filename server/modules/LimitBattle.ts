import { heroAt, levelOf } from '#assets/res/config/balance/expected';
import { beginOf, dayOf, HOUR, mondayOf } from '#data/tools/calendar';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { calMonsterFight, stationsOf } from '#modes/formation/fight/teams';
import type { LimitBattleFirst, LimitBattleRecord } from '#net/link/protocol';
import { activityOf } from '#server/activitykinds/calendar';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { price, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { perWorld, type World } from '#server/base/world';
import { fought } from '#server/battles/formations';
import { cast } from '#server/cast/cast';
import type { ServerModule } from '#server/modules/module';
import { strength } from '#server/player/strength';

const ACTIVITY = 6000;
/** The first stages suit a hero with this part of the strength that the player has when his week begins. */
const START = 0.8;

/** `week`: the Monday of the week in which the role reached `stage`. */
const record = new Progress(
  () => ({ week: 0, stage: 0, level: 0 }),
  (role) => role.push('LimitBattle', 'onUpdateLimitBattleDB', recordOf(role)),
);

const weekOf = (world: World) => mondayOf(dayOf(world.now()));

function recordOf(role: Role): LimitBattleRecord {
  const { week, stage, level } = record.of(role);
  const limitDB = week === weekOf(role.world) ? { stage, level } : { stage: 0, level: 0 };
  return { limitDB, passList: firstsOf(role.world) };
}

// --- who was first

const pioneers = perWorld(() => ({ week: 0, players: {} as Record<number, LimitBattleFirst> }));

const faceOf = ({ record: { roleID, roleName: name, face, frame } }: Role): LimitBattleFirst => ({
  ...{ roleID, name, face, frame },
});

/** The players who were first this week. */
function playersOf(world: World): Record<number, LimitBattleFirst> {
  const [known, week] = [pioneers(world), weekOf(world)];
  if (known.week !== week) Object.assign(known, { week, players: {} });
  return known.players;
}

/** The first at each stage. People also clear stages, the last one on the sixth day, but never replace a player. */
function firstsOf(world: World): Record<number, LimitBattleFirst> {
  const week = weekOf(world);
  const hours = (world.now() - beginOf(week)) / HOUR;
  const people = cast(world);
  const cleared = rows('limittimeboss').filter(({ ID }) => hours >= 9 + ID ** 2 / 3);
  const firsts = cleared.map(({ ID }) => [ID, faceOf(people[(week + 7 * ID) % people.length])]);
  return { ...Object.fromEntries(firsts), ...playersOf(world) };
}

export default {
  load: { onSetLimitBattleDB: recordOf },

  requests: {
    /** The first query of a week begins it for the role. */
    query(role) {
      activityOf(role, ACTIVITY);
      const week = weekOf(role.world);
      const power = strength(role).power || heroAt(role.record.level).power;
      const isNew = record.of(role).week !== week;
      record.change(role, isNew ? { week, stage: 0, level: Math.floor(levelOf(START * power)) } : {});
      return {};
    },

    /** A battle that was still running when the week ended pays, too. */
    challenge(role) {
      const { week, stage, level } = record.of(role);
      const row = rowOf('limittimeboss', { ID: stage + 1 }, 'insufficient_conditions');
      const foes = calMonsterFight(
        stationsOf(row, 'petId#'),
        Math.min(level + row.petLv, rows('limittimebossdata').length),
      );
      const { won } = fought(role, G_BATTLE_TYPE_TAB.BattleLimitBattle, [foes], row.ID);
      activityOf(role, ACTIVITY);
      if (!won) return { battleResult: 0, dropData: [] };
      if (week === weekOf(role.world) && !firstsOf(role.world)[row.ID]) playersOf(role.world)[row.ID] = faceOf(role);
      record.change(role, { stage: row.ID });
      return { battleResult: 1, dropData: role.give(price(row, 'reward#', 'num#')) };
    },
  },
} satisfies ServerModule<'LimitBattle'>;
