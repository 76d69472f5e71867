import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import type { Node } from '#engine/node';
import { fieldTypes, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { faqimanager } from '#growth/instruments/faqimanager';
import { planName } from '#growth/instruments/plans/planname';
import { colour, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

const instruments = faqimanager.instance;

/** The plan that a battle mode uses; a tap opens the choice of plans. */
export class faqiselnode extends basecomponent {
  txt_name!: Label;
  #battleType: number = GATHER_BATTLE_TYPE.主线关卡;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.node, () => {
      const chosen = (plan: number) => {
        instruments.setSkillIndex(this.#battleType, plan);
        if (this.valid) this.#show(plan);
      };
      tipsmanager.instance.showFaQiSelTips(chosen, this.#battleType);
    });
  }

  setData(battleType: number): void {
    this.#battleType = battleType;
    this.#show(instruments.getSkillIndex(battleType));
  }

  #show(plan: number): void {
    this.txt_name.text = planName(plan);
  }
}

fieldTypes.plan = faqiselnode;

/** A node named `plan_...` fills the field of the same name. */
export const planChoice = (name: string, place: Place = {}): Node =>
  sprite(
    name,
    'ui/tip/dark',
    { size: [228, 62], ...place, with: [part(Button), part(faqiselnode)] },
    sprite('', 'icon/item/scroll-unfurled@gold', { at: [-86, 0], size: [42, 42] }),
    nightText('txt_name', '', { at: [4, 0], size: [130, 34], fontSize: 24, bold: true, color: colour.straw }),
    sprite('', 'ui/arrow/down', { at: [90, 0], size: [30, 30] }),
  );
