import { CHAT_MSG } from '#data/events/eventdef';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { finishTweens, tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import type { NodeTouch } from '#engine/touch/nodetouch';
import { features } from '#main/features';
import { basecomponent } from '#ui/nodes/basecomponent';
import { audiomanager } from '#ui/sound/audiomanager';
import { uihelper } from '#ui/uihelper';

/** How far a finger may move the button and still press it. */
const DRAG = 64;
/** Distance from the screen's side, and additional height: for a disc on the idle map, for a tab on other screens. */
const FLOATING = { edge: 60, rise: 0 };
const TUCKED = { edge: -16, rise: 46 };
const HIGHEST = 100;
/** Tag of the tween that moves it to the side. */
const GLIDING = 0xc4a7;

/** Stays at one side of the screen, where the player can drag it: a disc on the idle map, a tab on other screens. */
export class chatbutton extends basecomponent {
  node_disc!: Node;
  node_tab!: Node;
  img_tab!: Sprite;
  text_tab!: Label;
  #from = { x: 0, y: 0 };
  #dragged = false;
  #place = FLOATING;

  override onLoad(): void {
    super.onLoad();
    const [x, y] = ['btn_chat_posx', 'btn_chat_posy'].map((key) => localstoragemanager.instance.getItem(key));
    if (x && y) this.node.setPosition(Number(x), Number(y));
    this.fitScreen(this.toSide);
    this.node.getComponent(Button)!.onClick(this.#press, this);
    this.node.on('touch-start', this.#start, this);
    this.node.on('touch-move', this.#move, this);
    this.node.on('touch-end', this.#rest, this);
    this.node.on('touch-cancel', this.#rest, this);
    this.redrawOn(CHAT_MSG.READ_STATUS);
  }

  toSide(): void {
    this.node.x = this.#side();
  }

  tuck(isTucked: boolean): void {
    const place = isTucked ? TUCKED : FLOATING;
    finishTweens(GLIDING);
    this.node.y += place.rise - this.#place.rise;
    this.#place = place;
    this.toSide();
    this.redraw();
  }

  override redraw(): void {
    const isTucked = this.#place === TUCKED;
    const inwards = this.node.x > 0 ? -1 : 1;
    this.node_disc.active = !isTucked;
    this.node_tab.active = isTucked;
    this.img_tab.node.setPosition(20 * inwards, 0).angle = -90 * inwards;
    this.text_tab.node.x = 27 * inwards;
    uihelper.instance.addRedPoint(this.node, { x: 30, y: 30 }, 1, (point) => {
      point.setPosition(isTucked ? 27 * inwards : 30, isTucked ? 42 : 30);
      point.active = features.chat?.isUnread() ?? false;
    });
  }

  #side(): number {
    const side = engine.visible.width / 2 - this.#place.edge;
    return this.node.x <= 0 ? -side : side;
  }

  #start(): void {
    this.#dragged = false;
    this.#from = { x: this.node.x, y: this.node.y };
  }

  #move(touch: NodeTouch): void {
    if (touch.distance > DRAG) this.#dragged = true;
    this.node.setPosition(this.#from.x + touch.x - touch.startX, this.#from.y + touch.y - touch.startY);
  }

  #rest(): void {
    const { rise } = this.#place;
    const place = { x: this.#side(), y: Math.max(-HIGHEST, Math.min(HIGHEST, this.node.y - rise)) };
    tween(this.node)
      .to(0.2, { x: place.x, y: place.y + rise }, { ease: 'backOut' })
      .start(GLIDING);
    this.redraw();
    localstoragemanager.instance.setItem('btn_chat_posx', String(place.x));
    localstoragemanager.instance.setItem('btn_chat_posy', String(place.y));
  }

  #press(): void {
    if (this.#dragged) return;
    audiomanager.instance.palyButtonEffect();
    features.chat?.open();
  }
}
