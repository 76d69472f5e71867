import { activitymamanager } from '#activity/running/activitymamanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const bus = eventmanager.getInstance();

/** For samples: the hub with the page of this kind of activity, as soon as the servers have answered. */
export const inHub = (tp: number) => (): Promise<void> =>
  new Promise((done) => {
    const heard = bus.on(
      NET_EVT.ACTIVITY_QUERY_DAILYDB,
      () => {
        bus.off(heard);
        done();
      },
      done,
    );
    const { indexType } = activitymamanager.instance.getActivityConfigByTp(tp)!;
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.DAILY_ACTIVITY, { indexType, tp });
  });
