import { commondefine } from '#data/commondefine';
import { PAID_DIAMOND } from '#data/goods';
import { activityOf, calendar } from '#server/activitykinds/calendar';
import { recharged, recharges, recordOf } from '#server/activitykinds/firstrecharge';
import type { Role } from '#server/base/role';
import { demand, price } from '#server/base/rules';
import type { ServerModule } from '#server/modules/module';

const { Activity_105: KIND } = commondefine.ACTIVITY_TP;

const records = (role: Role) =>
  Object.fromEntries(
    calendar.flatMap(({ control: { activity, tp } }) => (tp === KIND ? [[activity, recordOf(role)]] : [])),
  );
const keeper = { send: (role: Role) => role.push('ActivityFirstRecharge', 'onUpdateFirstRechargeDB', records(role)) };
const tell = (role: Role) => role.note(keeper, 0);

export default {
  load: { onSetFirstRechargeDB: records },
  newDay: tell,
  /** The activity's packs cost paid diamonds and count as recharges: buying one has changed the record. */
  spent: (role, id) => id === PAID_DIAMOND && tell(role),
  paid(role, yuan) {
    recharged(role, yuan);
    tell(role);
  },

  requests: {
    query(role) {
      tell(role);
      return {};
    },

    reward(role, activity, page, day) {
      const { cases } = activityOf(role, activity, KIND);
      const row = Object.values(cases).find((one) => one.Display === page && one.number_day === day);
      const kind = page === 1 ? 'single' : 'accu';
      demand(row, 'common_game_praram');
      const state = recordOf(role)[`${kind}Num`][day];
      demand(state !== undefined, 'activity_topup_not_completed');
      demand(state === 0, 'activity_topup_award_dup');
      recharges(role)[kind].push(day);
      tell(role);
      return { dropData: role.give(price(row, 'rewardid#', 'reward_number#')) };
    },
  },
} satisfies ServerModule<'ActivityFirstRecharge'>;
