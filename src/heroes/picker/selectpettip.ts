import { TEAM_MSG } from '#data/events/eventdef';
import type { petdata } from '#heroes/hero/petdata';
import { selectpetcell } from '#heroes/picker/selectpetcell';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/team/selectpettip': selectpettip;
  }
}

/** The hero chosen for a place in a team, and the one who was there before. */
export interface PetAdded {
  petData: petdata;
  slotIdx: number;
  oldPetData?: petdata;
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    [TEAM_MSG.PETADDTOTEAM]: [PetAdded];
  }
}

interface Choice {
  /** The place in the team, from 1 on. */
  idx: number;
  oldpet?: petdata;
  list: readonly petdata[];
}

/** Heroes to choose from for a place in a team. The choice is emitted as `PETADDTOTEAM`. */
export class selectpettip extends basetip {
  lv_cell!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.addEvt(TEAM_MSG.PETADDTOTEAM, this.hide);
  }

  override receive({ idx, oldpet, list }: Choice): void {
    this.lv_cell.show(list, selectpetcell, (cell, hero) => cell.setData(hero, idx, oldpet));
    this.frame!.fitList(this.lv_cell, HIGHEST);
  }
}

const HIGHEST = 640;
