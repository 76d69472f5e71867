import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { RichText } from '#engine/text/richtext';
import { showAwake } from '#heroes/awakening/awakemark';
import type { petdata } from '#heroes/hero/petdata';
import { basecomponent } from '#ui/nodes/basecomponent';

const MARGIN = 32;

/** One awakening of a hero, made or still ahead. */
export class cell_juexing extends basecomponent {
  img_bg!: Sprite;
  node_awake!: Node;
  text_desc1!: RichText;
  cellHeight = 0;

  setData(hero: petdata, { awake, desc }: Row<'petstarlv'>): void {
    const isAhead = awake > hero.getAwake();
    this.text_desc1.text = `${desc}${text(isAhead ? 203687 : 203688)}`;
    showAwake(this.node_awake, hero.baseQuality, awake, isAhead);
    this.img_bg.grey = isAhead;
    this.cellHeight = Math.ceil(this.text_desc1.node.height + MARGIN);
    for (const one of [this.node, this.img_bg.node]) one.setSize(one.width, this.cellHeight);
  }
}
