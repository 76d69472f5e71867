import { lengthOf } from '#battle/world/angles';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { commondefine } from '#data/commondefine';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** px from the edges of the view; the counters take more room above. */
const MARGIN = 70;
const ABOVE = 210;
/** From the arrow to the picture of what it points to. */
const BESIDE = 52;

/** Arrows to the books that lie out of view. */
export class signposts {
  readonly #arrow: Stamp | undefined;
  readonly #book: Stamp | undefined;

  constructor(
    readonly battle: gathercontrol,
    sheet: Sheet,
  ) {
    this.#arrow = sheet.picture('hud/pointer');
    this.#book = sheet.picture('drop/fightitem_tianshu');
  }

  draw(swarm: Swarm): void {
    const { itemsystem, mapsystem, rolesystem } = this.battle;
    for (const { itemData, x, y } of itemsystem.itemList) {
      if (itemData.ID !== commondefine.ITEM_TianShu) continue;
      const { left, right, bottom, top } = mapsystem.getViewBound();
      const hero = rolesystem.getMyRole();
      if (!hero || (x >= left && x <= right && y >= bottom && y <= top)) continue;
      const [wayX, wayY] = [x - hero.centerX, y - hero.centerY];
      // As far from the hero as the view reaches that way.
      const roomX = (wayX > 0 ? right - MARGIN : left + MARGIN) - hero.centerX;
      const roomY = (wayY > 0 ? top - ABOVE : bottom + MARGIN) - hero.centerY;
      const share = Math.min(wayX ? roomX / wayX : 1, wayY ? roomY / wayY : 1);
      const [atX, atY] = [hero.centerX + wayX * share, hero.centerY + wayY * share];
      const length = lengthOf(wayX, wayY);
      swarm.put(this.#arrow, atX, atY, 1, 1, (Math.atan2(wayY, wayX) * 180) / Math.PI);
      swarm.put(this.#book, atX - (BESIDE * wayX) / length, atY - (BESIDE * wayY) / length, 0.8);
    }
  }
}
