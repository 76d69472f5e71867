import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { faqidata } from '#growth/instruments/faqidata';
import { faqimanager } from '#growth/instruments/faqimanager';
import { iconCell, iconcell } from '#growth/instruments/iconcell';
import { ACTIVATE, takeDown } from '#growth/instruments/plans/taking';
import { Server } from '#net/link/csdefmanager';
import { caption } from '#ui/blocks';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqichoosetips': faqichoosetips;
  }
}

const COLUMNS = 5;
const CHOOSE = 410220;

const choiceCell = iconCell([122, 152], { at: [0, 20], width: 84 });

/** Fills a slot: all instruments of its kind, and what the chosen one does in battle. */
export class faqichoosetips extends basetip {
  lv_cell!: pxlistview;
  txt_name!: Label;
  txt_desc!: Label;
  btn_choose!: Button;
  btn_down!: Button;
  #kind = 0;
  #slot = 0;
  #chosen: faqidata | undefined;

  override onLoad(): void {
    super.onLoad();
    Object.assign(this.lv_cell, { cell: choiceCell, columns: COLUMNS });
    // An instrument that was just activated may have got a slot automatically.
    this.addEvt(NET_EVT.FQ_STARUP_UPDATE, () => this.#chosen && this.#chosen.pos > 0 && this.hide());
    this.onPress(this.btn_choose, () => {
      const { baseID, isActive } = this.#chosen!;
      if (!isActive) {
        Server.Faqi.starUp(baseID);
        return;
      }
      Server.Faqi.modifySlot(baseID, this.#slot);
      this.hide();
    });
    this.onPress(this.btn_down, () => {
      if (takeDown(this.#chosen!)) this.hide();
    });
  }

  override receive({ faqiType, pos }: { faqiType: number; pos: number }): void {
    this.#kind = faqiType;
    this.#slot = pos;
    // The best instrument without a slot is chosen at first.
    const list = faqimanager.instance.getBagList(faqiType);
    this.#chosen = list.find((one) => one.isActive && one.pos < 0);
    this.redraw();
  }

  override redraw(): void {
    const chosen = this.#chosen;
    this.lv_cell.show(faqimanager.instance.getBagList(this.#kind), iconcell, ({ faqi_shown: icon }, instrument) => {
      icon.setSvrData(instrument);
      icon.isShowState(instrument.pos > 0);
      icon.setSelect(instrument === chosen);
      icon.enableIconClick((tapped) => {
        this.#chosen = tapped;
        this.redraw();
      });
    });
    this.btn_choose.active = !!chosen && chosen.pos < 0;
    caption(this.btn_choose, text(chosen?.isActive === false ? ACTIVATE : CHOOSE));
    this.btn_down.active = !!chosen && chosen.pos > 0;
    this.txt_name.text = chosen ? '技能详情' : text(410221);
    this.txt_desc.text = (chosen?.starRow ?? chosen?.firstRow)?.skillInstruction ?? '';
  }
}
