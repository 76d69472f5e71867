import { commondefine } from '#data/commondefine';
import { OPEN, READY, TAKEN } from '#data/goalstate';
import { DIAMOND } from '#data/goods';
import { dayOf } from '#data/tools/calendar';
import type { SevenRecord } from '#net/link/protocol';
import { activityOf, isOver, runningFor } from '#server/activitykinds/calendar';
import { payBox, payTask, progressOf, recordOf, takenIn } from '#server/activitykinds/sevendays';
import { perRole, type Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import type { ServerModule } from '#server/modules/module';
import { vipRights } from '#server/player/vip';

const { Seven: GROUP } = commondefine.ACTIVITY_INDEXTYPE;

/** The last record that the client got, as text. */
const known = perRole(() => ({ told: '' }));

const eventsOf = (role: Role) => runningFor(role).filter(({ control }) => control.indexType === GROUP);

function recordsOf(role: Role): { sevenDB: Record<string, SevenRecord> } {
  const sevenDB = Object.fromEntries(eventsOf(role).map((event) => [event.control.activity, recordOf(role, event)]));
  known(role).told = JSON.stringify(sevenDB);
  return { sevenDB };
}

function tellNews(role: Role): void {
  const { told } = known(role);
  const records = recordsOf(role);
  if (known(role).told !== told) role.push('ActivitySeven', 'onUpdateSevenDB', records);
}

/** The day of its life, from 1. */
const dayOfRole = (role: Role) => dayOf(role.world.now()) - dayOf(role.record.registerTime) + 1;

export default {
  load: { onSetSevenDB: recordsOf },
  deedDone: tellNews,

  newDay(role) {
    for (const event of eventsOf(role)) {
      if (isOver(role, event)) takenIn(role, event).reached ??= recordOf(role, event).data;
    }
  },

  requests: {
    takeAward(role, activity: number, id: number) {
      const event = activityOf(role, activity);
      const task = event.cases[id];
      demand(task?.condType, 'common_game_praram');
      const { s } = progressOf(role, event, task);
      demand(s !== TAKEN, 'activity_seven_award_not_dup');
      demand(s === READY && task.day <= dayOfRole(role), 'activity_seven_award_not_complete');
      const dropData = role.give(payTask(role, event, task));
      tellNews(role);
      return { dropData };
    },

    buyHalf(role, activity: number, id: number) {
      const event = activityOf(role, activity);
      const offer = event.cases[id];
      demand(offer && !offer.condType, 'activity_seven_award_buy_type');
      demand(offer.day <= dayOfRole(role), 'activity_seven_award_buy_time');
      demand(progressOf(role, event, offer).s === OPEN, 'activity_seven_award_buy_dup');
      demand(vipRights(role).lv >= offer.vipLv, 'activity_vip_buy_level');
      role.pay([[DIAMOND, offer.condParam[0]]], 'activity_seven_award_buy_diamond');
      const dropData = role.give(payTask(role, event, offer));
      tellNews(role);
      return { dropData };
    },

    progressAward(role, activity: number, id: number) {
      const event = activityOf(role, activity);
      const box = event.extras?.[id];
      demand(box, 'common_game_praram');
      const { percent, award } = recordOf(role, event);
      demand(!award[id], 'activity_seven_award_not_dup');
      demand(percent >= box.progress, 'activity_seven_award_not_complete');
      const dropData = role.give(payBox(role, event, box));
      tellNews(role);
      return { dropData };
    },
  },
} satisfies ServerModule<'ActivitySeven'>;
