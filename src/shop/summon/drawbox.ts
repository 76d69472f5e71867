import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { fieldTypes, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { bar, nightText, paperText, sheet } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';

/** A box that fills up with draws. If it was filled several times, it can be opened as often. */
export class drawbox extends basecomponent {
  btn_box!: Button;
  bar_box!: ProgressBar;
  text_bar!: Label;
  text_boxnum!: Label;

  show(count: number, size: number): void {
    const boxes = Math.floor(count / size);
    this.text_bar.text = `${count}/${size}`;
    this.bar_box.progress = Math.min(1, count / size);
    this.text_boxnum.text = boxes ? `x${boxes}` : '';
    showRedPoint(this.btn_box.node, [42, 38], boxes > 0);
  }
}

fieldTypes.box = drawbox;

/** Named `box_...` it fills the field of the same name. `icon`: the picture of the box. */
export const drawBox = (name: string, title: string, icon: string, place: Place): Node =>
  sheet(
    name,
    [640, 112],
    { ...place, with: part(drawbox) },
    sprite(
      'btn_box',
      `plate/${icon}`,
      { at: [-256, 2], size: [92, 92], with: part(Button) },
      nightText('text_boxnum', '', { at: [26, -30], fontSize: 24, bold: true }),
    ),
    paperText('', title, { at: [-190, 24], anchor: [0, 0.5], fontSize: 24, bold: true }),
    paperText('text_bar', '', { at: [296, 24], anchor: [1, 0.5], fontSize: 24, bold: true }),
    bar('bar_box', 'gold', { at: [53, -18], width: 486 }),
  );
