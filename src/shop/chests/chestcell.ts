import { ask } from '#data/ask';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node, Point } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import type { RichText } from '#engine/text/richtext';
import { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { type Chest, chancesOf, chestModel, isFree, opening, priceOf } from '#shop/chests/chest';
import { caption, colour } from '#ui/blocks';
import { spendOn } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { uihelper } from '#ui/uihelper';

/** A chest: what it may hold, and when it is free or what it costs. */
export abstract class chestcell extends basecomponent {
  node_eft!: Node;
  text_desc!: RichText;
  btn_go!: Button;
  btn_help!: Button;
  price_go!: pricetag;
  /** Where its red point stands. */
  protected abstract readonly corner: Point;
  #chest!: Chest;
  #isFree = false;

  override onLoad(): void {
    super.onLoad();
    spendOn(
      this.btn_go,
      opening(() => this.#chest),
    );
    this.onPress(this.btn_help, () => tipsmanager.instance.showHelpTip(null, chancesOf(this.#chest)));
    this.schedule(() => this.#tick(), 1);
  }

  setData(chest: Chest): void {
    if (chest.drawType !== this.#chest?.drawType) {
      this.node_eft.destroyChildren();
      new lateeffect(this.node_eft, chestModel(chest.drawType)).show(true);
    }
    this.#chest = chest;
    this.#isFree = isFree(chest);
    this.text_desc.text = chest.instruction;
    this.price_go.show(this.#isFree ? undefined : priceOf(chest));
    this.#showTimes();
  }

  /** Whether it can be opened without diamonds. */
  protected waits(chest: Chest): boolean {
    return this.#isFree || (chest.ticketNum > 0 && priceOf(chest).itemId === chest.ticketId);
  }

  /** Shows the red point, and when the chest is free; if it never is, the button names the number of draws. */
  #showTimes(): void {
    uihelper.instance.addRedPoint(this.node, this.corner, 1, (point) => (point.active = this.waits(this.#chest)));
    const { drawType, freeTime } = this.#chest;
    const left = playerdata.instance.getLastDrawTimeByDrawType(drawType) + freeTime - ask.serverTime();
    const clock = () => `${commontool.instance.formatclock(left, 3)}${text(411809)}`;
    caption(this.btn_go, this.#isFree ? text(411808) : freeTime ? clock() : text(411810));
  }

  #tick(): void {
    if (isFree(this.#chest) === this.#isFree) this.#showTimes();
    else this.setData(this.#chest);
  }
}

/** Opens the rules and the chances. */
export const helpButton = (x: number, y: number): Node =>
  node(
    'btn_help',
    { at: [x, y], size: [80, 80], with: part(Button) },
    sprite('', 'ui/disc/3', { size: [38, 38] }),
    label('', '?', { at: [0, 1], fontSize: 23, bold: true, color: colour.cream }),
  );
