import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import type { ScrollView } from '#engine/touch/scrollview';
import { everydayview } from '#main/trials/everydayview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';

/** The trials behind the last door of the bottom bar. */
export class riskview extends everydayview {
  img_bg!: Sprite;
  lv_modes!: ScrollView;

  override onLoad(): void {
    super.onLoad();
    new lateeffect(this.img_bg.node, 'effect_ui_hd').show(true);
  }

  protected override get cards(): readonly Node[] {
    return this.lv_modes.content.children;
  }

  protected override showUnknown(card: Node): void {
    card.find('img_bg')!.getComponent(Sprite)!.grey = true;
    this.onPress(card, () => tipsmanager.instance.flyMsg(text(426001)));
  }
}
