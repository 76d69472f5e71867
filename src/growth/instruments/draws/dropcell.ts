import { commondefine, kindOf } from '#data/commondefine';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, node, part, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import { showName } from '#growth/instruments/faqiicon';
import { faqimanager } from '#growth/instruments/faqimanager';
import { relicMedal, type relicmedal } from '#growth/instruments/relicmedal';
import { nightText } from '#ui/blocks';
import type { Drop } from '#ui/goods/goods';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { recordOf } from '#ui/icons/recordof';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { uihelper } from '#ui/uihelper';

/** The rarer, the larger. */
const scales: Record<number, number> = { 4: 1, 5: 1.04, 6: 1.12, 7: 1.2, 8: 1.3 };
const WIDTH = 116;

/** One result of a draw: an instrument, perhaps turned into another item, or any other object. */
export class dropcell extends basecomponent {
  relic_shown!: relicmedal;
  node_light!: Node;
  icon_other!: c_icon;
  txt_name!: Label;
  node_turned!: Node;
  img_turned!: Sprite;
  txt_turned!: Label;
  node_praise!: Node;
  quality = 0;

  setData({ objectID, objectCount, originalId }: Drop): void {
    const id = originalId ?? objectID;
    const instrument = kindOf(id) === commondefine.T_FAQI ? faqimanager.instance.createFaqiData(id) : undefined;
    this.relic_shown.active = !!instrument?.getBase();
    this.icon_other.active = !this.relic_shown.active;
    this.node_turned.active = originalId !== undefined;
    if (originalId !== undefined) {
      this.img_turned.picture = uihelper.instance.getIconResByID(objectID);
      this.txt_turned.text = `X${objectCount}`;
    }
    if (instrument?.getBase()) {
      this.quality = instrument.quality;
      this.relic_shown.show(instrument);
      showName(this.txt_name, instrument);
      this.onPress(this.node, () => tipsmanager.instance.showEquptInfo(id, -1));
    } else this.#showOther(id, objectCount);
  }

  /** Marks it with a word like "更强" (stronger). */
  praise(word: string): void {
    this.node_praise.active = true;
    this.node_praise.find('text')!.getComponent(Label)!.text = word;
    this.node_praise.scale = 0.01;
    tween(this.node_praise).to(0.3, { scale: 1 }, { ease: 'backOut' }).start();
  }

  get scale(): number {
    return scales[this.quality] ?? 0.94;
  }

  /** An object that is missing in the tables is shown, too, because the player has paid for it. */
  #showOther(id: number, count: number): void {
    const row = recordOf(id)?.getBase();
    this.quality = row?.quality ?? 0;
    this.txt_name.text = row?.name ?? '神秘之物';
    this.txt_name.color = uihelper.instance.getLabelColorByQuality(Math.max(1, this.quality), 1);
    if (row) {
      this.icon_other.setItemId(id);
      if (count > 1) this.icon_other.setCount(count);
      new lateeffect(this.node_light, uihelper.instance.getFaQiQualitySpine(this.quality)).show(true);
      return;
    }
    console.warn(`draw: no object ${id}`);
    this.icon_other.setItem(null);
    this.icon_other.img_icon.picture = 'icon/uncertainty';
    this.icon_other.setNoClicking();
  }
}

export const dropCell = (): Node =>
  node(
    'dropcell',
    { size: [WIDTH, WIDTH], with: [part(Button), part(dropcell)] },
    node('node_light'),
    relicMedal('relic_shown', WIDTH),
    itemIcon('icon_other', { scale: 1.2 }),
    nightText('txt_name', '', { at: [0, -76], size: [140, 30], fontSize: 22, bold: true }),
    sprite(
      'node_turned',
      'ui/pill/dark',
      { at: [24, 46], size: [96, 32] },
      sprite('img_turned', '', { at: [-30, 0], size: [32, 32] }),
      nightText('txt_turned', '', { at: [14, 0], fontSize: 20, bold: true }),
    ),
    sprite(
      'node_praise',
      'ui/button/small/red',
      { at: [44, 50], size: [76, 46], active: false },
      label('text', '', { at: [0, 4], fontSize: 20, bold: true }),
    ),
  );
