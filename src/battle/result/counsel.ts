import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { bestGrowths } from '#heroes/power/growths';
import { colour, paperText, smallGoldButton, smallJadeButton } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import type { basetip } from '#ui/popups/basetip';
import { systemmanager } from '#ui/systems/systemmanager';

/** Obtain ways to more goods: first those with a red point, then the others from last to first. */
const SOURCES = [33, 46, 4];

interface Advice {
  way: Row<'obtainway'>;
  /** Power that the hero would gain there. */
  power?: number;
}

/** The `count` best ways to get stronger now, the best first. */
export function adviceNow(count: number): Advice[] {
  const sources = SOURCES.map((id) => ({ way: clientdb.instance.getData('obtainway')![id] }));
  const waits = ({ way }: Advice) => systemmanager.instance.isRedPoint(way.jump);
  const others = sources.filter((source) => !waits(source)).reverse();
  return [...bestGrowths(count), ...sources.filter(waits), ...others].slice(0, count);
}

/** Closes a popup, which leads home, and goes on from there by an obtain way. */
export function leaveBy(popup: basetip, way: number): void {
  popup.hide();
  obtainmanager.instance.gotoViewByObtainWayID(way);
}

/** A way to get stronger, and a button that leads there. */
export class counsel extends basecomponent {
  img_way!: Sprite;
  text_way!: Label;
  text_gain!: Label;
  text_why!: Label;
  btn_way!: Button;

  show({ way, power }: Advice, popup: basetip): void {
    this.img_way.picture = `icon/${way.folder}/${way.code}`;
    this.text_way.text = way.name;
    this.text_gain.text = power ? `战力 +${commontool.instance.intToString(power)}` : '';
    this.text_why.text = way.systemDesc;
    this.onPress(this.btn_way, () => leaveBy(popup, way.ID));
    this.active = true;
    this.node.scale = 0.6;
    tween(this.node).to(0.3, { scale: 1 }, { ease: 'backOut' }).start();
  }
}

fieldTypes.counsel = counsel;

/** Named `counsel_...` it fills the field of the same name; hidden until `show`. `isBest`: with the gold button. */
export const counselRow = (name: string, place: Place, isBest = true): Node =>
  sprite(
    name,
    `ui/row/${isBest ? 'chosen' : 'light'}`,
    { size: [630, 128], ...place, active: false, with: part(counsel) },
    sprite('', 'ui/ground/5', { at: [-254, 0], size: [88, 88] }),
    sprite('img_way', '', { at: [-254, 0], size: [66, 66] }),
    paperText('text_way', '', { at: [-196, 26], anchor: [0, 0.5], size: [160, 38], fontSize: 28, bold: true }),
    label('text_gain', '', { at: [150, 26], anchor: [1, 0.5], fontSize: 26, bold: true, color: colour.green }),
    paperText('text_why', '', { at: [-196, -22], anchor: [0, 0.5], size: [352, 56], overflow: 'wrap', fontSize: 21 }),
    (isBest ? smallGoldButton : smallJadeButton)('btn_way', '前往', { at: [228, 0], width: 140 }),
  );
