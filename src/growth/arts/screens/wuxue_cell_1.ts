import { clientdb } from '#data/tables/clientdb';
import { artcell } from '#growth/arts/screens/artcell';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { Server } from '#net/link/csdefmanager';

/** An inner method; the hero learns it when he reaches a certain realm. */
export class wuxue_cell_1 extends artcell {
  protected readonly tier = wuxuemanager.instance.xinfa;
  protected readonly folder = 1;

  protected levelUp(id: number): boolean {
    return Server.WuxueEffect1.levelUp(id);
  }

  protected lesson(): string {
    const db = clientdb.instance;
    const realm = db.find('petlv', { level: this.tier.getConfigData(this.id, 1)!.conditionPetLv });
    return `${realm ? db.getState(realm.phase, realm.stageBig, 0) : ''}领悟`;
  }
}
