import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { chineseNumeral } from '#data/tools/format';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { petmanager } from '#heroes/hero/petmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { playOnce } from '#ui/skeletons/playonce';

/** The realm that the hero has reached and its layer, and on the summit the next realm. */
export class nodeshowlv extends basecomponent {
  txt_lv_1!: Label;
  txt_lv_2!: Label;
  node_goal!: Node;
  txt_goal!: Label;
  node_eft!: Node;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const db = clientdb.instance;
    const { level, phase, stageBig, stageSmall } = db.getPetLvInfoByLv(petmanager.instance.getOnePosPet()!.getLevel())!;
    const goal = db.rows('petlv').find((row) => row.level > level && row.stageSmall === 1);
    const layer = chineseNumeral(stageSmall, text) + text(170000);
    this.txt_lv_1.text = db.getState(phase, stageBig, 0);
    this.node_goal.active = !!goal;
    if (goal) this.txt_goal.text = db.getState(goal.phase, goal.stageBig, 0);
    if (this.txt_lv_2.text && this.txt_lv_2.text !== layer) playOnce(this.node_eft, 'effect_hurt_004', 'hurt');
    this.txt_lv_2.text = layer;
  }
}
