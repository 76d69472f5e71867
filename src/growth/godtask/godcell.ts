import { button } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { GodLevel } from '#growth/godtask/godtaskmanager';
import { colour, heading } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A god in the strip above the altar. */
export class godcell extends basecomponent {
  img_god!: Sprite;
  node_chosen!: Node;
  text_name!: Label;

  show({ godIcon, name }: GodLevel, isReached: boolean, isChosen: boolean, press: () => void): void {
    this.img_god.picture = `ui/fengshen/${godIcon}`;
    this.img_god.grey = !isReached;
    this.text_name.text = name;
    this.node_chosen.active = isChosen;
    this.onPress(this.node, press);
  }
}

export const godCell = () =>
  button(
    'cellButtom',
    { size: [116, 116], with: part(godcell) },
    sprite('node_chosen', 'effect/ring', { at: [0, 12], size: [108, 108], color: colour.straw }),
    sprite('img_god', '', { at: [0, 12], size: [78, 78] }),
    heading('text_name', '', { at: [0, -44], size: [112, 28], fontSize: 21 }),
  );
