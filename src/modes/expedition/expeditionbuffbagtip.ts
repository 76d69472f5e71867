import { text } from '#data/text';
import { node } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { ScrollView } from '#engine/touch/scrollview';
import { blessingCard, expeditionbuffcell } from '#modes/expedition/expeditionbuffcell';
import { expeditionmanager } from '#modes/expedition/expeditionmanager';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/expedition/expeditionbuffbagtip': expeditionbuffbagtip;
  }
}

/** The size of a card: four fit into a line. */
const CARD = 0.68;

/** The blessings gathered in this run, the newest first. */
export class expeditionbuffbagtip extends basetip {
  sv_content!: ScrollView;
  text_none!: Label;

  override onLoad(): void {
    super.onLoad();
    this.setTitle(text(203954));
    const { gathered } = expeditionmanager.instance;
    this.text_none.node.active = !gathered.length;
    for (const one of [...gathered].reverse()) {
      const card = blessingCard('card', { scale: CARD });
      this.sv_content.content.add(node('', { size: [220 * CARD, 464 * CARD] }, card));
      card.getComponent(expeditionbuffcell)!.setData(one);
    }
  }
}
