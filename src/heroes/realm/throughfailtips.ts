import { clientdb } from '#data/tables/clientdb';
import type { Label } from '#engine/text/label';
import { petmanager } from '#heroes/hero/petmanager';
import { feast } from '#heroes/training/feast';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/actor/throughfailtips': throughfailtips;
  }
}

/** A tribulation has failed, and makes the next one easier. */
export class throughfailtips extends feast {
  txt_nextpercent!: Label;
  override isHappy = false;

  override onLoad(): void {
    super.onLoad();
    const next = clientdb.instance.getThoughInfoByLv(petmanager.instance.getOnePosPet()!.throughLv + 1);
    this.txt_nextpercent.text = next ? `${next.extraPer / 100}%` : '';
  }
}
