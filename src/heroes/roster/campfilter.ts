import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { fieldTypes, part } from '#engine/prefab';
import { companions } from '#heroes/hero/jades';
import { iconButton, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

const CAMPS = [1, 2, 3, 4];
const FAINT = 170;

/** All heroes, or those of one camp; only camps with heroes can be chosen. */
export class campfilter extends basecomponent {
  /** 0: all. */
  camp = 0;
  together = true;
  /** Called when the player has chosen a camp. */
  chosen = (): void => {};

  override onLoad(): void {
    super.onLoad();
    const camps = new Set(companions().map(({ camp }) => camp));
    for (const [camp, image] of this.node.children.entries()) {
      image.active = camp ? camps.has(camp) : this.together;
      this.onPress(image, () => {
        if (camp === this.camp) return;
        this.camp = camp;
        this.#mark();
        this.chosen();
      });
    }
    this.#mark();
  }

  includes(camp: number): boolean {
    return !this.camp || this.camp === camp;
  }

  #mark(): void {
    for (const [camp, image] of this.node.children.entries()) {
      const isChosen = camp === this.camp;
      image.scale = isChosen ? 1.2 : 1;
      image.opacity = isChosen ? 255 : FAINT;
    }
  }
}

fieldTypes.camps = campfilter;

/**
 * Named `camps_...` it fills the field of the same name. With a `camp`, this one is chosen at first, and "all" can't be
 * chosen.
 */
export const campFilter = (name: string, at: readonly [number, number], camp = 0): Node =>
  row(
    name,
    { at, anchor: [0, 0.5], spacingX: 20, with: part(campfilter, { camp, together: !camp }) },
    iconButton('img_0', 'ui/disc/7', { size: [58, 58] }, nightText('', '全', { at: [0, 1], fontSize: 26, bold: true })),
    ...CAMPS.map((camp) => iconButton(`img_${camp}`, `ui/camp/${camp}`, { size: [58, 58] })),
  );
