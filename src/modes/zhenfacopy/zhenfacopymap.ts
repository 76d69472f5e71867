import { button } from '#engine/build';
import type { Node } from '#engine/node';
import { part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { landWindow, type landwindow } from '#main/landscape/landwindow';
import { rowOf } from '#modes/formation/foes';
import { landOfGround } from '#modes/formation/grounds';
import { type CopyMap, zhenfacopymanager } from '#modes/zhenfacopy/zhenfacopymanager';
import { colour, heading, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { type clock, clockPill } from '#ui/rewards/clock';
import { goodsShelf, type goodsshelf } from '#ui/rewards/goodsshelf';
import { closingTime } from '#ui/rewards/timeleft';

const [WIDTH, HEIGHT] = [692, 206];
const LEFT = 30 - WIDTH / 2;

const copies = zhenfacopymanager.instance;

/** A boss in the window of his land, and the days on which he can be met. */
export class zhenfacopymap extends basecomponent {
  window_land!: landwindow;
  text_name!: Label;
  text_msg!: Label;
  clock_over!: clock;
  goods_drops!: goodsshelf;

  setData(map: CopyMap, enter: () => void): void {
    const isOpen = copies.isOpen(map);
    const [{ background }] = copies.getMapDataListByID(map.id);
    this.window_land.show(landOfGround(background), rowOf(map).spineCode, isOpen);
    this.text_name.text = map.name;
    this.text_msg.text = map.openDesc;
    this.clock_over.node.active = isOpen;
    this.clock_over.show(() => closingTime(map.weekday));
    this.goods_drops.show(map.dropItem.map((id) => ({ id })));
    showRedPoint(this.node, [WIDTH / 2 - 14, HEIGHT / 2 - 14], copies.waitsAt(map));
    this.onPress(this.node, enter);
  }
}

export const mapWindow = (): Node =>
  button(
    'zhenfacopymap',
    { size: [WIDTH, HEIGHT], zoom: 1.02, with: part(zhenfacopymap) },
    landWindow('window_land', { size: [WIDTH, HEIGHT] }, { at: [226, -76], scale: 0.78 }),
    heading('text_name', '', { at: [LEFT, 52], anchor: [0, 0.5], fontSize: 42 }),
    nightText('text_msg', '', { at: [LEFT, 6], anchor: [0, 0.5], fontSize: 22, bold: true, color: colour.straw }),
    goodsShelf('goods_drops', { at: [LEFT + 32, -56], size: 64, step: 72 }),
    clockPill('clock_over', { at: [-62, -56], width: 234 }),
  );
