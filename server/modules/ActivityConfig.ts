import { controlOf, runningFor } from '#server/activities';
import type { ServerModule } from '#server/module';
import type { Role } from '#server/role';

/** Something of each running activity, by its id. */
const ofEach = <T>(role: Role, part: (activity: ReturnType<typeof runningFor>[number]) => T): Record<string, T> =>
  Object.fromEntries(runningFor(role).map((activity) => [activity.control.activity, part(activity)]));

export default {
  load: {
    onSetActivityControlConfig: (role) => ofEach(role, (activity) => controlOf(role, activity)),
    onSetActivityCaseConfig: (role) => ofEach(role, ({ cases }) => cases),
    onActivityExtraConfig: (role) => ofEach(role, ({ extras = {} }) => extras),
  },
} satisfies ServerModule<'ActivityConfig'>;
