import { baseprop } from '#battle/emitters/baseprop';

/** What becomes of a bullet that hits. */
export enum FLY_MODEL {
  命中销毁 = 0,
  /** Off whom it hits, `kickCount` times. */
  回弹 = 1,
  /** Through `hitCount` foes. */
  穿透 = 2,
  /** From one to the next, `hitCount` foes within `tansheCheckDis` of one another. */
  弹射 = 3,
}

export enum FLY_CREATE_MODEL {
  /** Needs `isCheckTriggerDis`: only then does the emitter look for a target. */
  朝锁定目标发射 = 0,
  角色朝向分布发射 = 1,
  随机角度发射 = 2,
  /** About the way of the bullet that called this second stage. */
  二段子弹朝向分布发射 = 3,
  地图固定角度分布发射 = 4,
}

/** When a bullet comes back, besides at its end. */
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

/** How a bullet follows its target; degrees a second, and what is gained of them a second. */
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

/** Flying: swords, arrows, balls and birds. */
export class feixingprop extends baseprop {
  lifeTime = 5000;
  count = 1;
  /** Between two bullets of a firing. */
  interval = 0;
  /** px a second, and what is gained of them a second. */
  span = 800;
  spanAdd = 0;
  minSpan = 0;
  /** It stays where it is after so many px; 0: it flies on. */
  maxDis = 0;
  flyModel = FLY_MODEL.命中销毁;
  tansheCheckDis = 300;
  kickCount = 5;
  hitCount = 1;
  /** It bounces off the edges of the view. */
  isViewKick = false;
  /** Otherwise it ends there. */
  isCanOutBound = true;
  /** Turned like its way. */
  isSyncAngle = true;
  createModel = FLY_CREATE_MODEL.随机角度发射;
  /** A bullet each; one without an entry has 0, and flies straight. */
  angles: readonly number[] = [0];
  angleSpeedCfg: readonly { readonly angleSpeed: number; readonly angleSpeedAdd: number }[] = [];
  autofindtarget: autofindtarget | undefined;
  huishou: feixinghuishou | undefined;
}

export const homing = (values: Partial<autofindtarget> = {}): autofindtarget =>
  Object.assign(new autofindtarget(), values);
export const recall = (values: Partial<feixinghuishou> = {}): feixinghuishou =>
  Object.assign(new feixinghuishou(), values);

/** At the nearest foe within reach. */
export const aimed = (triggerDis = 620) => ({
  createModel: FLY_CREATE_MODEL.朝锁定目标发射,
  isCheckTriggerDis: true,
  triggerDis,
});
