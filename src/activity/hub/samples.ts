import { PAGES } from '#activity/hub/pages';
import { activitymamanager } from '#activity/running/activitymamanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const bus = eventmanager.getInstance();
const built = Object.keys(import.meta.glob('/src/activity/*/*.prefab.ts')).map((file) =>
  file.replace(/^.*\/|\..*$/g, ''),
);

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
    const { tp, indexType } = activitymamanager.instance.all.find((one) => PAGES[one.tp] === page)!;
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.DAILY_ACTIVITY, { indexType, tp });
  });

const pages = Object.values(PAGES).filter((page) => built.includes(page));

export default {
  'prefab/activity/activityview': inHub(pages[0]),
  ...Object.fromEntries(pages.map((page) => [`prefab/activity/${page}`, inHub(page)])),
} satisfies Samples;
