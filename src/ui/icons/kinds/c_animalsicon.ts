import { text } from '#data/text';
import { c_icon, type IconRecord } from '#ui/icons/c_icon';
import { uihelper } from '#ui/uihelper';

interface Beast extends IconRecord {
  quality: number;
  level?: number;
  star?: number;
}

/** A beast as the player has it; a tap is for the screen alone. */
export class c_animalsicon extends c_icon {
  setSvrData(beast: Beast): void {
    this.setItem(beast);
    this.setIconBgRes(uihelper.instance.getIconBottomRes(beast.quality));
    this.setLevel(beast.level ?? 0);
    this.setStar(beast.star ?? 0);
  }

  setLevel(level: number): void {
    if (level) this.write('beastLevel', text(410216) + level);
    else this.show('beastLevel', false);
  }

  setStar(count: number): void {
    this.light('stars', count, 'ui/star/5');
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
