import { HOOK_STATE, handupmanager } from '#battle/onhook/handupmanager';
import { UI_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { Server } from '#net/link/csdefmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import type { spinebase } from '#ui/skeletons/spinebase';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { uihelper } from '#ui/uihelper';

const clock = handupmanager.instance;

/** The chest that fills while the player is away; a press shows what is in it. */
export class idlechest extends basecomponent {
  node_box!: Node;
  node_glow!: Node;
  text_time!: Label;
  #chest: spinebase | undefined;

  override onLoad(): void {
    super.onLoad();
    uihelper.instance.addRedPoint(this.node, { x: 54, y: 58 });
    this.onPress(this.node, () => Server.Onhook.hookAwardPreview());
    spinemanager.instance.createSpine('ui_jbp', (made) => {
      if (!made || !this.valid) return;
      this.#chest = this.node_box.add(made);
      made.scale = 0.5;
      this.redrawSoon();
    });
    tween(this.node_glow)
      .to(0.9, { opacity: 230, scale: 1.12 }, { ease: 'sineInOut' })
      .to(0.9, { opacity: 110, scale: 1 }, { ease: 'sineInOut' })
      .forever()
      .start();
    this.redrawOn(UI_EVT.ONHOOK_UPDATE_TIME);
  }

  override redraw(): void {
    const state = clock.getOnHookState();
    this.text_time.text = clock.getOnHookTimeDate();
    this.node_glow.active = state === HOOK_STATE.FULL;
    this.node.store.redPoint!.active = clock.isRedPoint();
    const animation = `wait${state}`;
    if (this.#chest && this.#chest.getAnimation()?.name !== animation) this.#chest.setAnimation(0, animation, true);
  }

  /** A coin has arrived: the chest shakes. */
  nudge(): void {
    stopTweens(this.node_box);
    tween(this.node_box)
      .to(0.08, { scaleX: 1.14, scaleY: 0.9 })
      .to(0.22, { scaleX: 1, scaleY: 1 }, { ease: 'backOut' })
      .start();
  }
}
