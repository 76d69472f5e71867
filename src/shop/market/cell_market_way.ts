import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { colour, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { systemmanager } from '#ui/systems/systemmanager';

/** A door in the market, with its name and a description. */
export class cell_market_way extends basecomponent {
  img_icon!: Sprite;
  text_name!: Label;
  text_about!: Label;

  setData({ ID, jump, code, name, systemDesc }: Row<'obtainway'>): void {
    this.img_icon.picture = `figure/${code}@gold`;
    this.text_name.text = name;
    this.text_about.text = systemDesc;
    this.onPress(this.node.getComponent(Button)!, () => obtainmanager.instance.gotoViewByObtainWayID(ID));
    showRedPoint(this.node, [142, 44], systemmanager.instance.isRedPoint(jump));
  }
}

export const marketWayCell = (): Node =>
  sprite(
    'cell_market_way',
    'ui/row/light',
    { size: [312, 112], with: [part(Button), part(cell_market_way)] },
    sprite('', 'effect/glow', { at: [-112, 0], size: [112, 104], color: colour.gold, opacity: 150 }),
    sprite('img_icon', '', { at: [-112, 0], size: [76, 76] }),
    paperText('text_name', '', { at: [-62, 24], anchor: [0, 0.5], size: [206, 38], fontSize: 28, bold: true }),
    paperText('text_about', '', { at: [-62, -20], anchor: [0, 0.5], size: [206, 54], overflow: 'wrap', fontSize: 20 }),
  );
