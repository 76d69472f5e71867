import { CLOTH } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { effectsOf, initAttr, sumByID } from '#heroes/power/attributes';
import type { Player, System } from './player';

const db = clientdb.instance;

/** Fashions by star. */
export class Fashion implements System {
  readonly #stars = new Map<number, number>();

  grow(player: Player): boolean {
    if (!player.opens(140003)) return false;
    for (const { ID } of db.rows('fashion')) {
      const price = db.getFashionActiveCostListByBaseId(ID);
      if (price.length && !this.#stars.has(ID) && player.raise(price, 3301)) this.#stars.set(ID, 0);
    }
    for (let grew = false; ; grew = true) {
      // Cloth for the star that costs least.
      const next = [...this.#stars]
        .map(([id, star]) => ({ id, star, cloth: clothFor(id, star) }))
        .filter(({ cloth }) => cloth)
        .sort((a, b) => a.cloth! - b.cloth!)[0];
      if (!next || !player.raise([{ itemId: CLOTH, need: next.cloth! }], 3302)) return grew;
      this.#stars.set(next.id, next.star + 1);
    }
  }

  /** The item of a fashion of this quality that the player still lacks. */
  missing(quality: number): number | undefined {
    return db.rows('fashion').find((row) => row.quality === quality && row.costItem && !this.#stars.has(row.ID))
      ?.costItem;
  }

  attributes() {
    const rows = [...this.#stars].map(([id, star]) => effectsOf(db.getData('fashionstar')![id][star]));
    return initAttr(sumByID(...rows));
  }
}

const clothFor = (id: number, star: number) =>
  db.getFashionStarCostListByBaseId(id, star).find(({ itemId }) => itemId === CLOTH)?.need;
