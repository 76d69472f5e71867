import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import { node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { animaldata } from '#growth/beasts/animaldata';
import { beastStars, showStar } from '#growth/beasts/beaststars';
import { paperText } from '#ui/blocks';
import { burst } from '#ui/growth/burst';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A beast's skill at a star. */
export class starcard extends basecomponent {
  node_star!: Node;
  txt_name!: Label;
  txt_skilldesc!: Label;

  /** `reached`: the beast has just got this star. */
  show(beast: animaldata, star: number, reached: boolean): void {
    const db = clientdb.instance;
    const { name, desc } = db.getData('skill')![db.getAnlStarById(beast.baseID, star)!.skill];
    showStar(this.node_star, star);
    this.txt_name.text = name;
    this.txt_skilldesc.text = desc;
    if (reached && star) burst(this.node_star.children[star - 1], 120);
  }
}

export const starCard = (name: string, place: Place): Node =>
  node(
    name,
    { size: [284, 180], ...place, with: part(starcard) },
    sprite('', 'ui/panel/inner', { size: [284, 180] }),
    beastStars('node_star', 34, { at: [0, 60] }),
    paperText('txt_name', '', { at: [0, 24], size: [250, 34], fontSize: 26, bold: true }),
    paperText('txt_skilldesc', '', { at: [0, -38], size: [256, 88], overflow: 'shrink', fontSize: 22 }),
  );
