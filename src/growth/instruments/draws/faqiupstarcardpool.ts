import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import { faqimanager } from '#growth/instruments/faqimanager';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqiupstarcardpool': faqiupstarcardpool;
  }
}

/** The card pool has reached its next level. */
export class faqiupstarcardpool extends basetip {
  txt_lastlv!: Label;
  txt_curlv!: Label;

  override onLoad(): void {
    super.onLoad();
    const { cardPoolLv } = faqimanager.instance;
    this.txt_lastlv.text = text(433034) + (cardPoolLv - 1);
    this.txt_curlv.text = text(433034) + cardPoolLv;
  }
}
