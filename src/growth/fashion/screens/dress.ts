import type { FASHION_TYPE } from '#data/commondefine';
import type { Node } from '#engine/node';
import type { fashiondata } from '#growth/fashion/fashiondata';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { systemmanager } from '#ui/systems/systemmanager';

/** Tries fashions on, by type: 0 is the default one, and what has no entry stays. */
export function dress(hero: Node, outfit: readonly (number | undefined)[]): void {
  const model = hero.getComponent(rolemodel)!;
  outfit.forEach((id, type) => {
    if (type && id !== undefined)
      model.updateFashionByType(type as FASHION_TYPE, id, systemmanager.instance.playerLevel);
  });
}

/** The player's hero with this one above all that is worn. */
export function dressIn(hero: Node, { type1, baseID }: fashiondata): void {
  hero.getComponent(rolemodel)!.showPlayer();
  dress(hero, Object.assign([], { [type1]: baseID }));
}
