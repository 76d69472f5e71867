import { DIAMOND } from '#data/goods';
import { text } from '#data/text';
import { scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { caption, colour, dress, paperText, stretched, tag } from '#ui/blocks';
import { pricedButton, type pricetag } from '#ui/icons/pricetag';
import { pxlistview } from '#ui/lists/pxlistview';
import { ACTION, type Contents, GAP, rewardcell, rewardRow } from '#ui/rewards/rewardcell';
import { DOORS } from '#ui/views/topbar';

interface Difficulty extends Contents {
  /** Why it can't be played yet. */
  locked?: string;
  isRecommended: boolean;
  isPassed: boolean;
  /** `isLeft`: some uses are left, those for sale included. `price`: diamonds for the next one; 0: it is free. */
  isLeft: boolean;
  price?: number;
  use(): void;
}

/** A difficulty that is won once and swept from then on: what it gives, and who can win it. */
export class difficultycell extends rewardcell {
  btn_fight!: Button;
  price_use!: pricetag;
  text_free!: Label;
  text_locked!: Label;
  img_recommend!: Sprite;

  setData(difficulty: Difficulty): void {
    const { locked, isRecommended, isPassed, isLeft, price, use } = difficulty;
    this.fill(difficulty, locked ? 'taken' : isRecommended ? 'ready' : 'waits');
    this.img_recommend.node.active = isRecommended;
    this.text_locked.text = locked ?? '';
    this.text_free.node.active = !locked && isLeft && price === 0;
    this.btn_fight.node.active = !locked;
    this.btn_fight.node.getComponent(Sprite)!.grey = !isLeft;
    dress(this.btn_fight, isRecommended ? 'gold' : 'jade');
    caption(this.btn_fight, text(isPassed ? 117038 : 108034));
    this.price_use.show(isLeft && price ? { itemId: DIAMOND, need: price } : undefined);
    this.onPress(this.btn_fight, use);
  }
}

const difficultyRow = (): Node =>
  rewardRow(
    'difficultyrow',
    { with: part(difficultycell) },
    {},
    pricedButton('btn_fight', 108034, 'jade', 'price_use', { at: [ACTION - 5, -6], width: 176, height: 96 }),
    paperText('text_free', 128049, { at: [ACTION - 5, 56], fontSize: 21, bold: true, color: colour.green }),
    paperText('text_locked', '', { at: [ACTION, 0], size: [150, 70], overflow: 'wrap', fontSize: 22, color: 0x8d7c62 }),
    tag('img_recommend', 7, 204363, { at: [70, 48], size: [70, 32] }),
  );

/** How far the paper begins below the upper edge of the screen, px. */
const PAPER = 566;
/** A screen of difficulties: what stands above them, and the paper that lists them, named `list`. */
export const difficultyScreen = (list: string, ...head: Node[]): Node[] => [
  node('node_head', { size: [720, PAPER], anchor: [0.5, 1], with: part(Widget, { to: 'screen', top: 0 }) }, ...head),
  sprite('', 'ui/panel/list', { size: [728, 740], with: stretched(PAPER, DOORS - 60) }),
  scroll(list, {
    ...{ as: pxlistview, cell: difficultyRow, spacing: GAP, before: 6, after: 20, size: [660, 580] },
    with: stretched(PAPER + 22, DOORS),
  }),
];
