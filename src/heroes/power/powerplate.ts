import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { fieldTypes, nested, type Place, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { AttributeMap } from '#heroes/power/attributes';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { powerRibbon } from '#heroes/power/powerribbon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { countUp } from '#ui/nodes/countup';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** How strong something makes the hero; its button lists the attributes. */
export class powerplate extends basecomponent {
  text_power!: Label;
  btn_info!: Button;
  #attributes: AttributeMap = {};
  #power: number | undefined;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_info, () => tipsmanager.instance.showAddAttrTip(this.#attributes));
  }

  show(attributes: AttributeMap): void {
    const before = this.#power;
    this.#attributes = attributes;
    this.#power = petcalculatemanager.instance.getFightPointByAttr(attributes);
    if (this.#power === before) return;
    countUp(this.text_power, before ?? this.#power, this.#power, 0.6, (value) =>
      commontool.instance.intToString(value),
    );
  }
}

fieldTypes.power = powerplate;

/** A power ribbon with this component; named `power_...` it fills the field of the same name. */
export const powerPlate = (name: string, place: Place): Node =>
  nested(name, () => powerRibbon({ with: part(powerplate) }), place);
