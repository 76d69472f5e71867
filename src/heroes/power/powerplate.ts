import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { fieldTypes, nested, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { AttributeMap } from '#heroes/power/attributes';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { colour, heading, iconButton, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { countUp } from '#ui/nodes/countup';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** How strong something makes the hero; its button lists the attributes. */
export class powerplate extends basecomponent {
  text_power!: Label;
  btn_info!: Button;
  #attributes: AttributeMap = {};
  #power = 0;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_info, () => tipsmanager.instance.showAddAttrTip(this.#attributes));
  }

  show(attributes: AttributeMap): void {
    const before = this.#power;
    this.#attributes = attributes;
    this.#power = petcalculatemanager.instance.getFightPointByAttr(attributes);
    countUp(this.text_power, before || this.#power, this.#power, 0.6, (value) =>
      commontool.instance.intToString(value),
    );
  }
}

fieldTypes.power = powerplate;

/** For the lower edge of the moon gate; named `power_...` it is bound. */
export const powerPlate = (name: string, place: Place): Node =>
  nested(
    name,
    () =>
      sprite(
        name,
        'ui/title/ribbon',
        { size: [300, 80], with: part(powerplate) },
        heading('', 101033, { at: [-66, 1], fontSize: 28, color: colour.straw }),
        nightText('text_power', '', { at: [20, 1], size: [106, 50], fontSize: 36, bold: true, color: colour.straw }),
        iconButton(
          'btn_info',
          'ui/pill/dark',
          { at: [100, 1], size: [44, 44] },
          nightText('', 'i', { fontSize: 26, bold: true, color: colour.straw }),
        ),
      ),
    place,
  );
