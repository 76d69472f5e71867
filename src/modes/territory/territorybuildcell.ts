import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { row } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { houseOf } from '#modes/territory/pictures';
import type { Building } from '#modes/territory/territorymanager';
import { Server } from '#net/link/csdefmanager';
import { colour, goldButton, jadeButton, paperText } from '#ui/blocks';
import { lacking, spendOn } from '#ui/growth/spend';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { ACTION } from '#ui/rewards/rewardcell';
import { uihelper } from '#ui/uihelper';

/** A building, what it makes, and what its next level would bring. */
export class territorybuildcell extends basecomponent {
  img_icon!: Sprite;
  icon_item!: c_icon;
  text_prelv!: Label;
  text_preitem!: Label;
  img_tolv!: Sprite;
  img_toitem!: Sprite;
  text_nextlv!: Label;
  text_nextitem!: Label;
  text_lock!: Label;
  text_max!: Label;
  btn_lock!: Button;
  btn_uplv!: Button;
  node_cost!: Node;
  img_uplvitem!: Sprite;
  text_uplvcost!: Label;

  setData({ id, level, row: now, next, product }: Building): void {
    const isReached = !!next && next.lockLv <= playerdata.instance.getLevel();
    this.img_icon.picture = houseOf(id);
    this.img_icon.grey = !level;
    this.icon_item.setItemId(product);
    this.text_prelv.text = text(101258) + level;
    this.text_preitem.text = level && commontool.instance.intToString(now.rewardNum);
    const ahead = [this.text_nextlv, this.text_nextitem, this.img_tolv, this.img_toitem];
    for (const one of ahead) one.node.active = !!next;
    this.text_max.node.active = !next;
    this.text_lock.text = next && !isReached ? text(level ? 203892 : 203891, next.lockLv) : '';
    this.btn_lock.node.active = isReached && !level;
    this.btn_uplv.node.active = this.node_cost.active = isReached && level > 0;
    if (!next) return;
    this.text_nextlv.text = level + 1;
    this.text_nextitem.text = commontool.instance.intToString(next.rewardNum);
    const cost = { itemId: now.costItem, need: next.costNum };
    this.img_uplvitem.picture = uihelper.instance.getIconResByID(cost.itemId);
    this.text_uplvcost.text = commontool.instance.intToString(cost.need);
    this.text_uplvcost.color = lacking([cost]) === undefined ? colour.brown : colour.cinnabar;
    this.onPress(this.btn_lock, () => Server.Territory.lock(id));
    spendOn(this.btn_uplv, { costs: () => [cost], send: () => Server.Territory.upgrade(id) });
  }
}

const [WIDTH, HEIGHT] = [648, 164];
const LEFT = -176;
const letters = { fontSize: 25, bold: true } as const;

/** What is now, and what the next level brings. */
const change = (y: number, what: 'lv' | 'item', ...before: Node[]): Node =>
  row(
    '',
    { at: [LEFT, y], anchor: [0, 0.5], spacingX: 10 },
    ...before,
    paperText(`text_pre${what}`, '', letters),
    sprite(`img_to${what}`, 'ui/arrow/right', { size: [30, 30] }),
    paperText(`text_next${what}`, '', { ...letters, color: colour.green }),
  );

export const territoryBuildCell = (): Node =>
  sprite(
    'territorybuildcell',
    'ui/row/light',
    { size: [WIDTH, HEIGHT], with: part(territorybuildcell) },
    sprite('img_icon', '', { at: [-250, 2], scale: 0.68 }),
    change(46, 'lv'),
    change(0, 'item', node('', { size: [46, 46] }, itemIcon('icon_item', { scale: 0.48 }))),
    paperText('text_lock', '', { at: [LEFT, -48], anchor: [0, 0.5], fontSize: 22, color: colour.cinnabar }),
    row(
      'node_cost',
      { at: [LEFT, -48], anchor: [0, 0.5], spacingX: 4 },
      paperText('', 101161, { fontSize: 22 }),
      sprite('img_uplvitem', '', { size: [30, 30] }),
      paperText('text_uplvcost', '', { fontSize: 22, bold: true }),
    ),
    paperText('text_max', 101152, { at: [ACTION, 0], fontSize: 26, bold: true, color: colour.green }),
    goldButton('btn_lock', 203638, { at: [ACTION, 0], width: 160 }),
    jadeButton('btn_uplv', 101138, { at: [ACTION, 0], width: 160 }),
  );
