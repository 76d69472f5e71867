import type { Row } from '#data/tables/tables';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { fanfare } from '#main/levelup/fanfare';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/unlocksystemtip': unlocksystemtip;
  }
}

/** Presents new features one after the other, each until the next touch. */
export class unlocksystemtip extends fanfare {
  img_icon!: Sprite;
  text_name!: Label;
  text_desc!: Label;
  #waiting: readonly Row<'obtainway'>[] = [];

  override receive(ways: readonly Row<'obtainway'>[]): void {
    this.#waiting = ways;
    this.#next();
  }

  override onTouchMask(): void {
    if (this.#waiting.length) this.#next();
    else super.onTouchMask();
  }

  #next(): void {
    const [way, ...rest] = this.#waiting;
    this.#waiting = rest;
    this.img_icon.picture = uihelper.instance.getIconResByCode(way.code);
    this.text_name.text = way.name;
    this.text_desc.text = way.systemDesc;
    const icon = this.img_icon.node.parent!;
    icon.scale = 0.4;
    tween(icon).to(0.35, { scale: 1 }, { ease: 'backOut' }).start();
  }
}
