import type { FASHION_TYPE } from '#data/commondefine';
import type { Node } from '#engine/node';
import type { fashiondata } from '#growth/fashion/fashiondata';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { systemmanager } from '#ui/systems/systemmanager';

/** Shows fashions on the hero, by type: 0 is the default look, and without an entry nothing changes. */
export function dress(hero: Node, outfit: readonly (number | undefined)[]): void {
  const model = hero.getComponent(rolemodel)!;
  outfit.forEach((id, type) => {
    if (type && id !== undefined)
      model.updateFashionByType(type as FASHION_TYPE, id, systemmanager.instance.playerLevel);
  });
}

/** Shows the player's hero in what he wears, but with this fashion. */
export function dressIn(hero: Node, { type1, baseID }: fashiondata): void {
  hero.getComponent(rolemodel)!.showPlayer();
  dress(hero, Object.assign([], { [type1]: baseID }));
}
