import { FASHION_TYPE } from '#data/commondefine';
import type { Setting } from '#data/tables/rows';
import { setting } from '#data/tables/setting';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const { EQUIP_GENIUS, MOUNTS_MAIN_VIEW, WING_MAIN_VIEW } = SYS_VIEW_ENUM;

export interface FashionType {
  type: FASHION_TYPE;
  name: string | number;
  /** Drawing of an empty place. */
  icon: string;
  /** Titles of its tabs: those of `type2` 1, 2 ... */
  tabs: readonly number[];
  isOpen(): boolean;
}

const isReached = (system: number) => () => systemmanager.instance.isReached(system);
const fromLevel = (key: Setting) => () => systemmanager.instance.playerLevel >= setting(key);

/** In the order of their types. */
export const fashionTypes: readonly FashionType[] = [
  {
    type: FASHION_TYPE.WEAPON,
    name: '武器',
    icon: 'icon/main/broadsword',
    tabs: [411701, 411702, 411703, 411704, 411705],
    isOpen: isReached(EQUIP_GENIUS),
  },
  {
    type: FASHION_TYPE.CLOTHING,
    name: 411706,
    icon: 'icon/main/robe',
    tabs: [411706],
    isOpen: isReached(EQUIP_GENIUS),
  },
  {
    type: FASHION_TYPE.MOUNT,
    name: 411707,
    icon: 'icon/main/horse-head',
    tabs: [411707],
    isOpen: isReached(MOUNTS_MAIN_VIEW),
  },
  {
    type: FASHION_TYPE.WING,
    name: 411708,
    icon: 'icon/main/feathered-wing',
    tabs: [411708],
    isOpen: isReached(WING_MAIN_VIEW),
  },
  {
    type: FASHION_TYPE.ZHENGQI,
    name: 411709,
    icon: 'icon/main/fluffy-cloud',
    tabs: [411709],
    isOpen: fromLevel('open_lv_truegas'),
  },
  {
    type: FASHION_TYPE.DAOYUN,
    name: 411710,
    icon: 'icon/main/star-swirl',
    tabs: [411710],
    isOpen: fromLevel('open_lv_daoyun'),
  },
];
