import { clientdb } from '#data/tables/clientdb';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { bestGrowth } from '#heroes/power/growths';
import { colour, paperText, smallGoldButton } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { systemmanager } from '#ui/systems/systemmanager';

/** Ways to goods, for a hero who can't grow by what there is: the first where some wait, or the last. */
const SOURCES = [33, 46, 4];

/** The one thing that helps most now, and the way there. */
export class counsel extends basecomponent {
  img_way!: Sprite;
  text_way!: Label;
  text_gain!: Label;
  text_why!: Label;
  btn_way!: Button;

  show(follow: (wayID: number) => void): void {
    const growth = bestGrowth();
    const way = growth?.way ?? source();
    this.img_way.picture = `icon/${way.folder}/${way.code}`;
    this.text_way.text = way.name;
    this.text_gain.text = growth ? `战力 +${commontool.instance.intToString(growth.power)}` : '';
    this.text_why.text = way.systemDesc;
    this.onPress(this.btn_way, () => follow(way.ID));
    this.active = true;
    this.node.scale = 0.6;
    tween(this.node).to(0.3, { scale: 1 }, { ease: 'backOut' }).start();
  }
}

function source() {
  const ways = SOURCES.map((id) => clientdb.instance.getData('obtainway')![id]);
  return ways.find(({ jump }) => systemmanager.instance.isRedPoint(jump)) ?? ways.at(-1)!;
}

fieldTypes.counsel = counsel;

/** Named `counsel_...` it is bound; it shows once it has something to say. */
export const counselRow = (name: string, place: Place): Node =>
  sprite(
    name,
    'ui/row/chosen',
    { size: [630, 128], ...place, active: false, with: part(counsel) },
    sprite('', 'ui/ground/5', { at: [-254, 0], size: [88, 88] }),
    sprite('img_way', '', { at: [-254, 0], size: [66, 66] }),
    paperText('text_way', '', { at: [-196, 26], anchor: [0, 0.5], size: [160, 38], fontSize: 28, bold: true }),
    label('text_gain', '', { at: [150, 26], anchor: [1, 0.5], fontSize: 26, bold: true, color: colour.green }),
    paperText('text_why', '', { at: [-196, -22], anchor: [0, 0.5], size: [352, 56], overflow: 'wrap', fontSize: 21 }),
    smallGoldButton('btn_way', '前往', { at: [228, 0], width: 140 }),
  );
