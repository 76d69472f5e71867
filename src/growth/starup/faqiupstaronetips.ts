import type { Node } from '#engine/node';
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

/** An instrument has another star. */
export class faqiupstaronetips extends basetip {
  relic_shown!: relicmedal;
  txt_name!: Label;
  node_star_list!: Node;
  node_star_cur!: Node;
  node_info!: Node;
  txt_desc!: Label;
  #done: Rise['callBack'];

  override receive({ faqiData, callBack }: Rise): void {
    const instrument = typeof faqiData === 'number' ? faqimanager.instance.getFaqiData(faqiData) : faqiData;
    const effect = instrument.starRow?.instruction ?? '';
    this.#done = callBack;
    this.relic_shown.show(instrument);
    showName(this.txt_name, instrument);
    showStars(this.node_star_list, instrument.star - 1);
    showStars(this.node_star_cur, instrument.star);
    this.node_info.active = !!effect;
    this.txt_desc.text = effect;
    audiomanager.instance.playEffect(AudioConfig.UI_Levelup);
  }

  override showOver(): void {
    burst(this.relic_shown.node, 460);
  }

  override hideOver(): void {
    this.#done?.();
  }
}
