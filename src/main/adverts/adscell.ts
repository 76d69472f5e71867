import { clientdb } from '#data/tables/clientdb';
import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { part, sprite } from '#engine/prefab';
import { adButton } from '#main/adverts/adbutton';
import { colour } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The goods of an ad point, above its button. */
export class adscell extends basecomponent {
  icon_1!: c_icon;
  icon_2!: c_icon;
  point = 0;

  override onLoad(): void {
    super.onLoad();
    const { itemId = [], itemNum = [] } = clientdb.instance.getAdRewardCfgByPoint(this.point) ?? {};
    for (const [i, icon] of [this.icon_1, this.icon_2].entries()) {
      icon.active = i < itemId.length;
      if (!icon.active) continue;
      icon.setItemId(itemId[i]);
      icon.setCount(itemNum[i]);
    }
  }
}

export const adsCell = (point: number): Node =>
  sprite(
    `adscell_${point}`,
    'ui/row/light',
    { size: [226, 260], with: part(adscell, { point }) },
    sprite('', 'effect/glow', { at: [0, 50], size: [220, 170], color: colour.gold, opacity: 130 }),
    row(
      '',
      { at: [0, 50], size: [0, 100], spacingX: 6 },
      itemIcon('icon_1', { scale: 0.9 }),
      itemIcon('icon_2', { scale: 0.9 }),
    ),
    adButton('btn_show_ads', point, { at: [0, -66], width: 206 }),
  );
