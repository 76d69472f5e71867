import { idlemap } from '#battle/onhook/idlemap';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';

/** Seconds between two checks for new visits. */
const LOOK = 5;

/** The wandering merchant, and how many visits wait. */
export class mysterydoor extends basecomponent {
  img_mysterynum!: Sprite;
  text_mysterynum!: Label;
  #visits = 0;

  override onLoad(): void {
    super.onLoad();
    this.node.getComponent(Button)!.onClick(this.#press, this);
    this.addEvt(NET_EVT.MYSTERY_QUERY, () => tipsmanager.instance.showMysteryTip());
    this.schedule(() => this.redraw(), LOOK);
    this.redraw();
  }

  override redraw(): void {
    const { merchant } = idlemap;
    this.showIf(!!merchant);
    this.#visits = merchant?.getCalMysteryNum() ?? 0;
    this.img_mysterynum.active = this.#visits > 0;
    this.text_mysterynum.text = this.#visits;
  }

  #press(): void {
    if (!this.#visits) {
      tipsmanager.instance.refuse(text(203899));
      return;
    }
    audiomanager.instance.palyButtonEffect();
    Server.Mystery.query();
  }
}
