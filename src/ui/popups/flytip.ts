import { UI_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { RichText } from '#engine/text/richtext';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/common/flytip': flytip;
  }
}

/** px per second. */
const RISE = 168;
const FADING_RISE = 140;
const PUSH = 600;
/** Heights at which a message begins to fade, and is gone. */
const FADE = 300;
const GONE = 480;
const MAX_WIDTH = 600;
/** Gap between two messages; it shrinks while the upper one fades. */
const GAP = 16;

/** A short message that rises and fades. Newer messages push it up. */
export class flytip extends basetip {
  text_msg!: RichText;
  img_frame!: Sprite;
  /** px that it still has to move up for newer messages. */
  #pushed = 0;
  #visible = false;

  override onLoad(): void {
    super.onLoad();
    this.setAnimEnabled(false);
    this.hideTouchNode();
    this.node.opacity = 0;
    this.addEvt(UI_EVT.ADD_FLY_TIP_EVT, this.#makeRoom);
  }

  /** `text` may contain markup. Call `escapeText` for texts that players have written. */
  override receive(text: string): void {
    const message = this.text_msg;
    message.text = text;
    if (message.node.width > MAX_WIDTH) message.maxWidth = MAX_WIDTH;
    this.img_frame.node.setSize(message.node.width + 60, message.node.height + 24);
  }

  /** Whether it shows this text and hasn't begun to fade. */
  isSaying(text: unknown): boolean {
    return this.text_msg.text === text && this.node.y <= FADE;
  }

  override update(dt: number): void {
    const { node } = this;
    const push = Math.min(this.#pushed, PUSH * dt);
    this.#pushed -= push;
    node.y += push;
    if (!this.#visible) {
      node.opacity = Math.min(255, node.opacity + (255 * dt) / 0.2);
      this.#visible = node.opacity === 255;
      if (node.opacity < 100) return;
    }
    const fading = node.y > FADE;
    if (fading) node.opacity = Math.max(0, node.opacity - (255 * dt) / 1.5);
    node.y += (fading ? FADING_RISE : RISE) * dt;
    if (node.y >= GONE) node.destroy();
  }

  #makeRoom(newer: Node): void {
    if (newer === this.node) return;
    const room = newer.getComponent(flytip)!.img_frame.node.height + GAP;
    // Messages that open at the same moment get their distance at once.
    if (this.node.opacity) this.#pushed += room;
    else this.node.y += room;
  }
}
