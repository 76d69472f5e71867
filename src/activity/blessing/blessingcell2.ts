import type { Card } from '#activity/blessing/floors';
import { pictures } from '#activity/blessing/pictures';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { burst } from '#ui/growth/burst';
import type { c_icon } from '#ui/icons/c_icon';
import { explain } from '#ui/icons/explain';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

/** Tag of all tweens on the floors; a tap finishes them. */
export const MOVES = 0xb1e5;
/** Seconds for half of a card's turn. */
export const EDGE = 0.3;
/** Objects of this quality and higher appear with a flash. */
const FINE = 5;
const HELD = 0x4e1d;
const NAME = 0xf6e3c2;

/** Called when the player taps a card. */
export interface CardOwner {
  /** Lets the player choose the jackpot. */
  chooseItem(card: blessingcell2): void;
  flop(card: blessingcell2): void;
  nextFloor(): void;
}

/** A card of a floor. */
export class blessingcell2 extends basecomponent {
  node_turn!: Node;
  node_rays!: Node;
  node_tip!: Node;
  img_open!: Sprite;
  icon_item!: c_icon;
  text_name!: Label;
  data!: Card;
  isHeld = false;

  override onLoad(): void {
    super.onLoad();
    this.icon_item.setNoClicking();
    tween(this.node_rays).by(12, { angle: 360 }).forever().start();
    tween(this.node_tip).to(0.5, { y: 56 }, { ease: 'sineInOut' }).to(0.5, { y: 52 }).forever().start();
  }

  setDelegate(owner: CardOwner): void {
    this.onPress(this.node, () => {
      const { objectID, canChoiceList } = this.data;
      if (this.isJackpot) owner.nextFloor();
      else if (objectID) explain(this.icon_item.getData()!, objectID);
      else if (canChoiceList) owner.chooseItem(this);
      else owner.flop(this);
    });
  }

  /** The card was turned and is the chosen jackpot. */
  get isJackpot(): boolean {
    const { objectID, isChoice, canChoiceList } = this.data;
    return !!objectID && !!isChoice && !canChoiceList;
  }

  setData(card: Card): void {
    this.data = card;
    const { objectID, objectNum = 0, canChoiceList, isFinalFloor } = card;
    const { isJackpot } = this;
    this.img_open.active = !objectID && !canChoiceList;
    this.node_tip.active = this.node_rays.active = isJackpot;
    if (objectID) {
      this.icon_item.setItemId(objectID);
      this.icon_item.setCount(objectNum);
    } else if (canChoiceList) this.icon_item.showAdd();
    const isThing = objectID && !isJackpot;
    const next = text(isFinalFloor ? 400048 : 400041);
    this.text_name.text = isThing ? this.#row?.name : isJackpot ? next : text(400040);
    this.text_name.color = isThing ? NAME : 0xffffff;
    showRedPoint(this.node, [42, 54], !!canChoiceList && !objectID);
  }

  get #row() {
    return this.icon_item.getData()?.getBase();
  }

  // --- a turn

  /** Lifts the card until the answer comes. */
  hold(): void {
    this.isHeld = true;
    tween(this.node_turn).to(0.1, { y: 12, scale: 1.08 }, { ease: 'quadOut' }).start(HELD);
  }

  /** Puts the card down again, because no answer will come. */
  letGo(): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    stopTweens(this.node_turn, HELD);
    tween(this.node_turn).to(0.12, { y: 0, scale: 1 }, { ease: 'quadIn' }).start(HELD);
  }

  /** Turns the card over; then it shows `card`. */
  startOrbitAction(card: Card, done?: () => void): void {
    this.isHeld = false;
    stopTweens(this.node_turn, HELD);
    tween(this.node_turn)
      .to(EDGE, { scaleX: 0, scaleY: 1.16, y: 16 }, { ease: 'quadIn' })
      .call(() => this.setData(card))
      .to(EDGE, { scaleX: 1, scaleY: 1, y: 0 }, { ease: 'backOut' })
      .call(() => card.objectID && this.#shine())
      .delay(card.objectID ? 0.35 : 0)
      .call(() => done?.())
      .start(MOVES);
  }

  #shine(): void {
    const isFine = this.isJackpot || this.#row?.quality >= FINE;
    audiomanager.instance.playEffect(isFine ? AudioConfig.UI_DanChouSS : AudioConfig.UI_DanChouR);
    if (isFine) burst(this.node, this.isJackpot ? 460 : 300);
  }
}

export const blessingCell2 = (): Node =>
  node(
    'card',
    { size: [92, 114], with: [part(Button), part(blessingcell2)] },
    sprite('node_rays', 'effect/rays', { size: [250, 250], color: colour.straw, opacity: 170, active: false }),
    node(
      'node_turn',
      {},
      sprite('', pictures.face),
      itemIcon('icon_item', { at: [0, 14], scale: 0.74 }),
      label('text_name', '', { at: [0, -34], size: [74, 24], fontSize: 20, bold: true }),
      sprite('img_open', pictures.back),
    ),
    sprite(
      'node_tip',
      'ui/pill/dark',
      { at: [0, 52], size: [98, 30], active: false },
      label('text_tip', 400049, { fontSize: 20, bold: true, color: colour.straw }),
    ),
  );
