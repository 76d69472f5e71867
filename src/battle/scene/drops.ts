import type { battleitem } from '#battle/drops/battleitem';
import type { itemsystem } from '#battle/drops/itemsystem';
import type { baseentity } from '#battle/entity/baseentity';
import { clientdb } from '#data/tables/clientdb';
import { angleOf } from '#engine/angles';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** Colours of the light of orbs, and of everything else. */
const lights: Record<number, number> = {
  ...{ 1001: 0x7fffd8, 1002: 0x9be4ff, 1003: 0xdcb8ff, 1004: 0xffe29a, 1005: 0xffa08a },
};
export const lightOf = (id: number): number => lights[id] ?? 0xffe29a;

/** Seconds of the jump out of a fallen foe, and its height in px. */
const LEAP = 0.32;
const HEIGHT = 46;

/** What lies on the ground or flies to a hero. */
export class drops {
  readonly #pictures = new Map<number, Stamp | undefined>();
  readonly #glow: Stamp | undefined;
  readonly #trail: Stamp | undefined;
  #time = 0;

  constructor(
    readonly system: itemsystem,
    sheet: Sheet,
  ) {
    for (const { ID, code1 } of clientdb.instance.rows('fightitem')) {
      this.#pictures.set(ID, sheet.picture(`drop/${code1}`));
    }
    this.#trail = sheet.picture('bullet/gleam');
    this.#glow = sheet.picture('effect/glow', 0.5);
  }

  /** Moves all drops to a hero after the battle has ended. */
  gather({ centerX, centerY }: baseentity, dt: number): void {
    const share = 1 - 0.02 ** dt;
    for (const item of this.system.itemList) {
      item.x += (centerX - item.x) * share;
      item.y += (centerY - item.y) * share;
    }
  }

  draw(swarm: Swarm, dt: number): void {
    this.#time += dt;
    const { itemList } = this.system;
    for (let i = 0; i < itemList.length; i++) {
      this.#draw(swarm, itemList[i]);
    }
  }

  #draw(swarm: Swarm, { itemData, x, y, from, hero, isBackingOff, age }: battleitem): void {
    const picture = this.#pictures.get(itemData.ID);
    if (hero) {
      if (!isBackingOff) {
        const way = angleOf(hero.centerX - x, hero.centerY - y);
        swarm.put(this.#trail, x, y, 0.7, 1, way - 90, lightOf(itemData.ID), 0.6);
      }
      swarm.put(picture, x, y, isBackingOff ? 1.2 : 1);
      return;
    }
    if (age < LEAP) {
      const share = age / LEAP;
      const up = Math.sin(share * Math.PI);
      const [atX, atY] = [from.x + (x - from.x) * share, from.y + (y - from.y) * share];
      swarm.put(picture, atX, atY + HEIGHT * up, 0.6 + 0.4 * share + 0.2 * up);
      return;
    }
    const breath = Math.sin(4 * this.#time + x);
    if (itemData.code2) swarm.put(this.#glow, x, y, 0.9 + 0.1 * breath, undefined, 0, 0xffe29a, 0.55);
    swarm.put(picture, x, y + 3 * breath, 1);
  }
}
