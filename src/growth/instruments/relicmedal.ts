import '#battle/art/kit';
import { commondefine, SCHOOLS } from '#data/commondefine';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { faqidata } from '#growth/instruments/faqidata';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { uihelper } from '#ui/uihelper';

/** The picture of a magic instrument: round if it brings an active skill, notched if a passive one. */
export class relicmedal extends basecomponent {
  node_light!: Node;
  img_ground!: Sprite;
  img_icon!: Sprite;
  img_school!: Sprite;
  txt_school!: Label;
  #light: lateeffect | undefined;

  show(instrument: faqidata): void {
    const { quality, faqiType } = instrument;
    const row = instrument.getBase();
    this.img_ground.picture = `ui/${faqiType === commondefine.FAQI_TYPE.ZHU ? 'disc' : 'plate'}/${quality}`;
    this.img_icon.picture = `icon/faqi/${row?.icon}`;
    this.img_school.picture = `pick/school${row?.faqiCamp}`;
    this.txt_school.text = SCHOOLS[row?.faqiCamp ?? 0];
    const light = uihelper.instance.getFaQiQualitySpine(quality);
    if (light === this.#light?.name) return;
    this.node_light.destroyChildren();
    this.#light = new lateeffect(this.node_light, light);
    this.#light.show(true);
  }

  set grey(grey: boolean) {
    for (const picture of [this.img_ground, this.img_icon, this.img_school]) picture.grey = grey;
    this.node_light.active = !grey;
  }
}

fieldTypes.relic = relicmedal;

/** A node named `relic_...` fills the field of the same name. */
export const relicMedal = (name: string, size: number, place: Place = {}): Node =>
  node(
    name,
    { ...place, with: part(relicmedal) },
    node('node_light', { scale: size / 106 }),
    sprite('img_ground', 'ui/disc/1', { size: [size, size] }),
    sprite('img_icon', '', { at: [0, 0.02 * size], size: [0.78 * size, 0.78 * size] }),
    sprite(
      'img_school',
      'pick/school1',
      { at: [-0.4 * size, 0.35 * size], size: [0.32 * size, 0.32 * size] },
      label('txt_school', '', { at: [0, 1], fontSize: Math.round(0.19 * size), bold: true }),
    ),
  );
