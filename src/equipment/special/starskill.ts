import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, node, type Place, part, richtext, sprite } from '#engine/prefab';
import type { RichText } from '#engine/text/richtext';
import type { StarSkill } from '#equipment/special/specialequipmanager';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lightMarks, marks } from '#ui/nodes/marks';

const hex = (color: number) => color.toString(16).padStart(6, '0');
const [DARK, GREEN, GREY] = [hex(colour.brown), hex(colour.green), '6c6c6c'];

/** A skill of special equipment under the stars that it takes; grey until they are there. */
export class starskill extends basecomponent {
  img_ground!: Sprite;
  node_stars!: Node;
  text_desc!: RichText;

  show(skill: StarSkill | undefined): void {
    this.active = !!skill;
    if (!skill) return;
    const { star, desc, isActive } = skill;
    lightMarks(this.node_stars, star);
    this.img_ground.grey = !isActive;
    this.text_desc.text = isActive
      ? text(400332, DARK, desc, GREEN, text(400319))
      : text(400332, GREY, desc, GREY, text(400320));
  }
}

fieldTypes.skill = starskill;

/** Named `skill_...` it fills the field of the same name. */
export const starSkill = (name: string, place: Place): Node =>
  node(
    name,
    { size: [640, 40], ...place, with: part(starskill) },
    sprite('img_ground', 'ui/row/light', { size: [640, 38] }),
    marks('node_stars', 5, 18, { at: [-262, 0] }),
    richtext('text_desc', '', { at: [-210, 0], anchor: [0, 0.5], size: [520, 30], fontSize: 21 }),
  );
