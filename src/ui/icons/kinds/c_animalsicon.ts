import { text } from '#data/text';
import type { Node } from '#engine/node';
import { c_icon, type IconRecord } from '#ui/icons/c_icon';
import { uihelper } from '#ui/uihelper';

interface Beast extends IconRecord {
  quality: number;
  level?: number;
  star?: number;
}

/** Height of the level's text: at the lower edge, or above the stars. */
const [EDGE, ABOVE_STARS] = [-33, -15];

/** One of the player's beasts. A tap opens no popup; the screen can set a callback. */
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

  /** For beasts of which the player has only fragments. */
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
