import type { battleitem } from '#battle/drops/battleitem';
import type { itemsystem } from '#battle/drops/itemsystem';
import { clientdb } from '#data/tables/clientdb';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** What lies on the ground or flies to a hero. */
export class drops {
  readonly #pictures = new Map<number, Stamp | undefined>();
  readonly #glow: Stamp | undefined;
  #time = 0;

  constructor(
    readonly system: itemsystem,
    sheet: Sheet,
  ) {
    for (const { ID, code1 } of clientdb.instance.rows('fightitem')) {
      this.#pictures.set(ID, sheet.picture(`drop/${code1}`));
    }
    this.#glow = sheet.picture('effect/glow', 0.5);
  }

  draw(swarm: Swarm, dt: number): void {
    this.#time += dt;
    const { itemList } = this.system;
    for (let i = 0; i < itemList.length; i++) this.#draw(swarm, itemList[i]);
  }

  #draw(swarm: Swarm, { itemData, x, y, hero, isBackingOff }: battleitem): void {
    const picture = this.#pictures.get(itemData.ID);
    if (hero) {
      swarm.put(picture, x, y, isBackingOff ? 1.2 : 1);
      return;
    }
    const breath = Math.sin(4 * this.#time + x);
    if (itemData.code2) swarm.put(this.#glow, x, y, 0.9 + 0.1 * breath, undefined, 0, 0xffe29a, 0.55);
    swarm.put(picture, x, y + 3 * breath, 1);
  }
}
