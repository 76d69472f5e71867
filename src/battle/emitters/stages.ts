import { BULLET_PARENT_TYPE, SECTION_FIRE_OPPO, type sectionfire } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { DINGDIAN_CREATE_TYPE, type dingdianprop } from '#battle/emitters/dingdianprop';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { type FirePrefab, fire, section } from '#battle/emitters/fireprefab';
import type { yuandiprop } from '#battle/emitters/yuandiprop';

// Second stages that many skills have.

/** Strikes once all around its place. */
export const burst = (look: string, radius: number, record: Partial<yuandiprop> = {}): FirePrefab =>
  fire(fire_yuandi, { node_bullet: circle(look, radius), lifeTime: 300, isFollow: false, fireCount: 1, ...record });

/** Stays on the ground, and strikes foes on it every half a second. */
export const patch = (look: string, radius: number, lifeTime: number, record: Partial<dingdianprop> = {}): FirePrefab =>
  fire(fire_dingdian, {
    node_bullet: circle(look, radius),
    parentType: BULLET_PARENT_TYPE.地图底层,
    createType: DINGDIAN_CREATE_TYPE.固定坐标,
    lifeTime,
    hurtDelay: 500,
    fireCount: 1,
    ...record,
  });

/** Another emitter, so many ms after each firing. */
export const after = (ms: number, prefab: FirePrefab): sectionfire =>
  section(prefab, { sectionFireOppo: SECTION_FIRE_OPPO.发射器触发时触发, firstTiggerTime: ms });
