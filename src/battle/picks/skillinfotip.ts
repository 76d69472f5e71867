import type { skillmedal } from '#battle/picks/skillmedal';
import { SKILL_TYPE } from '#battle/world/gatherdefine';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/skillinfotip': skillinfotip;
  }
}

/** Explains one level of a battle skill. */
export class skillinfotip extends basetip {
  medal_skill!: skillmedal;
  label_name!: Label;
  label_type!: Label;
  label_msg!: RichText;
  img_type!: Sprite;

  override receive({ type, name, desc, folder, icon }: Row<'skill'>): void {
    const isActive = type === SKILL_TYPE.zhu_dong;
    this.medal_skill.show({ type, picture: `icon/${folder}/${icon}`, isLast: false });
    this.img_type.picture = isActive ? 'ui/tag/3' : 'ui/tag/4';
    this.label_type.text = text(isActive ? 411635 : 411636);
    this.label_name.text = name;
    this.label_msg.text = desc;
  }
}
