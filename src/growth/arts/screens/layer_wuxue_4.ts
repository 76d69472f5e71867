import { artpage } from '#growth/arts/screens/artpage';
import { wuxue_cell_4 } from '#growth/arts/screens/wuxue_cell_4';
import { wuxuemanager } from '#growth/arts/wuxuemanager';

const { shengong } = wuxuemanager.instance;

/** The divine skills. */
export class layer_wuxue_4 extends artpage {
  protected readonly cell = wuxue_cell_4;

  protected ids = () => shengong.ids;
  /** Only two levels, because on this page the player can only activate a skill. */
  protected levelOf = (id: number) => (shengong.isLearned(id) ? 1 : 0);

  protected rank(id: number): number {
    if (shengong.isLearned(id)) return 2;
    return shengong.isCanActivate(id) ? 1 : 3;
  }
}
