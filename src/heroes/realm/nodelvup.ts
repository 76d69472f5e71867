import { clientdb } from '#data/tables/clientdb';
import type { Button } from '#engine/touch/button';
import { petmanager } from '#heroes/hero/petmanager';
import { growthstep } from '#heroes/training/growthstep';
import { offerTen } from '#heroes/training/offerten';
import { Server } from '#net/link/csdefmanager';

const TEN_OPEN = 100010;

/** A step within the realm's level. */
export class nodelvup extends growthstep {
  btn_lv_1!: Button;
  btn_lv_2!: Button;

  override onLoad(): void {
    super.onLoad();
    offerTen(this.btn_lv_1, this.btn_lv_2, TEN_OPEN, 423005);
    for (const [button, times] of [[this.btn_lv_1, 1] as const, [this.btn_lv_2, 10] as const]) {
      this.take(button, times, () => Server.Pet.upgrade(petmanager.instance.getOnePosPet()!.getID(), times));
    }
    this.redrawSoon();
  }

  protected override next() {
    const hero = petmanager.instance.getOnePosPet()!;
    return { row: clientdb.instance.getPetLvInfoByLv(hero.getLevel()), grown: hero.grown.praseLvAttr };
  }
}
