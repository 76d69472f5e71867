import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { robotCard } from '#ui/attributes/robotcard';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { uihelper } from '#ui/uihelper';

/** Players' ids begin here; lower ones are rows of the table `robot`. */
const FIRST_PLAYER = 100000;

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
    this.node.getComponent(Button)!.onClick(this.#tap, this);
  }

  /** Without a face, with `isOwn` or the player's own id it is the player's. `source` tells the popup where it was opened. */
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

  /** A record that the screen has already: a tap needs no request. */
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
    const role = this.#role;
    const refused = !this.#callback && !this.#record && (!role || role === ask.roleID());
    if (refused) {
      audiomanager.instance.playEffect(AudioConfig.UI_Warning);
      if (role) tipsmanager.instance.flyMsg(text(127005));
      return;
    }
    audiomanager.instance.palyButtonEffect();
    if (this.#callback) this.#callback();
    else if (this.#record) this.#show(this.#record);
    else if (role < FIRST_PLAYER) robotCard(role, (card) => this.valid && this.#show(card));
    else this.#ask(role);
  }

  #ask(role: number): void {
    const answer = `${NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO}_${role}`;
    this.addEvt(answer, ({ data }: { data: object }) => {
      this.removeEvt(answer);
      // A list may have given the portrait to somebody else meanwhile.
      if (role === this.#role) this.#show(data);
    });
    ask.queryRole(role);
  }

  #show(record: object): void {
    tipsmanager.instance.showOpponentInfo(record, this.#source);
  }
}
