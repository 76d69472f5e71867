import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import type { Button } from '#engine/touch/button';
import { feast, feastCheck, feasttip } from '#growth/instruments/draws/feasttip';
import { drawButton, type drawbutton } from '#shop/draws/drawbutton';
import type { Drawer } from '#shop/draws/drawer';
import bustIcon from '#shop/draws/s_bustIcon.prefab';
import { s_busticon } from '#shop/draws/s_busticon';
import { largeJadeButton } from '#ui/blocks';
import type { Drop } from '#ui/goods/goods';
import { recordOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

interface Results {
  drops: readonly Drop[];
  drawer: Drawer;
}

/** Among several results, new heroes from this quality on are presented on a screen of their own. */
const RARE = 5;

/** Shows the results of a draw as cards, which leave the chest and turn over. Then the player can draw again. */
export abstract class drawresults extends feasttip {
  btn_close!: Button;
  draw_again!: drawbutton;
  protected override readonly skips = 'skipSummonAni';
  readonly #cards = new Map<Node, s_busticon>();
  #results!: Results;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_close, this.leave);
  }

  override receive(results: Results): void {
    const { drops, drawer } = results;
    this.#results = results;
    this.draw_again.isTen = this.#isTen;
    this.draw_again.asked = () => this.drawnAgain();
    this.draw_again.setData(drawer);
    this.deal(drops);
    this.open('ui_summon');
  }

  get #isTen(): boolean {
    return this.#results.drops.length > 1;
  }

  /** Puts each card in its place. */
  protected abstract deal(drops: readonly Drop[]): void;

  protected addCard({ objectID, objectCount }: Drop): s_busticon {
    const card = this.node_drops.add(instantiate(bustIcon)).getComponent(s_busticon)!;
    card.setItem(recordOf(objectID), objectCount);
    this.#cards.set(card.node, card);
    return card;
  }

  protected override leaps(card: Node): void {
    this.#cards.get(card)!.showOpenEft();
  }

  protected override shownAll(): void {
    for (const card of this.#cards.values()) {
      card.showCard();
      card.enableIconClick();
    }
    const isNew = ({ petID, objectID }: Drop) =>
      petID && (!this.#isTen || recordOf(objectID)?.getBase().quality >= RARE);
    // The first one ends up on top.
    for (const { objectID } of this.#results.drops.filter(isNew).reverse()) {
      tipsmanager.instance.showTip('prefab/summon/s_tenpetshow', objectID);
    }
  }
}

/** Its prefab; `above` stands above the chest. */
export const drawFeast = (name: string, component: drawresults, ...above: Node[]): Node =>
  feast(name, component, above, [
    largeJadeButton('btn_close', 104037, { at: [-170, -480] }),
    drawButton('draw_again', true, 204370, { at: [170, -480], width: 310 }),
    feastCheck('check_skip', 411818, 0),
  ]);
