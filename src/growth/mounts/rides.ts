import type { Place } from '#engine/prefab';
import { mountsmanager } from '#growth/mounts/mountsmanager';
import type { ridemanager } from '#growth/mounts/ridemanager';
import { wingmanager } from '#growth/mounts/wingmanager';
import { Server } from '#net/link/csdefmanager';
import { ELEMENTS } from '#ui/growth/growthpoint';
import { type PairCreated, spinemanager } from '#ui/skeletons/spinemanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const spines = spinemanager.instance;

/** What the screens of mounts and wings differ in. */
export interface Ride {
  readonly manager: ridemanager;
  /** The ids of their interface texts begin after this number. */
  readonly texts: number;
  readonly upgrade: () => boolean;
  readonly leveled: 'MOUNTS_LEVELUP' | 'WING_LEVELUP';
  /** Raises a point, counted from 1 on. */
  readonly insight: (point: number) => boolean;
  readonly raised: 'MOUNTS_HEART' | 'WING_FLY';
  readonly pointsPage: number;
  readonly fashionPage: number;
  readonly create: (code: string, created: PairCreated) => void;
  /** Position and size in the gate. */
  readonly place: Place;
  readonly outlook: 'role' | 'main';
  /** Disc and icon of each point. */
  readonly points: typeof ELEMENTS;
}

export const MOUNT: Ride = {
  manager: mountsmanager.instance,
  texts: 411300,
  upgrade: () => Server.Mounts.upgrade(),
  leveled: 'MOUNTS_LEVELUP',
  insight: (point) => Server.Mounts.insight(point),
  raised: 'MOUNTS_HEART',
  pointsPage: SYS_VIEW_ENUM.MOUNTS_HEART_CONTENT,
  fashionPage: SYS_VIEW_ENUM.MOUNTS_FASHION_CONTENT,
  create: (code, created) => spines.createMount(code, created),
  place: { at: [-12, -96], scale: 1.36 },
  outlook: 'role',
  points: ELEMENTS,
};

export const WINGS: Ride = {
  manager: wingmanager.instance,
  texts: 411400,
  upgrade: () => Server.Wing.upgrade(),
  leveled: 'WING_LEVELUP',
  insight: (point) => Server.Wing.insight(point),
  raised: 'WING_FLY',
  pointsPage: SYS_VIEW_ENUM.WING_FLY_CONTENT,
  fashionPage: SYS_VIEW_ENUM.WING_FASHION_CONTENT,
  create: (code, created) => spines.createWing(code, (made) => created([made, null])),
  place: { at: [0, -32], scale: 0.95 },
  outlook: 'main',
  points: ELEMENTS,
};
