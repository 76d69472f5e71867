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
 * Base of all popups. A popup is created each time it is opened: `onLoad`, `show`, `receive(params)`, then the calls of
 * the code that opened it; `hide` closes and destroys it. The screen behind it is dimmed, and a touch there closes it.
 */
export class basetip extends basecomponent {
  /** Dims the screen behind the popup; transparent while another popup is above this one. */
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

  /** Gets what the popup was opened with. */
  receive(_params: never): void {}

  /** Called when the popup has reached its full size. */
  showOver(): void {}
  /** Called when the popup is closed, after the callback of `setHideCallFunc`. */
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

  /** How dark the screen behind the popup is, 0 to 255. */
  setMaskUIOpacity(opacity: number): void {
    this.#dimness = opacity;
    this.#dimOnce();
  }

  /** The popup doesn't dim the screen, and lets touches through. */
  hideTouchNode(): void {
    this.#mask!.active = false;
    this.#dimOnce();
  }

  onTouchMask(): void {
    if (this.#closesByMask && this.#open) this.hide();
  }

  /** Whether the popup opens with an animation; it always closes at once. */
  setAnimEnabled(show: boolean): void {
    this.#animated = show;
  }

  /** Sets the one callback that is called when the popup closes. */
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
    // Closed during its opening animation, which would have unlocked the screen at its end.
    if (!this.#open) this.#unlock();
    attempt(() => this.#closed?.());
    const layer = this.node.parent;
    this.node.destroy();
    this.#dimOnce(layer);
    attempt(() => this.hideOver());
  }

  /** Only the topmost popup of a layer dims the screen: several masks together would be black. */
  #dimOnce(layer = this.node.parent): void {
    const tips = (layer?.children ?? []).flatMap((root) => root.getComponent(basetip) ?? []);
    const top = tips.filter((tip) => tip.#mask?.active).at(-1);
    for (const tip of tips) {
      const opacity = tip === top ? tip.#dimness : 0;
      if (tip.#mask) tip.#mask.opacity = opacity;
      // `Cover` freezes the screen behind it, which one would see through a lighter mask.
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

/** An error in a callback must not stop other popups from closing. */
function attempt(tell: () => void): void {
  try {
    tell();
  } catch (error) {
    report(error);
  }
}
