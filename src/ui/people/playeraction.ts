import { text } from '#data/text';
import { Layout } from '#engine/layout/layout';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lockButton } from '#ui/nodes/lockbutton';

/** What can be done with a player in a list; without `press` it is done. */
export interface PlayerAction {
  text: string | number;
  /** Name of an icon before the text. */
  icon?: string;
  press?: () => void;
  /** Events that answer the press: the button waits for them. */
  answers?: readonly string[];
}

/** A small button, or a dark plate that says what was done. */
export class playeraction extends basecomponent {
  btn_action!: Button;
  img_ground!: Sprite;
  img_sign!: Sprite;
  text_action!: Label;

  show(action: PlayerAction | undefined): void {
    this.node.active = !!action;
    if (!action) return;
    const { icon, press, answers } = action;
    this.btn_action.enabled = !!press;
    this.img_ground.picture = press ? 'ui/button/small/jade' : 'ui/pill/dark';
    this.img_ground.node.setSize(WIDTH, press ? 58 : 44);
    this.img_sign.node.active = !!icon;
    if (icon) this.img_sign.picture = `icon/item/${icon}@${press ? 'brown' : 'gold'}`;
    this.text_action.text = text(action.text);
    this.text_action.color = press ? colour.onJade : colour.straw;
    this.onPress(this.btn_action, () => {
      if (answers) lockButton(this.btn_action, answers);
      press?.();
    });
  }
}

fieldTypes.action = playeraction;

const WIDTH = 122;

/** Named `action_...` it is bound; 122 wide. */
export const actionSpot = (name: string, place: Place): ReturnType<typeof node> =>
  nested(
    name,
    () =>
      node(
        '',
        { size: [WIDTH, 80], with: [part(playeraction)] },
        node(
          'btn_action',
          { size: [WIDTH, 80], with: part(Button) },
          sprite('img_ground', 'ui/pill/dark', { size: [WIDTH, 44] }),
          node(
            '',
            { at: [0, 2], size: [0, 34], with: part(Layout, { type: 'row', resize: 'container', spacingX: 4 }) },
            sprite('img_sign', '', { size: [32, 32] }),
            label('text_action', '', { fontSize: 22, bold: true }),
          ),
        ),
      ),
    place,
  );
