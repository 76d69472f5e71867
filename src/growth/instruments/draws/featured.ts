import { commondefine } from '#data/commondefine';
import type { Node } from '#engine/node';
import { node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import { showName } from '#growth/instruments/faqiicon';
import { faqimanager } from '#growth/instruments/faqimanager';
import { relicMedal, type relicmedal } from '#growth/instruments/relicmedal';
import { showSkill } from '#growth/instruments/showskill';
import { nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

const FLOAT = 8;
const breath = { ease: 'sineInOut' } as const;

/** An instrument that the pool advertises; the player can watch its skill. */
export class featured extends basecomponent {
  relic_shown!: relicmedal;
  node_relic!: Node;
  txt_name!: Label;
  btn_show!: Button;

  override onLoad(): void {
    super.onLoad();
    tween(this.node_relic).to(1.4, { y: FLOAT }, breath).to(1.4, { y: 0 }, breath).forever().start();
  }

  setData(id: number): void {
    const instrument = faqimanager.instance.createFaqiData(id);
    this.relic_shown.show(instrument);
    showName(this.txt_name, instrument);
    this.btn_show.active = instrument.faqiType === commondefine.FAQI_TYPE.ZHU;
    this.onPress(this.btn_show, () => showSkill(instrument.firstRow!.faqiSkill1));
    this.onPress(this.node_relic, () => tipsmanager.instance.showEquptInfo(id, -1));
  }
}

export const featuredPlace = (place: Place): Node =>
  node(
    'featured',
    { ...place, with: part(featured) },
    node('node_relic', { size: [130, 130], with: part(Button) }, relicMedal('relic_shown', 124)),
    nightText('txt_name', '', { at: [0, 84], size: [180, 34], fontSize: 26, bold: true }),
    sprite(
      'btn_show',
      'ui/pill/dark',
      { at: [0, -92], size: [132, 44], with: part(Button) },
      nightText('', 433006, { fontSize: 22, bold: true }),
    ),
  );
