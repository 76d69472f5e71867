import { text } from '#data/text';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Something that can be done with a player in a list, like a friend request. Without `press` it is already done. */
export interface PlayerAction {
  text: string | number;
  /** Name of an icon before the text. */
  icon?: string;
  /** Returns false if no request was sent. */
  press?: () => unknown;
  /** It can't be done now: the button is grey. */
  isOff?: boolean;
}

/** A small button, or a dark label if the action is done. */
export class playeraction extends basecomponent {
  btn_action!: Button;
  img_ground!: Sprite;
  img_sign!: Sprite;
  text_action!: Label;
  node_words!: Node;
  /** The player has pressed, and the action isn't done yet. */
  #isPressed = false;

  /** Returns true if the action that the player has pressed here is now done. */
  show(action: PlayerAction | undefined): boolean {
    const isDone = this.#isPressed && !!action && !action.press;
    this.#isPressed = false;
    this.node.active = !!action;
    if (!action) return false;
    const { icon, press, isOff = false } = action;
    const isButton = !!press || isOff;
    this.btn_action.enabled = !!press;
    this.img_ground.picture = isButton ? 'ui/button/small/jade' : 'ui/pill/dark';
    this.img_ground.node.setSize(WIDTH, isButton ? 58 : 44);
    this.img_ground.grey = isOff;
    this.img_sign.node.active = !!icon;
    if (icon) this.img_sign.picture = `icon/item/${icon}@${isButton ? 'brown' : 'gold'}`;
    this.text_action.text = text(action.text);
    this.text_action.color = isButton ? colour.onJade : colour.straw;
    const line = this.node_words;
    line.getComponent(Layout)!.apply();
    line.scale = Math.min(1, (WIDTH - 32) / line.width);
    this.onPress(this.btn_action, () => {
      this.#isPressed = press?.() !== false;
    });
    return isDone;
  }

  /** The icon jumps, and a spark flies to the player for whom it was done. */
  flyTo(person: Node, arrived = () => {}): void {
    const { node: sign } = this.img_sign;
    const { x, y } = person.worldPosition;
    const spark = this.node.add(sprite('spark', 'effect/spark', { size: [60, 60], color: colour.straw }));
    tween(sign).to(0.15, { scale: 1.5 }, { ease: 'quadOut' }).to(0.25, { scale: 1 }, { ease: 'backOut' }).start();
    tween(spark)
      .to(0.45, this.node.toLocal(x, y), { ease: 'sineIn' })
      .call(() => {
        spark.destroy();
        arrived();
      })
      .start();
  }
}

fieldTypes.action = playeraction;

const WIDTH = 122;

/** 122 wide. Named `action_...` it fills the field of the same name. */
export const actionSpot = (name: string, place: Place): Node =>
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
            'node_words',
            { at: [0, 2], size: [0, 34], with: part(Layout, { type: 'row', resize: 'container', spacingX: 4 }) },
            sprite('img_sign', '', { size: [32, 32] }),
            label('text_action', '', { fontSize: 22, bold: true }),
          ),
        ),
      ),
    place,
  );
