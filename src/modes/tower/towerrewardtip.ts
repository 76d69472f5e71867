import { text } from '#data/text';
import { towermanager } from '#modes/tower/towermanager';
import { Server } from '#net/link/csdefmanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { goodsIn } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import { progressrow } from '#ui/rewards/progressrow';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tower/towerrewardtip': towerrewardtip;
  }
}

/** The special rewards of a tower's floors that the player has yet to take. */
export class towerrewardtip extends basetip {
  lv_rewards!: pxlistview;
  #type = 0;

  setData(type: number): void {
    this.#type = type;
    this.redrawSoon();
  }

  override redraw(): void {
    const towers = towermanager.instance;
    const { floor: highest } = towers.getTowerDB(this.#type);
    this.lv_rewards.show(towers.prizesLeft(this.#type), progressrow, (row, one) => {
      const { floor, towerType } = one;
      row.setData({
        lead: leaf('登塔', floor),
        title: text(203740, floor),
        goods: goodsIn(one, 'specialReward#', 'specialNum#'),
        progress: [highest, floor],
        taken: false,
        claim: () => Server.Tower.reward(towerType, floor),
      });
    });
  }
}
