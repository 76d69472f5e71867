import type { Node } from '#engine/node';
import { TextBase } from '#engine/text/textbase';
import { artpage } from '#growth/arts/screens/artpage';
import { rankOf } from '#growth/arts/screens/risingart';
import { wuxue_cell_1 } from '#growth/arts/screens/wuxue_cell_1';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { effectText } from '#heroes/power/effectstext';

const { xinfa } = wuxuemanager.instance;

/** The inner methods, and what they give together. */
export class layer_wuxue_1 extends artpage {
  node_addLayout!: Node;
  protected readonly cell = wuxue_cell_1;

  protected ids = () => xinfa.ids;
  protected levelOf = (id: number) => xinfa.getLevel(id) ?? 0;
  protected rank = (id: number) => rankOf(xinfa, id);

  override redraw(): void {
    super.redraw();
    const sum = Object.entries(xinfa.attributes);
    this.node_addLayout.children.forEach((line, i) => {
      line.active = i < sum.length;
      if (line.active) line.getComponent(TextBase)!.text = effectText(Number(sum[i][0]), sum[i][1]);
    });
  }
}
