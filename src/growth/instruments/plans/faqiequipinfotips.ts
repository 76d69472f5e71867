import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Button } from '#engine/touch/button';
import type { faqidata } from '#growth/instruments/faqidata';
import { faqimanager } from '#growth/instruments/faqimanager';
import { ACTIVATE, takeDown } from '#growth/instruments/plans/taking';
import type { relicsheet } from '#growth/instruments/relicsheet';
import { Server } from '#net/link/csdefmanager';
import { caption } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqiequipinfotips': faqiequipinfotips;
  }
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** All slots are taken: asks the player which one this instrument gets. */
    FAQI_SHOW_EQUIPT_MASK: [id: number];
  }
}

const instruments = faqimanager.instance;
/** The popup has no buttons. */
const VIEW_ONLY = -1;

/** Shows a magic instrument; puts it into the current plan or takes it out. A new one is activated first. */
export class faqiequipinfotips extends basetip {
  sheet_relic!: relicsheet;
  node_buttons!: Node;
  btn_info!: Button;
  btn_equipt!: Button;
  btn_down!: Button;
  #instrument!: faqidata;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_info, () => {
      tipsmanager.instance.showTip('prefab/faqi/faqiinfotips', this.#instrument);
      this.hide();
    });
    this.onPress(this.btn_equipt, () => {
      this.#equip(this.#instrument);
      this.hide();
    });
    this.onPress(this.btn_down, () => {
      takeDown(this.#instrument);
      this.hide();
    });
  }

  override receive({ faqiId, isShow }: { faqiId: number; isShow?: number }): void {
    const instrument = instruments.getFaqiData(faqiId);
    this.#instrument = instrument;
    this.setTitle(`${text(instrument.faqiType === commondefine.FAQI_TYPE.ZHU ? 433024 : 433025)}法器`);
    this.sheet_relic.show(instrument);
    this.btn_equipt.active = instrument.pos < 0;
    if (!instrument.isActive) caption(this.btn_equipt, text(ACTIVATE));
    this.btn_down.active = instrument.pos > 0;
    if (isShow !== VIEW_ONLY) return;
    this.node_buttons.active = false;
    this.frame!.fit(this.node_buttons, 1);
  }

  /** Into the first free slot; without one the player chooses which instrument it replaces. */
  #equip({ baseID, faqiType, isActive }: faqidata): void {
    if (!isActive) {
      Server.Faqi.starUp(baseID);
      return;
    }
    const [free] = Object.entries(instruments.getFaQiByType(faqiType)).find(([, id]) => id === 0) ?? [];
    if (free) Server.Faqi.modifySlot(baseID, Number(free));
    else eventmanager.getInstance().emit(UI_EVT.FAQI_SHOW_EQUIPT_MASK, baseID);
  }
}
