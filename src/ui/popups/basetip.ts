import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { Cover } from '#engine/picture/cover';
import { part, sprite } from '#engine/prefab';
import { report } from '#engine/report';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import { wholeScreen } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipframe } from '#ui/popups/tipframe';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/sharetip': basetip;
  }
}

/**
 * Base of all popups. Built for one showing: `onLoad`, `show`, `receive(params)`, then what the opener calls; closed by
 * `hide`. The screen behind it is dimmed, and a touch there closes the popup.
 */
export class basetip extends basecomponent {
  /** The dimmed screen behind the popup; beneath another popup it is clear. */
  #mask: Node | undefined;
  #dimness = 255;
  readonly #cover = part(Cover, { enabled: false });
  #animated = true;
  #closesByMask = true;
  #open = false;
  #closing = false;
  #closed: (() => void) | undefined;

  override onLoad(): void {
    super.onLoad();
    this.#mask = sprite('mask', 'ui/mask/dim', {
      size: [1, 1],
      with: [part(Button, { zoom: 1 }), wholeScreen()],
    });
    this.#mask.on('click', this.onTouchMask, this);
    this.node.insert(this.#mask, 0);
    this.node.attach(this.#cover);
  }

  /** What the opener gave, if anything. */
  receive(_params: never): void {}

  /** The popup has its full size. */
  showOver(): void {}
  /** The popup is gone; its caller has been told. */
  hideOver(): void {}

  /** The popup's paper, if it has one. */
  get frame(): tipframe | null {
    return this.node.find('tip_frame')?.getComponent(tipframe) ?? null;
  }

  setTitle(text: string): void {
    const { frame } = this;
    if (frame) frame.text_title.text = text;
  }

  /** Whether a touch beside the popup closes it. */
  setCanTouchMask(can: boolean): void {
    this.#closesByMask = can;
  }

  /** 0 to 255. */
  setMaskUIOpacity(opacity: number): void {
    this.#dimness = opacity;
    this.#dimOnce();
  }

  /** Neither dims the screen nor keeps touches from what lies beneath. */
  hideTouchNode(): void {
    this.#mask!.active = false;
    this.#dimOnce();
  }

  onTouchMask(): void {
    if (this.#closesByMask && this.#open) this.hide();
  }

  /** Whether the popup grows in; it always closes at once. */
  setAnimEnabled(show: boolean): void {
    this.#animated = show;
  }

  /** Called once when the popup closes; the newest counts. */
  setHideCallFunc(callback: () => void): void {
    this.#closed = callback;
  }

  show(): void {
    this.#dimOnce();
    if (!this.#animated) {
      this.#shown();
      return;
    }
    const widget = this.#mask!.getComponent(Widget)!;
    this.node.scale = 0.9;
    widget.apply();
    tween(this.node)
      .to(0.3, { scale: 1 }, { ease: 'backOut', onStep: () => widget.apply() })
      .call(() => this.#shown())
      .start();
  }

  hide(): void {
    if (this.#closing || !this.valid) return;
    this.#closing = true;
    // Closed while it grew: nobody else would give the screen free again.
    if (!this.#open) this.#unlock();
    attempt(() => this.#closed?.());
    const layer = this.node.parent;
    this.node.destroy();
    this.#dimOnce(layer);
    attempt(() => this.hideOver());
  }

  /** Only the topmost popup of a layer dims the screen: several masks would add up to black. */
  #dimOnce(layer = this.node.parent): void {
    const tips = (layer?.children ?? []).flatMap((root) => root.getComponent(basetip) ?? []);
    const top = tips.filter((tip) => tip.#mask?.active).at(-1);
    for (const tip of tips) {
      const opacity = tip === top ? tip.#dimness : 0;
      if (tip.#mask) tip.#mask.opacity = opacity;
      // Through a lighter mask one would see that everything stands still.
      tip.#cover.enabled = opacity === 255;
    }
  }

  #shown(): void {
    this.#open = true;
    this.showOver();
    this.#unlock();
  }

  #unlock(): void {
    eventmanager.getInstance().emit(UI_EVT.SHOW_TOPMASK, false);
  }
}

/** A fault in what others do on closing must not leave the popups below it open. */
function attempt(tell: () => void): void {
  try {
    tell();
  } catch (error) {
    report(error);
  }
}
