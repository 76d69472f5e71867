import type { SkillFace } from '#battle/picks/skillface';
import { SKILL_TYPE } from '#battle/world/gatherdefine';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, node, type Place, part, sprite } from '#engine/prefab';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The shape shows the kind: active skills are round, passive ones notched, battle items square. */
const grounds = { [SKILL_TYPE.NONE]: 'ui/ground/2', [SKILL_TYPE.bei_dong]: 'ui/plate/4' };
const [ACTIVE, LAST] = ['ui/disc/3', 'ui/disc/7'];
const LAST_PASSIVE = 'ui/plate/7';

/** A skill's picture on the ground of its kind; at its last level the ground is gold. */
export class skillmedal extends basecomponent {
  img_ground!: Sprite;
  img_icon!: Sprite;

  show({ type, picture, isLast }: Pick<SkillFace, 'type' | 'picture' | 'isLast'>): void {
    const isPassive = type === SKILL_TYPE.bei_dong;
    const ground = isLast ? (isPassive ? LAST_PASSIVE : LAST) : (grounds[type as keyof typeof grounds] ?? ACTIVE);
    this.img_ground.picture = ground;
    this.img_icon.picture = picture;
  }
}

fieldTypes.medal = skillmedal;

/** Named `medal_...` it fills the field of the same name. */
export const skillMedal = (name: string, size: number, place: Place = {}): Node =>
  node(
    name,
    { size: [size, size], ...place, with: [part(skillmedal), ...[place.with ?? []].flat()] },
    sprite('img_ground', ACTIVE, { size: [size, size] }),
    sprite('img_icon', '', { size: [0.8 * size, 0.8 * size] }),
  );
