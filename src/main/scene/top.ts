import { MODIFY_MSG, NET_EVT, UI_EVT } from '#data/events/eventdef';
import { DIAMOND, GOLD, PAID_DIAMOND, STAMINA } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { addCounter, rewardsPending } from '#ui/goods/rewardflight';
import { c_faceicon } from '#ui/icons/c_faceicon';
import { showCountChange } from '#ui/nodes/countchange';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { baseview } from '#ui/views/baseview';

/** The player's data and currencies; changed numbers count up or down. */
export class top extends baseview {
  node_hero!: Node;
  node_face!: Node;
  node_item!: Node;
  node_hp!: Node;
  btn_vip!: Button;
  bar_exp!: ProgressBar;
  text_name!: Label;
  text_lv!: Label;
  text_exp!: Label;
  text_power!: Label;
  text_vip!: Label;
  readonly #values = new Map<Label, number>();

  override onLoad(): void {
    super.onLoad();
    const tips = tipsmanager.instance;
    this.#face.enableIconClick(() => tips.showSelfSettingInfo());
    uihelper.instance.addRedPoint(this.btn_vip.node, { x: 50, y: 21 });
    this.onPress(this.btn_vip, () => notInBattle(() => tips.showRechargeView()));
    this.onPress(this.node_hp, () => tips.showBuyAliveTip());
    for (const id of [GOLD, DIAMOND, PAID_DIAMOND]) {
      this.onPress(this.#slot(id), () => notInBattle(() => showSource(id)));
      addCounter(this.#slot(id).find('img_item')!, id);
    }
    this.#slot(PAID_DIAMOND).active = obtainmanager.instance.isOffered(PAID_DIAMOND);
    addCounter(this.node_hp.find('img_item')!, STAMINA);
    this.redrawOn(
      UI_EVT.PLAYER_UPDATE_MSG,
      UI_EVT.REWARDS_ARRIVED,
      UI_EVT.UPDATE_RED_POINT,
      NET_EVT.PLAYER_MODIFY_ROLE_FACE,
      MODIFY_MSG.NAME,
    );
  }

  override redraw(): void {
    const player = playerdata.instance;
    const db = clientdb.instance;
    const need = db.getExpForLvup(player.getLevel()) ?? 0;
    this.#face.setData(null, true);
    this.bar_exp.progress = player.getExp() / need;
    this.text_exp.text = `${player.getExp()}/${need}`;
    this.text_lv.text = text(400184, player.getLevel());
    this.text_vip.text = `${text(203956)}：${player.getMyVipLevel()}`;
    this.btn_vip.node.store.redPoint!.active = systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.RECHARGE);
    this.text_name.text = player.getRoleName();
    this.#count(this.text_power, features.fightPoint());
    if (rewardsPending()) return;
    this.#count(numberOf(this.node_hp), player.getAlive(), `{0}/${setting('role_hp_max')}`);
    for (const id of [GOLD, DIAMOND, PAID_DIAMOND]) {
      this.#count(numberOf(this.#slot(id)), db.getDataByID(id)?.getCount() ?? 0);
    }
  }

  /** 1: everything, on the idle map. 2: only the currencies, in a line. */
  setShowType(type: 1 | 2): void {
    const home = type === 1;
    this.node_hero.active = home;
    this.node_hp.active = home;
    const layout = this.node_item.getComponent(Layout)!;
    layout.count = home ? 2 : 3;
    layout.apply();
  }

  get #face(): c_faceicon {
    return this.node_face.getComponent(c_faceicon)!;
  }

  #slot(id: number): Node {
    return this.node_item.find(`item_${id}`)!;
  }

  /** The first value is shown without counting. */
  #count(label: Label, value: number, format = '{0}'): void {
    const { intToString, format: fill } = commontool.instance;
    const old = this.#values.get(label);
    if (old === undefined) label.text = fill(format, [intToString(value)]);
    else showCountChange(label, old, value, format);
    this.#values.set(label, value);
  }
}

const numberOf = (slot: Node) => slot.find('text_item')!.getComponent(Label)!;

function notInBattle(act: () => void): void {
  if (features.inBattle()) tipsmanager.instance.refuse(text(203504));
  else act();
}

/** Opens the exchange for diamonds, or the list of sources for other goods. */
function showSource(id: number): void {
  if (id !== DIAMOND) obtainmanager.instance.showObtainTip(id);
  else if (obtainmanager.instance.isOffered(id)) tipsmanager.instance.showPayDaminChangetips();
}
