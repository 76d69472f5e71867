import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import type { fashiondata } from '#growth/fashion/fashiondata';
import { dressIn } from '#growth/fashion/screens/dress';
import { feast } from '#heroes/training/feast';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/fashion/fashionactivesuccesstip': fashionactivesuccesstip;
  }
}

/** Shown when a fashion was activated. */
export class fashionactivesuccesstip extends feast {
  text_name!: Label;
  node_base!: Node;

  override receive(fashion: fashiondata): void {
    dressIn(this.node_hero, fashion);
    this.text_name.text = fashion.getBase().name;
    const given = Object.entries(fashion.getStarAttrByLv(fashion.star));
    this.node_base.children.forEach((line, i) => {
      line.active = i < given.length;
      if (!line.active) return;
      const [id, value] = given[i];
      line.getComponent(TextBase)!.text = clientdb.instance.getAttrStr(Number(id), value);
    });
  }
}
