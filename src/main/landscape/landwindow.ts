import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, nested, node, type Place, part, sprite } from '#engine/prefab';
import { placard } from '#main/landscape/placard';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateFoe, type latemodel } from '#ui/skeletons/latemodel';

/** Moves a land's strips so that its landmarks stand in the middle. */
const SHIFT = 130;

/** A framed window into a land, out of which somebody leans; a closed one is grey and empty. */
export class landwindow extends basecomponent {
  img_land!: Sprite;
  node_guest!: Node;
  #guest: latemodel | undefined;

  /** `guest`: a foe by his look in the table `pet`. */
  show(chapter: number, guest = '', isOpen = true): void {
    this.img_land.picture = placard(chapter, SHIFT, this.node.width, this.node.height);
    this.img_land.grey = !isOpen;
    this.#guest ??= lateFoe(this.node_guest);
    this.#guest.show(isOpen ? guest : '');
  }
}

fieldTypes.window = landwindow;

/** Named `window_...` it fills the field of the same name. `guest`: where the foe in it stands. */
export const landWindow = (name: string, place: Place, guest: Place = {}): Node =>
  nested(
    name,
    () => node('landwindow', { with: part(landwindow) }, sprite('img_land', ''), node('node_guest', guest)),
    place,
  );
