import { clientdb } from '#data/tables/clientdb';
import type { Sprite } from '#engine/picture/sprite';
import { tapicon } from '#ui/icons/tapicon';
import { uihelper } from '#ui/uihelper';

interface Artifact {
  getBase(): { suitId: number };
}

/** The two artifacts that a hero wears, each as the icon of its suit; one icon if both are of the same suit. */
export class c_artifact extends tapicon {
  img_artiface1!: Sprite;
  img_artiface2!: Sprite;
  img_suit!: Sprite;

  setData(first?: Artifact | null, second?: Artifact | null): void {
    const [one, two] = [first, second].map((artifact) => artifact && suitPicture(artifact.getBase().suitId));
    const isSuit = !!one && first?.getBase().suitId === second?.getBase().suitId;
    this.img_artiface1.picture = one || EMPTY;
    this.img_artiface2.picture = two || EMPTY;
    this.img_artiface1.node.active = this.img_artiface2.node.active = !isSuit;
    this.img_suit.node.active = isSuit;
    if (isSuit) this.img_suit.picture = one;
  }
}

const EMPTY = 'ui/mark/plus';

function suitPicture(suitId: number): string | undefined {
  const row = clientdb.instance.find('artifactsuit', { suitId });
  return row ? uihelper.instance.getIconResByCode(row.suitIcon) : undefined;
}
