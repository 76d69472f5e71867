import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import { node, type Place, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import { bar, colour, paperText, tag } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { tipsmanager } from '#ui/popups/tipsmanager';

const treasures = treasuremanager.instance;

/** A treasure with its stars, or how many of its fragments the player has. */
export class treasureplace extends basecomponent {
  icon_treasure!: c_icon;
  img_compose!: Sprite;
  bar_chips!: ProgressBar;
  text_count!: Label;

  show(typeID: number): void {
    const { icon_treasure: icon } = this;
    const treasure = treasures.getTreasureByTypeID(typeID);
    const { chipId, compoundNum } = treasure.getBase();
    const count = treasures.getTreasureFragmentByTypeID(chipId).getCount();
    const canActivate = treasures.isCanActive(typeID);
    const waits = canActivate || treasures.isCanUpgrade(treasure);
    icon.setItem(treasure);
    icon.initStarUI();
    icon.showNameBottom(2, colour.brown);
    icon.setChecked(waits);
    icon.enableIconClick(() => tipsmanager.instance.showTreasureTip(treasure, true));
    if (!treasure.isActive() && !canActivate) icon.gray();
    this.img_compose.active = canActivate;
    this.bar_chips.active = !treasure.isActive();
    this.bar_chips.progress = compoundNum ? Math.min(1, count / compoundNum) : 0;
    this.text_count.text = `${count}/${compoundNum}`;
    showRedPoint(icon.node, [45, 45], waits);
  }
}

export const treasurePlace = (name: string, place: Place = {}): Node =>
  node(
    name,
    { size: [124, 156], ...place, with: part(treasureplace) },
    itemIcon('icon_treasure', { at: [0, 28] }),
    tag('img_compose', 2, 105009, { at: [0, 28], size: [84, 30] }),
    bar(
      'bar_chips',
      'jade',
      { at: [0, -8], width: 100, height: 26 },
      paperText('text_count', '', { size: [92, 24], fontSize: 20, bold: true, color: colour.cream }),
    ),
  );
