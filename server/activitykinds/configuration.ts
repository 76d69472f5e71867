import { type Activity, controlOf, isOffered, runningFor } from '#server/activitykinds/calendar';
import type { Role } from '#server/base/role';

/** Something of each running activity, by its id. */
const ofEach = <T>(role: Role, part: (activity: Activity) => T): Record<string, T> =>
  Object.fromEntries(runningFor(role).map((activity) => [activity.control.activity, part(activity)]));

const offered = (role: Role, { cases }: Activity) =>
  Object.fromEntries(Object.entries(cases).filter(([, row]) => isOffered(role, row)));

/** What clients know of running activities; `role.note(configuration, 0)` sends it again. */
export const configuration = {
  load: {
    onSetActivityControlConfig: (role: Role) => ofEach(role, (activity) => controlOf(role, activity)),
    onSetActivityCaseConfig: (role: Role) => ofEach(role, (activity) => offered(role, activity)),
    onActivityExtraConfig: (role: Role) => ofEach(role, ({ extras = {} }) => extras),
  },

  send(role: Role): void {
    for (const [message, data] of Object.entries(this.load)) role.tell('ActivityConfig', message, data(role));
  },
};
