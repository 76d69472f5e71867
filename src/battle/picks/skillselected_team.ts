import { gathermanager } from '#battle/entry/gathermanager';
import { skillselected } from '#battle/picks/skillselected';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/skillselected_team': skillselected_team;
  }
}

/** px above the middle from which the hero would be behind the cards, and where they lie then, from the upper edge. */
const HIGH = 90;
const LOWER = 560;

/** The same over a battle that goes on: small, and never before the hero. */
export class skillselected_team extends skillselected {
  node_choice!: Node;

  override onLoad(): void {
    super.onLoad();
    this.hideTouchNode();
    const { rolesystem, mapsystem } = gathermanager.instance.battle!;
    const hero = rolesystem.getMyRole();
    if (!hero || (hero.y - mapsystem.cameraY) * mapsystem.zoom < HIGH) return;
    const place = this.node_choice.getComponent(Widget)!;
    place.top = LOWER;
    place.apply();
  }

  /** Whatever ends the battle ends the choice. */
  override update(): void {
    if (gathermanager.instance.battle?.state.result) this.hide();
  }
}
