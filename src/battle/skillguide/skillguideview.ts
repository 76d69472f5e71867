import { levelmanager } from '#battle/mainline/levelmanager';
import { GUIDE_CELL, guideCell, skillguidecell } from '#battle/skillguide/skillguidecell';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { instantiate, seek } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { baseview } from '#ui/views/baseview';

const WITH_WEAPON = 1;

/** Skills that go well together, and the stages that unlock them. */
export class skillguideview extends baseview {
  txt_label_1!: Label;
  txt_label_2!: Label;

  override onLoad(): void {
    super.onLoad();
    this.txt_label_1.text = text(424001);
    this.txt_label_2.text = text(424002);
    const [weapons, others] = ['wp_content', 'other_content'].map((name) => seek(this.node, name)!);
    const stage = levelmanager.instance.getCurMapId();
    for (const row of clientdb.instance.rows('skillguide')) {
      const cell = add(row.type === WITH_WEAPON ? weapons : others);
      cell.setData(row);
      cell.setType(stage < row.chapterNeed ? GUIDE_CELL.LOCKED : GUIDE_CELL.OPEN);
    }
    add(others).setType(GUIDE_CELL.MORE);
  }
}

const add = (section: Node) => section.add(instantiate(guideCell)).getComponent(skillguidecell)!;
