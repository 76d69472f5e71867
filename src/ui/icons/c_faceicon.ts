import { ask } from '#data/ask';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showPlayerCard } from '#ui/people/playercard';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

/** A player's portrait; a tap shows who it is. */
export class c_faceicon extends basecomponent {
  img_bg!: Sprite;
  img_icon!: Sprite;
  img_frame!: Sprite;
  node_lv!: Node;
  text_lv!: Label;
  #face = 0;
  #frame = 1;
  #role = 0;
  #source: unknown;
  #record: object | undefined;
  #callback: (() => void) | undefined;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.node, this.#tap);
  }

  /** Shows the player's own face with `isOwn`, his `roleID` or no face. `source` tells the popup where it was opened. */
  setData(
    faceID?: number | null,
    isOwn = false,
    roleID?: number | string | null,
    source?: unknown,
    frameID?: number | string | null,
    noFrame = false,
  ): void {
    const own = ask.roleID();
    const me = ask.roleVo();
    const isMe = isOwn || (own > 0 && Number(roleID) === own);
    this.#role = isMe ? own : Number(roleID) || 0;
    this.#face = (isMe ? me?.face : faceID || me?.face) || 1;
    this.#source = source;
    this.#record = undefined;
    this.img_icon.picture = uihelper.instance.getFaceResByID(this.#face);
    this.img_frame.node.active = !noFrame;
    this.setFaceFrame(Number(isMe ? me?.frame : frameID));
  }

  setFaceFrame(frameID: number): void {
    this.#frame = frameID || 1;
    this.img_frame.picture = `icon/headframe/${uihelper.instance.getFaceFrameResByID(this.#frame)}`;
  }

  /** The player's record, if the screen has it: a tap then sends no request. */
  setRoleDB(record: object): void {
    this.#record = record;
  }

  setLevel(level?: number | null): void {
    this.node_lv.active = !!level;
    this.text_lv.text = `lv.${level}`;
  }

  getFaceID(): number {
    return this.#face;
  }
  getFaceFrameID(): number {
    return this.#frame;
  }

  enableIconClick(callback?: () => void): void {
    this.#callback = callback;
    this.setIconTouchEnabled(true);
  }
  setIconTouchEnabled(on: boolean): void {
    this.node.getComponent(Button)!.enabled = on;
  }

  gray(on = true): void {
    for (const picture of [this.img_bg, this.img_icon, this.img_frame]) picture.grey = on;
  }
  ungray(): void {
    this.gray(false);
  }

  #tap(): void {
    if (this.#callback) this.#callback();
    else if (this.#record) tipsmanager.instance.showOpponentInfo(this.#record, this.#source);
    else showPlayerCard(this, this.#role, this.#source);
  }
}
