import { CHAT_MSG } from '#data/events/eventdef';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { engine } from '#engine/engine';
import type { Sprite } from '#engine/picture/sprite';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import type { NodeTouch } from '#engine/touch/nodetouch';
import { features } from '#main/features';
import { basecomponent } from '#ui/nodes/basecomponent';
import { audiomanager } from '#ui/sound/audiomanager';
import { uihelper } from '#ui/uihelper';

/** How far a finger may move the button and still press it. */
const DRAG = 64;
/** From the screen's side to its middle, at home and elsewhere, where it covers nothing. */
const [FLOATING, TUCKED] = [60, -12];
const HIGHEST = 100;

/** Floats at one side of the screen; the player drags it where it is out of the way. Other screens have it half hidden. */
export class chatbutton extends basecomponent {
  img_chat!: Sprite;
  #from = { x: 0, y: 0 };
  #dragged = false;
  #edge = FLOATING;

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
    this.#edge = isTucked ? TUCKED : FLOATING;
    this.toSide();
    this.redraw();
  }

  override redraw(): void {
    // What is half hidden has its sign and its point on the side that shows.
    const isTucked = this.#edge === TUCKED;
    const shown = this.node.x > 0 ? -1 : 1;
    this.img_chat.node.x = isTucked ? 24 * shown : 0;
    this.img_chat.node.scale = isTucked ? 0.5 : 1;
    uihelper.instance.addRedPoint(this.node, { x: 30, y: 30 }, 1, (point) => {
      point.x = isTucked ? 30 * shown : 30;
      point.active = features.chat?.isUnread() ?? false;
    });
  }

  #side(): number {
    const side = engine.visible.width / 2 - this.#edge;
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
    const place = { x: this.#side(), y: Math.max(-HIGHEST, Math.min(HIGHEST, this.node.y)) };
    tween(this.node).to(0.2, place, { ease: 'backOut' }).start();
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
