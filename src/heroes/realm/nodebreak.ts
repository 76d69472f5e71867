import { clientdb } from '#data/tables/clientdb';
import type { Button } from '#engine/touch/button';
import { petmanager } from '#heroes/hero/petmanager';
import { growthstep } from '#heroes/training/growthstep';
import { Server } from '#net/link/csdefmanager';

/** One of the breakthroughs that open the next stage. */
export class nodebreak extends growthstep {
  btn_break!: Button;

  override onLoad(): void {
    super.onLoad();
    this.take(this.btn_break, 1, () => Server.Pet.break(petmanager.instance.getOnePosPet()!.getID()));
    this.redrawSoon();
  }

  protected override next() {
    const hero = petmanager.instance.getOnePosPet()!;
    return { row: clientdb.instance.getBreakCfgByLv(hero.breakLv + 1), grown: hero.grown.breakLvAttr };
  }
}
