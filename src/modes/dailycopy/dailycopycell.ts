import { commondefine } from '#data/commondefine';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { label, part, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { colour, paperText } from '#ui/blocks';
import { pricedButton, type pricetag } from '#ui/icons/pricetag';
import { ACTION, type Contents, rewardcell, rewardRow } from '#ui/rewards/rewardcell';

interface Difficulty extends Contents {
  /** Role level that the player has yet to reach. */
  locked?: number;
  isRecommended: boolean;
  isPassed: boolean;
  /** Today some of its copy's uses are left; the next one costs so many diamonds. */
  isLeft: boolean;
  price: number;
  use(): void;
}

/** A difficulty of a daily copy: what it gives, and who can win it. */
export class dailycopycell extends rewardcell {
  btn_fight!: Button;
  price_use!: pricetag;
  text_free!: Label;
  text_locked!: Label;
  img_recommend!: Sprite;

  setData(difficulty: Difficulty): void {
    const { locked, isRecommended, isPassed, isLeft, price, use } = difficulty;
    this.fill(difficulty, locked ? 'taken' : isRecommended ? 'ready' : 'waits');
    this.img_recommend.node.active = isRecommended;
    this.text_locked.text = locked ? text(104043, locked) : '';
    this.text_free.node.active = !locked && isLeft && !price;
    const { node } = this.btn_fight;
    node.active = !locked;
    const ground = node.getComponent(Sprite)!;
    ground.picture = `ui/button/${isRecommended ? 'gold' : 'jade'}`;
    ground.grey = !isLeft;
    const words = node.find('text_btn')!.getComponent(Label)!;
    words.text = text(isPassed ? 117038 : 108034);
    words.color = isRecommended ? colour.onGold : colour.onJade;
    this.price_use.show(isLeft && price ? { itemId: commondefine.ITEM_DIAMOND, need: price } : undefined);
    this.onPress(this.btn_fight, use);
  }
}

export const copyRow = (): Node =>
  rewardRow(
    'copyrow',
    { with: part(dailycopycell) },
    {},
    pricedButton('btn_fight', 108034, 'jade', 'price_use', { at: [ACTION - 5, -6], width: 176, height: 96 }),
    paperText('text_free', 128049, { at: [ACTION - 5, 56], fontSize: 21, bold: true, color: colour.green }),
    paperText('text_locked', '', { at: [ACTION, 0], size: [150, 70], overflow: 'wrap', fontSize: 22, color: 0x8d7c62 }),
    sprite(
      'img_recommend',
      'ui/tag/7',
      { at: [70, 48], size: [70, 32] },
      label('', 204363, { fontSize: 20, bold: true, color: colour.cream }),
    ),
  );
