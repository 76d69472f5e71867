import { gathermanager } from '#battle/entry/gathermanager';
import { skillselected } from '#battle/picks/skillselected';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/skillselected_team': skillselected_team;
  }
}

/** px above the middle from which cards would cover the hero, and px from the upper edge where they lie then. */
const HIGH = 90;
const LOWER = 560;

/** The choice of skills in a team battle, which doesn't pause for it: small, and never in front of the hero. */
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

  /** When the battle ends, so does the choice. */
  override update(): void {
    if (gathermanager.instance.battle?.state.result) this.hide();
  }
}
