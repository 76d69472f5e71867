import type { Label } from '#engine/text/label';
import { drawresults } from '#shop/draws/drawresults';
import type { Drop } from '#ui/goods/goods';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/summon/s_petshow': s_petshow;
  }
}

/** One large card with its description. */
export class s_petshow extends drawresults {
  text_desc!: Label;

  protected override deal([drop]: readonly Drop[]): void {
    const card = this.addCard(drop);
    card.node.setPosition(0, 210);
    this.put(card.node, card.quality, 1.5);
    this.text_desc.text = card.getData()?.getBase().instruction ?? '';
    this.text_desc.node.active = false;
  }

  protected override shownAll(): void {
    super.shownAll();
    this.text_desc.node.active = true;
  }
}
