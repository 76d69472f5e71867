import { NET_EVT } from '#data/events/eventdef';
import { artpage } from '#growth/arts/artpage';
import { rankOf } from '#growth/arts/risingart';
import { wuxue_cell_2 } from '#growth/arts/wuxue_cell_2';
import { wuxuemanager } from '#growth/martial/wuxuemanager';

const { gongfa } = wuxuemanager.instance;

/** The techniques. */
export class layer_wuxue_2 extends artpage {
  protected readonly cell = wuxue_cell_2;
  protected readonly answers = [NET_EVT.WUXUE_GONGFA_UP_SUCCESS];

  protected ids = () => gongfa.ids;
  protected levelOf = (id: number) => gongfa.getLevel(id) ?? 0;
  protected rank = (id: number) => rankOf(gongfa, id);
}
