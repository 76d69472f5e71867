import { button, scroll } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { colour, iconButton, paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';

const WIDTH = 290;
const ROW = 52;

class choice extends basecomponent {
  text_choice!: Label;
}

/** One of several choices; a press shows them all. */
export class choicebutton extends basecomponent {
  btn_choose!: Button;
  btn_away!: Button;
  text_chosen!: Label;
  img_row!: Sprite;
  node_list!: Node;
  lv_choices!: pxlistview;
  chosen = 0;
  /** Called when the player has chosen another one. */
  changed = (): void => {};
  #choices: readonly string[] = [];

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_choose, () => this.#open(!this.node_list.active));
    this.onPress(this.btn_away, () => this.#open(false));
    this.#open(false);
  }

  override onDisable(): void {
    super.onDisable();
    this.#open(false);
  }

  show(choices: readonly string[], chosen: number): void {
    this.#choices = choices;
    this.chosen = chosen;
    this.text_chosen.text = choices[chosen];
  }

  #open(open: boolean): void {
    this.node_list.active = open;
    this.img_row.node.angle = open ? 180 : 0;
    if (!open) return;
    this.lv_choices.show(this.#choices, choice, (cell, text, index) => {
      cell.text_choice.text = text;
      cell.text_choice.color = index === this.chosen ? colour.cinnabar : colour.brown;
      this.onPress(cell.node, () => {
        this.show(this.#choices, index);
        this.#open(false);
        this.changed();
      });
    });
    this.lv_choices.scrollToItem(Math.max(0, this.chosen - 2));
  }
}

fieldTypes.choice = choicebutton;

const cell = () =>
  button(
    'choice',
    { size: [WIDTH, ROW], with: part(choice) },
    paperText('text_choice', '', { size: [WIDTH - 40, 34], fontSize: 24 }),
    sprite('', 'ui/line/thin', { at: [0, -ROW / 2], size: [WIDTH - 40, 2] }),
  );

/** Named `choice_...` it fills the field of the same name. Its open list only covers nodes added before it. */
export const choiceButton = (name: string, place: Place): Node =>
  nested(
    name,
    () =>
      node(
        name,
        { with: part(choicebutton) },
        iconButton(
          'btn_choose',
          'ui/row/light',
          { size: [WIDTH, 56] },
          paperText('text_chosen', '', { at: [-16, 0], size: [WIDTH - 80, 34], fontSize: 24, bold: true }),
          sprite('img_row', 'ui/arrow/down', { at: [WIDTH / 2 - 32, 0], size: [32, 32] }),
        ),
        node(
          'node_list',
          {},
          button('btn_away', { size: [2000, 3000], zoom: 1 }),
          sprite('', 'ui/panel/inner', { at: [0, -190], size: [WIDTH + 12, 320] }),
          scroll('lv_choices', { at: [0, -190], size: [WIDTH, 5.8 * ROW], as: pxlistview, cell }),
        ),
      ),
    place,
  );
