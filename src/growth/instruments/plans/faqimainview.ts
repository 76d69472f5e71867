import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { commondefine } from '#data/commondefine';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { INSTRUMENT_ESSENCE } from '#data/goods';
import { text } from '#data/text';
import { DESIGN, engine } from '#engine/engine';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { faqimanager } from '#growth/instruments/faqimanager';
import { iconCell, iconcell } from '#growth/instruments/iconcell';
import type { faqiselnode } from '#growth/instruments/plans/faqiselnode';
import { planring, slotsOf } from '#growth/instruments/plans/planring';
import { announceRise } from '#growth/instruments/starup/rises';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import type { pxlistview } from '#ui/lists/pxlistview';
import { showRedPoint } from '#ui/nodes/redpoint';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { baseview } from '#ui/views/baseview';
import type { c_uitablist } from '#ui/views/c_uitablist';
import { scenemanager } from '#ui/views/scenemanager';

const { ZHU, BEI } = commondefine.FAQI_TYPE;
const instruments = faqimanager.instance;
const tips = tipsmanager.instance;

/** Height of the list on the usual screen; shares of a taller screen's extra height above the plan and the list. */
export const LIST = 370;
const [ABOVE_PLAN, ABOVE_LIST] = [0.15, 0.35];
/** Distance from the plan to the middle of the sky, so that the moon is behind the plan. */
export const SKY = -288;

/** The magic instruments: the current plan, and below it the list of all. */
export class faqimainview extends baseview {
  plan_main!: faqiselnode;
  tabs_kinds!: c_uitablist;
  lv_scroll!: pxlistview;
  img_sky!: Sprite;
  node_plan!: Node;
  node_sheet!: Node;
  node_faqi_1!: Node;
  node_faqi_2!: Node;
  node_mask!: Node;
  txt_main!: Label;
  txt_second!: Label;
  btn_help!: Button;
  btn_map!: Button;
  btn_get!: Button;
  btn_exchange!: Button;
  btn_lvup!: Button;
  btn_mask!: Button;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    Object.assign(this.lv_scroll, { cell: iconCell([170, 186], { at: [0, 30] }), columns: 4 });
    this.plan_main.setData(GATHER_BATTLE_TYPE.主线关卡);
    this.tabs_kinds.setTabTitleList([433023, 433024, 433025]);
    this.tabs_kinds.setTabClickFunc(() => this.#list());
    this.onPress(this.btn_help, () => tips.showHelpTip(SYS_VIEW_ENUM.FAQI));
    this.onPress(this.btn_map, () => tips.showTip('prefab/faqi/faqihandbooktips'));
    this.onPress(this.btn_get, () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.FAQI_DRAW));
    this.onPress(this.btn_exchange, () => tips.showShopExchangeTip(SYS_VIEW_ENUM.FAQI));
    this.onPress(this.btn_lvup, this.#riseAll);
    this.onPress(this.btn_mask, () => this.#replace(0));
    this.addEvt(NET_EVT.FQ_STARUP_UPDATE, ({ ids }) => announceRise(ids));
    this.addEvt(UI_EVT.FAQI_SHOW_EQUIPT_MASK, this.#replace);
    this.redrawSoon();
    this.fitScreen(this.#fit);
    this.tabs_kinds.gotoTab(0);
  }

  override redraw(): void {
    this.plan_main.setData(GATHER_BATTLE_TYPE.主线关卡);
    for (const ring of [this.node_faqi_1, this.node_faqi_2]) ring.getComponent(planring)!.redraw();
    this.txt_main.text = filled(ZHU);
    this.txt_second.text = filled(BEI);
    this.btn_exchange.active = countOf(INSTRUMENT_ESSENCE) > 0;
    this.#list();
    this.updateRedPoint();
  }

  override updateRedPoint(): void {
    this.btn_lvup.active = instruments.isCanStarUpRed();
    showRedPoint(this.btn_lvup.node, [70, 25], true);
    showRedPoint(this.btn_get.node, [48, 48], instruments.isDrawRed());
    showRedPoint(this.btn_map.node, [36, 36], instruments.isGuideCanGet());
  }

  #list(): void {
    const list = instruments.getBagList(this.tabs_kinds.getCurTabIdx());
    this.lv_scroll.show(list, iconcell, ({ faqi_shown: icon }, instrument) => {
      icon.setSvrData(instrument);
      icon.isShowState(instrument.pos > 0);
      icon.showPercent();
      icon.enableIconClick(({ baseID }) => tips.showEquptInfo(baseID));
    });
  }

  #riseAll(): void {
    if (!instruments.isCanStarUpRed()) tips.refuse(text(433011));
    else Server.Faqi.oneClickStarUp();
  }

  /** Asks for the slot that a new instrument gets when all are taken; 0: stops asking. */
  #replace(id: number): void {
    this.node_mask.active = id > 0;
    if (!id) return;
    const { faqiType } = instruments.getFaqiData(id);
    for (const ring of this.node_mask.parts(planring)) {
      ring.active = ring.kind === faqiType;
      if (!ring.active) continue;
      ring.choose((slot) => {
        Server.Faqi.modifySlot(id, slot);
        this.#replace(0);
      });
    }
  }

  /** On taller screens the list is longer, and there is more space above. */
  #fit(): void {
    const spare = engine.free.height - DESIGN.height;
    const top = engine.free.top - DESIGN.height / 2;
    this.node_plan.y = top - ABOVE_PLAN * spare;
    this.img_sky.node.y = this.node_plan.y + SKY;
    this.node_sheet.y = top - ABOVE_LIST * spare;
    this.lv_scroll.node.height = LIST + (1 - ABOVE_LIST) * spare;
  }
}

/** "3/6": slots of a kind in use. */
function filled(kind: number): string {
  const held = Object.values(instruments.getFaQiByType(kind)).filter((id) => id > 0);
  return `${held.length}/${slotsOf(kind).length}`;
}
