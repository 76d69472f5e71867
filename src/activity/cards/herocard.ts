import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

export const CARD = { width: 196, height: 270 } as const;
const SIZE = [CARD.width, CARD.height] as const;

/** A hero's portrait on a background for his quality. */
export class herocard extends basecomponent {
  img_bg!: Sprite;
  img_bust!: Sprite;
  img_fg!: Sprite;
  hero = 0;

  show(hero: number): void {
    const row = clientdb.instance.getData('pet')?.[hero];
    if (hero === this.hero || !row) return;
    this.hero = hero;
    const ui = uihelper.instance;
    this.img_bg.picture = ui.getBanShengBgRes(row.quality);
    this.img_bust.picture = ui.getIconResByCode(`${row.drawCode}_bs`, 4);
    this.img_fg.picture = ui.getBanShengFgRes(row.quality);
  }
}

export const heroCard = (name: string): Node =>
  node(
    name,
    { size: SIZE, with: part(herocard) },
    sprite('img_bg', '', { size: SIZE }),
    sprite('img_bust', '', { at: [0, 12], size: [172, 212] }),
    sprite('img_fg', '', { size: SIZE }),
  );
