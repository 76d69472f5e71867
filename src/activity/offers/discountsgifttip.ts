import { rewardstip } from '#activity/offers/rewardstip';
import { type DiscountRow, discounts } from '#activity/packs/activity27';
import type { Pack } from '#ui/rewards/packrow';
import { phaseTime } from '#ui/rewards/timeleft';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/discountsgifttip': discountsgifttip;
  }
}

/** The discount packs as a popup, which a banner opens. */
export class discountsgifttip extends rewardstip<DiscountRow> {
  protected override readonly timeLeft = phaseTime;

  protected override entries(): Pack[] {
    return discounts(this.activity.activity, this.rows);
  }
}
