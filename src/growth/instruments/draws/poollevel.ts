import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { fieldTypes, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { faqimanager } from '#growth/instruments/faqimanager';
import { bar, colour, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { fillBar } from '#ui/nodes/fillbar';

const instruments = faqimanager.instance;

/** The card pool's level, and the draws to the next one. */
export class poollevel extends basecomponent {
  txt_lv!: Label;
  txt_percent!: Label;
  bar_level!: ProgressBar;

  show(): void {
    const { cardPoolLv, cardPoolProg } = instruments;
    const need = clientdb.instance.getData('faqidraw')?.[cardPoolLv + 1]?.lvTimes ?? 0;
    this.txt_lv.text = text(433010) + cardPoolLv;
    this.txt_percent.text = need ? `${cardPoolProg}/${need}` : text(433037);
    fillBar(this.bar_level, need ? Math.min(1, cardPoolProg / need) : 1);
  }
}

fieldTypes.level = poollevel;

/** A node named `level_...` fills the field of the same name. */
export const poolLevel = (name: string, place: Place = {}): Node =>
  sprite(
    name,
    'ui/tip/dark',
    { size: [560, 62], ...place, with: part(poollevel) },
    nightText('txt_lv', '', { at: [-256, 0], anchor: [0, 0.5], fontSize: 24, bold: true, color: colour.straw }),
    bar('bar_level', 'gold', { at: [18, 0], width: 220, height: 26 }),
    nightText('txt_percent', '', { at: [256, 0], anchor: [1, 0.5], fontSize: 22, bold: true }),
  );
