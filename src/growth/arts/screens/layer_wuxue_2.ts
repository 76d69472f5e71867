import { artpage } from '#growth/arts/screens/artpage';
import { rankOf } from '#growth/arts/screens/risingart';
import { wuxue_cell_2 } from '#growth/arts/screens/wuxue_cell_2';
import { wuxuemanager } from '#growth/arts/wuxuemanager';

const { gongfa } = wuxuemanager.instance;

/** The techniques. */
export class layer_wuxue_2 extends artpage {
  protected readonly cell = wuxue_cell_2;

  protected ids = () => gongfa.ids;
  protected levelOf = (id: number) => gongfa.getLevel(id) ?? 0;
  protected rank = (id: number) => rankOf(gongfa, id);
}
