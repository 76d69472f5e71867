import { mountsmanager } from '#growth/mounts/mountsmanager';
import { wingmanager } from '#growth/mounts/wingmanager';
import { addGrowth } from '#heroes/power/growths';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const systems = systemmanager.instance;
const ID = SYS_VIEW_ENUM;

/** For mounts and for wings: the pages for level, points and fashions. */
const rides = [
  {
    ride: mountsmanager.instance,
    way: 18,
    pages: [ID.MOUNTS_LEVELUP_CONTENT, ID.MOUNTS_HEART_CONTENT, ID.MOUNTS_FASHION_CONTENT],
  },
  {
    ride: wingmanager.instance,
    way: 19,
    pages: [ID.WING_LEVELUP_CONTENT, ID.WING_FLY_CONTENT, ID.WING_FASHION_CONTENT],
  },
];
for (const { ride, way, pages } of rides) {
  const [level, points, fashion] = pages;
  petcalculatemanager.instance.addSource(() => ride.getAttr());
  addGrowth(way, () => ride.levelSteps());
  systems.addRedPoint(level, () => ride.isCanLevel());
  systems.addRedPoint(points, () => ride.isCanTrainPoint());
  systems.addRedPoint(fashion, () => ride.isCanFashion());
  systems.addRedPoint(ride.kind.system, () => pages.some((page) => systems.isRedPoint(page)));
}
