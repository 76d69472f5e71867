import { text } from '#data/text';
import type { Node } from '#engine/node';
import { fieldTypes, nested, node, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { equipmanager } from '#equipment/gear/equipmanager';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { fact } from '#equipment/gear/training/piecestage';
import { nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Level, grade and description of the piece in a slot. */
export class gearfacts extends basecomponent {
  text_level!: Label;
  text_grade!: Label;
  text_desc!: Label;

  show({ level, equip: piece }: equipslotdata): void {
    this.text_level.text = `${level}/${equipmanager.instance.getEquipMaxLevel()}`;
    this.text_grade.text = `${piece!.equipGrade}${text(411114)}`;
    this.text_desc.text = piece!.getBase().instruction;
  }
}

fieldTypes.facts = gearfacts;

/** For the plate of a `pieceStage`; named `facts_...` it fills the field of the same name. */
export const gearFacts = (name: string): Node =>
  nested(name, () =>
    node(
      name,
      { with: part(gearfacts) },
      fact('text_level', 411107, 14),
      fact('text_grade', 411108, -18),
      nightText('text_desc', '', { at: [0, -46], size: [300, 28], fontSize: 20, opacity: 210 }),
    ),
  );
