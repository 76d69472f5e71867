import { text } from '#data/text';
import type { Node } from '#engine/node';
import { c_icon, type IconRecord } from '#ui/icons/c_icon';
import { uihelper } from '#ui/uihelper';

interface Beast extends IconRecord {
  quality: number;
  level?: number;
  star?: number;
}

/** Where its level stands: at the lower edge, unless there are stars. */
const [EDGE, ABOVE_STARS] = [-33, -15];

/** A beast as the player has it; a tap is for the screen alone. */
export class c_animalsicon extends c_icon {
  #level: Node | undefined;

  setSvrData(beast: Beast): void {
    this.setItem(beast);
    this.setIconBgRes(uihelper.instance.getIconBottomRes(beast.quality));
    this.setLevel(beast.level ?? 0);
    this.setStar(beast.star ?? 0);
  }

  setLevel(level: number): void {
    if (level) this.#level = this.write('beastLevel', text(410216) + level).node;
    else this.show('beastLevel', false);
  }

  setStar(count: number): void {
    this.light('stars', count, 'ui/star/5');
    if (this.#level) this.#level.y = count ? ABOVE_STARS : EDGE;
  }

  /** Only pieces of it. */
  showPices(show: boolean): void {
    this.show('fragment', show);
  }

  showOnPos(show: boolean): void {
    this.show('onPos', show);
  }

  showCanActive(show: boolean): void {
    this.show('canActive', show);
  }

  protected override explain(): void {}
}
