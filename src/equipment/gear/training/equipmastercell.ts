import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { node, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { type EQUIP_MASTER, measures } from '#equipment/gear/bonuses';
import type { equipdata } from '#equipment/gear/equipdata';
import { bar, colour, paperText } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

/** How far a piece is on the way to the master's next stage. */
export class equipmastercell extends basecomponent {
  icon_piece!: c_icon;
  text_name!: Label;
  text_level!: Label;
  text_share!: Label;
  bar_share!: ProgressBar;

  setData(piece: equipdata | undefined, kind: EQUIP_MASTER, name: number, target: number): void {
    const reached = piece ? measures[kind](piece) : 0;
    if (piece) this.icon_piece.setItem(piece);
    else this.icon_piece.showAdd();
    this.icon_piece.setNoClicking();
    this.text_name.text = piece?.getBase().name ?? '';
    this.text_name.color = uihelper.instance.getLabelColorByQuality(piece?.getQuality() ?? 1);
    this.text_level.text = text(name) + text(200012, reached);
    this.bar_share.progress = Math.min(1, reached / target);
    this.text_share.text = `${reached}/${target}`;
  }
}

export const masterCell = (x: number): Node =>
  node(
    'equipmastercell',
    { at: [x, 0], size: [140, 220], with: part(equipmastercell) },
    itemIcon('icon_piece', { at: [0, 52] }),
    paperText('text_name', '', { at: [0, -16], size: [138, 28], fontSize: 20, bold: true }),
    paperText('text_level', '', { at: [0, -46], size: [138, 28], fontSize: 20 }),
    bar(
      'bar_share',
      'jade',
      { at: [0, -80], width: 132, height: 28 },
      paperText('text_share', '', { size: [120, 26], fontSize: 20, bold: true, color: colour.cream }),
    ),
  );
