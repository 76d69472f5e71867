import { text } from '#data/text';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { colour, goldButton, jadeButton, nightText, paperText } from '#ui/blocks';
import type { Goods } from '#ui/goods/goods';
import { goodsShelf, type goodsshelf } from '#ui/rewards/goodsshelf';
import { ACTION, type Contents, FIRST_GOOD, HEIGHT, rewardcell, rewardRow } from '#ui/rewards/rewardcell';

/** Height of the second track. */
const LANE = 92;

export interface Tracks extends Contents {
  /** Additional rewards for players who have paid. */
  paid: readonly Goods[];
  progress: readonly [now: number, goal: number];
  /** Whether the goal is reached, if `progress` doesn't show that. */
  reached?: boolean;
  /** 0: nothing is taken yet; 1: the free rewards are; 2: both are. */
  stage: number;
  /** The player has paid. */
  open: boolean;
  /** Takes the free rewards, then the paid ones. */
  claim(): void;
  go?: () => void;
  /** Opens the screen that sells the second track. */
  unlock(): void;
}

/** A goal with two tracks of rewards: for everybody, and for players who have paid. */
export class trackrow extends rewardcell {
  btn_get!: Button;
  btn_go!: Button;
  btn_continue!: Button;
  btn_unlock!: Button;
  text_short!: Label;
  img_lane!: Sprite;
  img_mark!: Sprite;
  goods_buy!: goodsshelf;
  text_buy!: Label;

  setData(tracks: Tracks): void {
    const { title, paid, goods, progress, stage, open, claim, go, unlock } = tracks;
    const { reached: isReached = progress[0] >= progress[1] } = tracks;
    const isReady = isReached && (stage === 0 || (stage === 1 && open));
    this.fill(tracks, isReady ? 'ready' : stage === 2 ? 'taken' : 'waits', this.progress(progress));
    this.goods_row.show(goods, stage > 0);
    this.seal(stage > 0 ? text(108004) : '', title);
    this.img_lane.picture = open ? 'ui/lane/open' : 'ui/lane/locked';
    this.img_mark.picture = open ? 'icon/item/crown@gold' : 'ui/mark/lock';
    this.goods_buy.show(paid, stage === 2);
    this.text_buy.text = stage === 2 ? text(108004) : stage === 0 && !open ? '解锁后可领' : '';

    this.btn_get.node.active = stage === 0 && isReached;
    this.btn_go.node.active = stage === 0 && !isReached && !!go;
    this.text_short.node.active = stage === 0 && !isReached && !go;
    this.btn_continue.node.active = stage === 1 && open;
    this.btn_unlock.node.active = stage === 1 && !open;
    for (const button of [this.btn_get, this.btn_continue]) this.onPress(button, claim);
    if (go) this.onPress(this.btn_go, go);
    this.onPress(this.btn_unlock, unlock);
  }
}

const TOP = LANE / 2;
const LOW = -HEIGHT / 2;

export const trackRow = () =>
  rewardRow(
    'trackrow',
    { with: part(trackrow) },
    { height: HEIGHT + LANE, y: TOP },
    goldButton('btn_get', 108006, { at: [ACTION, TOP], width: 160 }),
    jadeButton('btn_go', 135014, { at: [ACTION, TOP], width: 160 }),
    paperText('text_short', 108005, { at: [ACTION, TOP], fontSize: 26, bold: true, color: 0x8d7c62 }),
    node(
      'node_lane',
      { at: [0, LOW] },
      sprite('img_lane', 'ui/lane/open', { size: [644, LANE] }),
      sprite('img_mark', 'ui/mark/lock', { at: [-262, 13], size: [46, 46] }),
      nightText('', '进阶', { at: [-262, -22], fontSize: 21, bold: true, color: colour.straw }),
      goodsShelf('goods_buy', { at: [FIRST_GOOD, -1], size: 74 }),
      nightText('text_buy', '', { at: [ACTION, -1], fontSize: 23, bold: true }),
      goldButton('btn_continue', 204347, { at: [ACTION, -1], width: 160, scale: 0.9 }),
      jadeButton('btn_unlock', '解锁', { at: [ACTION, -1], width: 160, scale: 0.9 }),
    ),
  );
