import type { gathercontrol } from '#battle/world/gathercontrol';
import { commondefine } from '#data/commondefine';
import { angleOf, lengthOf } from '#engine/angles';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** px from the edges of the view; above, the counters hide what is behind them, and take more room. */
const MARGIN = 70;
const HIDDEN = 130;
const ABOVE = 210;
/** From the arrow to the picture of what it points to. */
const BESIDE = 52;

/** Arrows to books and bosses that are out of view. */
export class signposts {
  readonly #arrow: Stamp | undefined;
  readonly #book: Stamp | undefined;
  readonly #boss: Stamp | undefined;

  constructor(
    readonly battle: gathercontrol,
    sheet: Sheet,
  ) {
    this.#arrow = sheet.picture('hud/pointer');
    this.#book = sheet.picture('drop/fightitem_tianshu');
    this.#boss = sheet.picture('icon/crowned-skull');
  }

  draw(swarm: Swarm): void {
    const { itemsystem, enemysystem } = this.battle;
    for (const { itemData, x, y } of itemsystem.itemList)
      if (itemData.ID === commondefine.ITEM_TianShu) this.#point(swarm, x, y, this.#book, 0.8);
    for (const monster of enemysystem.enemyList)
      if (monster.data.isBoss && !monster.isDead()) this.#point(swarm, monster.x, monster.centerY, this.#boss, 0.7);
  }

  #point(swarm: Swarm, x: number, y: number, picture: Stamp | undefined, size: number): void {
    const { mapsystem, rolesystem } = this.battle;
    const { left, right, bottom, top } = mapsystem.getViewBound();
    const hero = rolesystem.getMyRole();
    if (!hero || (x >= left && x <= right && y >= bottom && y <= top - HIDDEN)) return;
    const wayX = x - hero.centerX;
    const wayY = y - hero.centerY;
    // The point where the line from the hero reaches the edge of the view.
    const roomX = (wayX > 0 ? right - MARGIN : left + MARGIN) - hero.centerX;
    const roomY = (wayY > 0 ? top - ABOVE : bottom + MARGIN) - hero.centerY;
    const share = Math.min(wayX ? roomX / wayX : 1, wayY ? roomY / wayY : 1);
    const atX = hero.centerX + wayX * share;
    const atY = hero.centerY + wayY * share;
    const length = lengthOf(wayX, wayY);
    swarm.put(this.#arrow, atX, atY, 1, 1, angleOf(wayX, wayY));
    swarm.put(picture, atX - (BESIDE * wayX) / length, atY - (BESIDE * wayY) / length, size);
  }
}
