import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { faqidata } from '#growth/instruments/faqidata';
import { showName } from '#growth/instruments/faqiicon';
import { faqimanager } from '#growth/instruments/faqimanager';
import type { relicmedal } from '#growth/instruments/relicmedal';
import { showStars } from '#growth/instruments/starstrip';
import { burst } from '#ui/growth/burst';
import { basetip } from '#ui/popups/basetip';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqiupstaronetips': faqiupstaronetips;
  }
}

export interface Rise {
  /** The player's own by its id, or one to look at. */
  faqiData: faqidata | number;
  /** The star that it had; -1: it is new. */
  from: number;
  callBack?: () => void;
}

/** Space above and below the texts of the effects. */
const [HEAD, FOOT] = [54, 24];

/** Shown when an instrument has gained stars: all that they bring. A new instrument shows its skill. */
export class faqiupstaronetips extends basetip {
  relic_shown!: relicmedal;
  txt_title!: Label;
  txt_name!: Label;
  node_star_list!: Node;
  node_star_cur!: Node;
  img_arrow!: Sprite;
  node_info!: Node;
  node_continue!: Node;
  txt_effect!: Label;
  txt_desc!: Label;
  #done: Rise['callBack'];

  override receive({ faqiData, from, callBack }: Rise): void {
    const instrument = typeof faqiData === 'number' ? faqimanager.instance.getFaqiData(faqiData) : faqiData;
    const { star, starRow } = instrument;
    const isNew = from < 0;
    this.#done = callBack;
    this.relic_shown.show(instrument);
    showName(this.txt_name, instrument);
    showStars(this.node_star_list, from);
    showStars(this.node_star_cur, star);
    this.img_arrow.active = !isNew;
    if (isNew) this.node_star_cur.x = 0;
    this.txt_title.text = isNew ? '法器激活' : '升星成功';
    this.txt_effect.text = text(isNew ? 433004 : 433038);
    this.txt_desc.text = isNew ? (starRow?.skillInstruction ?? '') : instrument.newsSince(from).join('\n');
    this.node_info.active = this.txt_desc.text !== '';
    this.node_info.height = HEAD + this.txt_desc.node.height + FOOT;
    this.node_continue.y = this.node_info.y - this.node_info.height - 50;
    audiomanager.instance.playEffect(AudioConfig.UI_Levelup);
  }

  override showOver(): void {
    burst(this.relic_shown.node, 460);
  }

  override hideOver(): void {
    this.#done?.();
  }
}
