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

interface Rise {
  /** The player's own by its id, or one at a star on its way. */
  faqiData: faqidata | number;
  callBack?: () => void;
}

/** An instrument has another star, or its first ones are still to come: then it brings its skill. */
export class faqiupstaronetips extends basetip {
  relic_shown!: relicmedal;
  txt_title!: Label;
  txt_name!: Label;
  node_star_list!: Node;
  node_star_cur!: Node;
  img_arrow!: Sprite;
  node_info!: Node;
  txt_effect!: Label;
  txt_desc!: Label;
  #done: Rise['callBack'];

  override receive({ faqiData, callBack }: Rise): void {
    const instrument = typeof faqiData === 'number' ? faqimanager.instance.getFaqiData(faqiData) : faqiData;
    const { star, starRow } = instrument;
    const isNew = star === 0;
    this.#done = callBack;
    this.relic_shown.show(instrument);
    showName(this.txt_name, instrument);
    showStars(this.node_star_list, star - 1);
    showStars(this.node_star_cur, star);
    this.img_arrow.active = !isNew;
    if (isNew) this.node_star_cur.x = 0;
    this.txt_title.text = isNew ? '法器激活' : '升星成功';
    this.txt_effect.text = text(isNew ? 433004 : 433038);
    this.txt_desc.text = (isNew ? starRow?.skillInstruction : starRow?.instruction) ?? '';
    this.node_info.active = this.txt_desc.text !== '';
    audiomanager.instance.playEffect(AudioConfig.UI_Levelup);
  }

  override showOver(): void {
    burst(this.relic_shown.node, 460);
  }

  override hideOver(): void {
    this.#done?.();
  }
}
