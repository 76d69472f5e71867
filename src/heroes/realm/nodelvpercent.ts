import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import { petmanager } from '#heroes/hero/petmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { fillBar } from '#ui/nodes/fillbar';
import { playOnce } from '#ui/skeletons/playonce';

/** How much of the realm's level is done. */
export class nodelvpercent extends basecomponent {
  txt_percent!: Label;
  bar_level!: ProgressBar;
  node_eft!: Node;
  #share: number | undefined;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const hero = petmanager.instance.getOnePosPet()!;
    const share = hero.curTimes / clientdb.instance.getPetLvInfoByLv(hero.getLevel())!.times;
    const before = this.#share;
    if (share === before) return;
    this.#share = share;
    this.txt_percent.text = `${text(410010)}${(100 * share).toFixed(2)}%`;
    fillBar(this.bar_level, share);
    if (before !== undefined) playOnce(this.node_eft, 'eft_life_304', 'hurt', this.node_eft.width * share, -5);
  }
}
