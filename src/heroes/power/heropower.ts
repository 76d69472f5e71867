import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { nested, type Place, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { petmanager } from '#heroes/hero/petmanager';
import { powerRibbon } from '#heroes/power/powerribbon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { countUp } from '#ui/nodes/countup';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** How strong the player is: counts up with each gain; its button lists the attributes. */
class heropower extends basecomponent {
  text_power!: Label;
  btn_info!: Button;
  #power = 0;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_info, () =>
      tipsmanager.instance.showAddAttrtipforpet(petmanager.instance.getOnePosPetAllAttr()),
    );
    this.redrawSoon();
  }

  override redraw(): void {
    const before = this.#power;
    this.#power = petmanager.instance.getTeamFightPoint();
    if (this.#power === before) return;
    countUp(this.text_power, before || this.#power, this.#power, 0.6, (value) =>
      commontool.instance.intToString(value),
    );
  }
}

/** A power ribbon that keeps itself up to date. */
export const heroPower = (place: Place): Node => nested('', () => powerRibbon({ with: part(heropower) }), place);
