import { text } from '#data/text';
import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, nested, node, type Place, part, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { pictures } from '#modes/tower/pictures';
import { towermanager } from '#modes/tower/towermanager';
import { colour, iconButton, thinOutline } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { tipsmanager } from '#ui/popups/tipsmanager';

const KNOTS = 4;
const STEP = 108;
/** The knot of the floor that comes next. */
const NEXT = 2;

const towers = towermanager.instance;

/** The way up to the next special prize, a knot each floor; the chest at its end opens the list of them. */
export class towerstring extends basecomponent {
  node_knots!: Node;
  img_next!: Sprite;
  img_rays!: Sprite;
  btn_zhuiji!: Button;
  text_prelay!: Label;
  text_nextlay!: Label;

  show(type: number): void {
    const { floor } = towers.getTowerDB(type);
    const target = towers.prizesLeft(type)[0]?.floor ?? 0;
    this.text_prelay.text = floor;
    this.text_prelay.color = floor >= target ? colour.gain : colour.loss;
    this.text_nextlay.text = text(203729, target);
    this.node_knots.children.forEach((knot, i) => {
      const number = floor + 1 + i - NEXT;
      knot.active = !!towers.floorAt(type, number);
      knot.getComponent(Sprite)!.picture = `ui/disc/${i < NEXT ? 2 : i === NEXT ? 7 : 1}`;
      knot.find('text')!.getComponent(Label)!.text = number;
    });
    this.img_next.node.active = !!towers.nextFloor(type);
    this.btn_zhuiji.node.active = this.img_rays.node.active = target > 0;
    this.onPress(this.btn_zhuiji, () => tipsmanager.instance.showTowerRewardTip(type));
    showRedPoint(this.btn_zhuiji.node, [54, 44], towers.isCanGetReward(type));
  }
}

fieldTypes.string = towerstring;

const knot = (_: unknown, i: number) =>
  sprite(
    'knot',
    'ui/disc/1',
    { at: [0, i * STEP], size: i === NEXT ? [76, 76] : [56, 56] },
    label('text', '', { at: [0, 1], fontSize: i === NEXT ? 32 : 24, bold: true, outline: thinOutline }),
  );

/** Its place is that of the lowest knot. */
export const towerString = (name: string, place: Place): Node =>
  nested(
    name,
    () =>
      node(
        'string',
        { with: part(towerstring) },
        sprite('', 'ui/bar/back', { at: [0, 2 * STEP], size: [4 * STEP + 50, 16], angle: 90 }),
        sprite('', 'ui/bar/gold', { at: [0, 0.75 * STEP], size: [1.5 * STEP, 9], angle: 90 }),
        sprite('img_next', 'effect/glow', {
          at: [0, NEXT * STEP],
          size: [150, 150],
          color: colour.straw,
          opacity: 170,
        }),
        node('node_knots', {}, ...Array.from({ length: KNOTS }, knot)),
        sprite('img_rays', 'effect/rays', {
          at: [0, 4 * STEP + 44],
          size: [230, 230],
          color: colour.straw,
          opacity: 190,
        }),
        iconButton(
          'btn_zhuiji',
          pictures.chest,
          { at: [0, 4 * STEP + 50], size: [126, 102] },
          sprite('', 'ui/pill/dark', { at: [0, -68], size: [134, 40] }),
          row(
            'row',
            { at: [0, -67], anchor: [0.5, 0.5] },
            label('text_prelay', '', { fontSize: 23, bold: true }),
            label('text_nextlay', '', { fontSize: 23, bold: true, color: colour.straw }),
          ),
        ),
      ),
    place,
  );
