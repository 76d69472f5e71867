import { button } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { faceOf, rowOf } from '#modes/formation/foes';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import { colour, thinOutline } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A stage of the ladder, with the face of its foes' leader. */
export class limitbattlecell extends basecomponent {
  img_bg!: Sprite;
  img_face!: Sprite;
  img_tick!: Sprite;
  img_chosen!: Sprite;
  text_number!: Label;

  show(stage: number, leader: soldiercfg, isCleared: boolean, isChosen: boolean): void {
    this.img_bg.picture = `ui/disc/${rowOf(leader).quality}`;
    this.img_face.picture = faceOf(leader);
    this.img_bg.grey = this.img_face.grey = isCleared;
    this.img_tick.node.active = isCleared;
    this.img_chosen.node.active = isChosen;
    this.text_number.text = stage;
  }
}

export const stageFace = (): Node =>
  button(
    'stage',
    { size: [110, 128], with: part(limitbattlecell) },
    sprite('img_chosen', 'ui/row/chosen', { size: [110, 128] }),
    sprite('img_bg', 'ui/disc/3', { at: [0, 10], size: [96, 96] }),
    sprite('img_face', '', { at: [0, 10], size: [84, 84] }),
    sprite('img_tick', 'ui/mark/tick', { at: [34, -22], size: [40, 40] }),
    label('text_number', '', { at: [0, -50], fontSize: 24, bold: true, color: colour.cream, outline: thinOutline }),
  );
