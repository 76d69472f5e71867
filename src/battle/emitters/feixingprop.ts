import { baseprop } from '#battle/emitters/baseprop';

/** What happens to a bullet that hits. */
export enum FLY_MODEL {
  命中销毁 = 0,
  /** It bounces off, `kickCount` times. */
  回弹 = 1,
  /** It flies through `hitCount` foes. */
  穿透 = 2,
  /** It leaps from foe to foe: `hitCount` foes, at most `tansheCheckDis` apart. */
  弹射 = 3,
}

export enum FLY_CREATE_MODEL {
  /** Needs `isCheckTriggerDis`: only then does the emitter look for a target. */
  朝锁定目标发射 = 0,
  角色朝向分布发射 = 1,
  随机角度发射 = 2,
  /** Spread around the direction of the bullet that called this second stage. */
  二段子弹朝向分布发射 = 3,
  地图固定角度分布发射 = 4,
}

/** When a bullet returns to its owner; at its end it always does. */
export enum FLY_HUISHOU_MODEL {
  销毁回收 = 0,
  命中回收 = 1,
  距离回收 = 2,
  时间回收 = 3,
}

export enum FIND_TARGET_TYPE {
  离绑定角色最近 = 0,
  离当前子弹最近 = 1,
}

/** How a bullet follows its target: degrees a second, and how much these grow per second. */
export class autofindtarget {
  findTargetType = FIND_TARGET_TYPE.离绑定角色最近;
  /** While its target lives it touches nobody else. */
  isLockEntityCollider = false;
  /** 0: it faces the target at once. */
  lockAngleSpeed = 180;
  lockAngleSpeedAdd = 180;
}

/** How a bullet comes back to its owner. */
export class feixinghuishou {
  model = FLY_HUISHOU_MODEL.销毁回收;
  hit = 1;
  dis = 1;
  time = 1;
  span = 800;
  spanAdd = 0;
  /** It strikes on its way back too. */
  isOpenCollider = true;
}

/** Flying bullets: swords, arrows, balls and birds. */
export class feixingprop extends baseprop {
  lifeTime = 5000;
  count = 1;
  /** Milliseconds between two bullets of a firing. */
  interval = 0;
  /** px a second, and how much these grow per second. */
  span = 800;
  spanAdd = 0;
  minSpan = 0;
  /** px after which it stops and stays there; 0: it flies on. */
  maxDis = 0;
  flyModel = FLY_MODEL.命中销毁;
  tansheCheckDis = 300;
  kickCount = 5;
  hitCount = 1;
  /** It bounces off the edges of the view. */
  isViewKick = false;
  /** If false, it ends at the edge of the view. */
  isCanOutBound = true;
  /** Its picture is turned in the direction of its flight. */
  isSyncAngle = true;
  createModel = FLY_CREATE_MODEL.随机角度发射;
  /** One entry per bullet; without one the angle is 0, and the bullet flies straight. */
  angles: readonly number[] = [0];
  angleSpeedCfg: readonly { readonly angleSpeed: number; readonly angleSpeedAdd: number }[] = [];
  autofindtarget: autofindtarget | undefined;
  huishou: feixinghuishou | undefined;
}

export const homing = (values: Partial<autofindtarget> = {}): autofindtarget =>
  Object.assign(new autofindtarget(), values);
export const recall = (values: Partial<feixinghuishou> = {}): feixinghuishou =>
  Object.assign(new feixinghuishou(), values);

/** Fires at the nearest foe within reach. */
export const aimed = (triggerDis = 620) => ({
  createModel: FLY_CREATE_MODEL.朝锁定目标发射,
  isCheckTriggerDis: true,
  triggerDis,
});
