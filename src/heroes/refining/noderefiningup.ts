import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Button } from '#engine/touch/button';
import { petmanager } from '#heroes/hero/petmanager';
import { growthstep } from '#heroes/training/growthstep';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Quenches the body that all five elements have filled: it may take several tries. */
export class noderefiningup extends growthstep {
  btn_lv_1!: Button;
  btn_lv_2!: Button;

  override onLoad(): void {
    super.onLoad();
    for (const [button, times] of [[this.btn_lv_1, 1] as const, [this.btn_lv_2, 10] as const]) {
      this.take(button, times, () => Server.Pet.bodyQuench(petmanager.instance.getOnePosPet()!.getID(), times));
    }
    this.redrawSoon();
  }

  protected override next() {
    const hero = petmanager.instance.getOnePosPet()!;
    return { row: clientdb.instance.getBodyCfgByLv(hero.bodyLv), grown: hero.grown.bodyLvAttr };
  }

  /** The hero's realm has to be high enough. */
  protected override allowed(): boolean {
    const db = clientdb.instance;
    const hero = petmanager.instance.getOnePosPet()!;
    const { condition } = db.getBodyCfgByLv(hero.bodyLv)!;
    if (hero.getLevel() >= condition) return true;
    const { phase, stageBig } = db.getPetLvInfoByLv(condition)!;
    tipsmanager.instance.flyMsg(text(410025, db.getState(phase, stageBig, 0)));
    return false;
  }
}
