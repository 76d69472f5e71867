import { type BulletNode, circle } from '#battle/emitters/bulletnode';
import type { FirePrefab } from '#battle/emitters/fireprefab';
import { BULLET_WARN_TYPE } from '#data/commondefine';

export enum BULLET_PARENT_TYPE {
  地图底层 = 0,
  地图顶层 = 1,
}

/** When a second stage begins. */
export enum SECTION_FIRE_OPPO {
  子弹生成时触发 = 0,
  子弹命中后触发 = 1,
  子弹销毁时触发 = 2,
  发射器触发时触发 = 3,
  发射器销毁时触发 = 4,
}

export enum SECTION_FIRE_POS {
  绑定角色原点 = 0,
  当前子弹原点 = 1,
  命中目标原点 = 2,
}

export enum FIRE_TARGET_TYPE {
  敌方 = 0,
  友方 = 1,
}

/** A second stage: another emitter that a bullet or the emitter itself calls. Chances and factors in ten-thousandths. */
export class sectionfire {
  prefab_fire: FirePrefab | undefined;
  sectionFireID = 0;
  tiggerRate = 10000;
  sectionFireOppo = SECTION_FIRE_OPPO.子弹销毁时触发;
  sectionFirePos = SECTION_FIRE_POS.当前子弹原点;
  /** Milliseconds until it begins, and between its repetitions. */
  firstTiggerTime = 0;
  tiggerDelay = 0;
  tiggerCount = 1;
  /** Share of the damage of the stage before. */
  dmgFactor = 10000;
}

/**
 * One record of a fire prefab: how an emitter works, with the fields that all kinds have. A skill names its record by
 * `id`. Times in ms, ways in px, angles in degrees.
 */
export class baseprop {
  id = 0;
  firstTiggerTime = 0;
  triggerTime = 2000;
  /** Firings after which the emitter is removed; 0: never. */
  fireCount = 0;
  node_bullet: BulletNode = circle('', 0);
  scale = 1;
  repel = 0;
  /** If false, a hit pushes and gives buffs, but does no damage. */
  isCheckDamage = true;
  parentType = BULLET_PARENT_TYPE.地图顶层;
  /** It fires only while a foe is within `triggerDis`. */
  isCheckTriggerDis = false;
  triggerDis = 200;
  /** Height at which bullets begin, as a share of the owner's height. */
  anchorY = 0.5;
  createOffsetPos = { x: 0, y: 0 };
  /** For bullets that stay in place: ms between two strikes on somebody in contact; 0: one strike per contact. */
  hurtDelay = 0;
  isOpenWarn = false;
  warnType = BULLET_WARN_TYPE.圆形;
  warnSize = { width: 100, height: 100 };
  warnTime = 2000;
  sectionFire: sectionfire | undefined;
}
