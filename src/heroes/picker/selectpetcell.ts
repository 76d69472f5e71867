import { TEAM_MSG } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import { playerdata } from '#main/player/playerdata';
import { paperText, smallGoldButton } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

/** A hero who can take a place in a team. */
export class selectpetcell extends basecomponent {
  btn_right!: Button;
  icon_hero!: c_icon;
  text_name!: Label;
  text_lv!: Label;

  setData(petData: petdata, slotIdx: number, oldPetData?: petdata): void {
    const { name, quality } = petData.getBase();
    const isOwn = petData === petmanager.instance.getOnePosPet();
    this.icon_hero.setItem(petData);
    this.text_name.text = isOwn ? playerdata.instance.getRoleName() : name;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(quality, 0);
    this.text_lv.text = `${isOwn ? playerdata.instance.getLevel() : petData.getLevel()}${text(104028)}`;
    this.onPress(this.btn_right, () =>
      eventmanager.getInstance().emit(TEAM_MSG.PETADDTOTEAM, { petData, slotIdx, oldPetData }),
    );
  }
}

export const selectPetCell = () =>
  sprite(
    'selectpetcell',
    'ui/row/light',
    { size: [540, 122], with: part(selectpetcell) },
    itemIcon('icon_hero', { at: [-206, 0] }),
    paperText('text_name', '', { at: [-140, 20], anchor: [0, 0.5], widest: 220, fontSize: 28, bold: true }),
    paperText('text_lv', '', { at: [-140, -22], anchor: [0, 0.5], fontSize: 24 }),
    smallGoldButton('btn_right', 104024, { at: [180, 0] }),
  );
