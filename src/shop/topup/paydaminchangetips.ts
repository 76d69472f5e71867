import { DIAMOND, PAID_DIAMOND } from '#data/goods';
import { text } from '#data/text';
import { Server } from '#net/link/csdefmanager';
import { caption } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { purchasetip } from '#ui/purchase/purchasetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/paydaminchangetips': paydaminchangetips;
  }
}

/** Changes paid diamonds into ordinary ones, one for one. */
export class paydaminchangetips extends purchasetip {
  icon_from!: c_icon;
  icon_to!: c_icon;
  protected override currency = PAID_DIAMOND;
  protected override price = 1;
  protected override limit = 9999;
  protected override readonly refusal = 421003;

  override onLoad(): void {
    super.onLoad();
    caption(this.btn_buy, text(105044));
    for (const [icon, id] of [
      [this.icon_from, PAID_DIAMOND],
      [this.icon_to, DIAMOND],
    ] as const) {
      icon.setItemId(id);
      icon.setNoClicking();
    }
    const { accept } = this.count_buy;
    this.count_buy.accept = (wanted) => {
      const count = accept(wanted);
      for (const icon of [this.icon_from, this.icon_to]) icon.setCount(count);
      return count;
    };
    this.refresh();
  }

  protected override most(): number {
    return this.owned;
  }

  /** Stays open for more. */
  protected override buy(count: number): void {
    Server.Player.callPayDiamond2Diamond(count);
  }
}
