import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { nested, type Place, part, richtext, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import { playerdata } from '#main/player/playerdata';
import { vipmanager } from '#shop/vip/vipmanager';
import { bar, heading, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The player's VIP level, and what is missing for the next one. */
export class vipheader extends basecomponent {
  text_viplv!: Label;
  bar_exp!: ProgressBar;
  text_bar!: Label;
  text_change!: RichText;

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const { exp } = vipmanager.instance;
    const next = vipmanager.instance.getNext();
    this.text_viplv.text = `${text(203956)}${playerdata.instance.getMyVipLevel()}`;
    this.text_bar.text = `${exp}/${next?.exp ?? exp}`;
    this.bar_exp.progress = next ? exp / next.exp : 1;
    this.text_change.text = next ? text(200097, next.yuan, next.level) : text(203596);
  }
}

const header = () =>
  sprite(
    'vipheader',
    'ui/band',
    { size: [624, 104], with: part(vipheader) },
    sprite('', 'ui/tag/5', { at: [-236, 0], size: [116, 56] }, heading('text_viplv', '', { fontSize: 28 })),
    bar('bar_exp', 'gold', { at: [-30, 0], width: 256, height: 32 }, nightText('text_bar', '', { fontSize: 20 })),
    richtext('text_change', '', { at: [206, 0], size: [190, 70], fontSize: 20, lineHeight: 30 }),
  );

/** 624 by 104, readable on paper and on dark ground. */
export const vipHeader = (name: string, place?: Place): Node => nested(name, header, place);
