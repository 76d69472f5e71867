import { activitymamanager } from '#activity/running/activitymamanager';
import { kindOf, pages } from '#activity/running/kinds';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const bus = eventmanager.getInstance();
// Registers the pages of all features.
import.meta.glob('/src/activity/*/register.ts', { eager: true });

/** The hub with this page, as soon as the servers have answered. */
export const inHub = (page: string) => (): Promise<void> =>
  new Promise((done) => {
    const heard = bus.on(
      NET_EVT.ACTIVITY_QUERY_DAILYDB,
      () => {
        bus.off(heard);
        done();
      },
      done,
    );
    const shown = activitymamanager.instance.all.find(({ tp }) => kindOf(tp)?.page === page);
    if (!shown) throw new Error(`no activity runs that shows ${page}`);
    const { tp, indexType } = shown;
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.DAILY_ACTIVITY, { indexType, tp });
  });

export default {
  'prefab/activity/activityview': inHub(pages()[0]),
  ...Object.fromEntries(pages().map((page) => [`prefab/activity/${page}`, inHub(page)])),
} satisfies Samples;
