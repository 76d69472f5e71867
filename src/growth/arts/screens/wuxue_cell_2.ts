import { clientdb } from '#data/tables/clientdb';
import { artcell } from '#growth/arts/screens/artcell';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { Server } from '#net/link/csdefmanager';

/** A technique; the hero learns it when his body reaches a certain level. */
export class wuxue_cell_2 extends artcell {
  protected readonly tier = wuxuemanager.instance.gongfa;
  protected readonly folder = 2;

  protected levelUp(id: number): boolean {
    return Server.WuxueEffect2.levelUp(id);
  }

  protected lesson(): string {
    const body = this.tier.getConfigData(this.id, 1)!.conditionRefiningLv;
    return `${clientdb.instance.getBodyCfgByLv(body)?.name ?? ''}领悟`;
  }
}
