import '#battle/art/kit';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Blessing } from '#modes/expedition/expeditionmanager';
import { colour, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

/** The picture of a card, by quality; higher qualities have the last one. */
const CARDS = ['passive', 'active', 'active', 'active', 'passive', 'last'];

/** A blessing: whom it helps or hinders, and by how much. */
export class expeditionbuffcell extends basecomponent {
  img_bg!: Sprite;
  img_icon!: Sprite;
  img_disc!: Sprite;
  img_tag!: Sprite;
  text_quality!: Label;
  text_name!: Label;
  text_desc!: Label;
  text_value!: Label;

  setData({ desc, effectDesc, effectQuality, icon }: Blessing): void {
    const [what, value = ''] = effectDesc.split(' ');
    this.img_bg.picture = `pick/${CARDS[effectQuality] ?? 'last'}`;
    this.img_icon.picture = icon;
    this.img_disc.picture = `ui/disc/${effectQuality}`;
    this.img_tag.picture = `ui/tag/${effectQuality}`;
    this.text_quality.text = uihelper.instance.getDescByQuality(effectQuality);
    this.text_name.text = desc;
    this.text_desc.text = what;
    this.text_value.text = value;
  }
}

fieldTypes.blessing = expeditionbuffcell;

/** Named `blessing_...` it fills the field of the same name. */
export const blessingCard = (name: string, place: Place = {}): Node =>
  nested(
    name,
    () =>
      node(
        'card',
        { size: [220, 464], with: part(expeditionbuffcell) },
        sprite('img_bg', 'pick/active'),
        sprite('img_disc', 'ui/disc/3', { at: [0, 148], size: [128, 128] }),
        sprite('img_icon', '', { at: [0, 150], size: [90, 90] }),
        sprite(
          'img_tag',
          'ui/tag/3',
          { at: [0, 84], size: [92, 36] },
          label('text_quality', '', { at: [0, 1], size: [84, 30], fontSize: 23, bold: true, color: colour.cream }),
        ),
        paperText('text_name', '', { at: [0, 26], family: 'title', fontSize: 46 }),
        paperText('text_desc', '', { at: [0, -30], size: [196, 34], fontSize: 26, bold: true }),
        label('text_value', '', { at: [0, -82], size: [196, 60], fontSize: 50, bold: true, color: colour.green }),
      ),
    place,
  );
