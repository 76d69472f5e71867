import type { FASHION_TYPE } from '#data/commondefine';
import type { Node } from '#engine/node';
import { node, type Place, part } from '#engine/prefab';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import { fashionTypes } from '#growth/fashion/fashiontypes';
import { features } from '#main/features';
import { nightText } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';

const fashions = fashionmanager.instance;

/** Whether a type of fashion needs a red point. */
export const isFashionMarked = (type: FASHION_TYPE, type2: number): boolean =>
  fashions.isCanFashion(type, type2) ||
  fashions.isCanTrainFashion(type, type2) ||
  fashions.isCanExchangeFashion(type, type2);

/** What the hero wears of one type. */
export class fashionslot extends basecomponent {
  icon_worn!: c_icon;
  /** Index in `fashionTypes`. */
  index = 0;

  show(isChosen: boolean): void {
    const { type, icon, isOpen } = fashionTypes[this.index];
    const worn = isOpen() ? fashions.getFashionByType(type, features.weaponType()) : undefined;
    if (worn) this.icon_worn.setItem(worn);
    else this.icon_worn.showAdd({ iconRes: icon, addRes: 'ui/mark/plus' });
    this.icon_worn.showLock1(!isOpen());
    this.icon_worn.setChecked(isChosen);
    this.mark();
  }

  mark(): void {
    const { type, tabs, isOpen } = fashionTypes[this.index];
    showRedPoint(this.node, [41, 40], isOpen() && tabs.some((_, i) => isFashionMarked(type, i + 1)));
  }
}

export const fashionSlot = (index: number, at: Place['at']): Node =>
  node(
    'fashionslot',
    { at, size: [96, 96], with: part(fashionslot, { index }) },
    itemIcon('icon_worn'),
    nightText('', fashionTypes[index].name, { at: [0, -64], fontSize: 22, bold: true }),
  );
