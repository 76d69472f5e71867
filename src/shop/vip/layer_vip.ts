import { commondefine } from '#data/commondefine';
import { DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { benefit } from '#shop/vip/benefit';
import { vipdailyrow } from '#shop/vip/vipdailyrow';
import { vipmanager } from '#shop/vip/vipmanager';
import { canPay } from '#ui/growth/spend';
import { goodsIn } from '#ui/rewards/columns';
import { leaf, present } from '#ui/rewards/leads';
import { packrow } from '#ui/rewards/packrow';
import { basepagecontent } from '#ui/views/basepagecontent';
import type { c_uitablist } from '#ui/views/c_uitablist';

const { VIP_DAILY_OPEN } = commondefine;

const linesOf = (lv: number) => clientdb.instance.find('vip', { lv })?.instruction.split('|') ?? [];

/** What each VIP level allows and brings: its award of the day and its pack of the week. */
export class layer_vip extends basepagecontent {
  tabs_levels!: c_uitablist;
  text_level_title!: Label;
  node_benefits!: Node;
  node_daily!: Node;
  node_weekly!: Node;
  text_level!: Label;
  #level = -1;

  override onLoad(): void {
    super.onLoad();
    const levels = clientdb.instance.rows('vipreward').map(({ vipLv }) => `${text(203956)}${vipLv}`);
    this.tabs_levels.setMaxWidthSize({ width: 648, height: 70 });
    this.tabs_levels.setTabTitleList(levels);
    this.tabs_levels.setTabClickFunc((level) => this.#show(level));
    const { btn_get } = this.#daily;
    this.onPress(btn_get, () => Server.ActivityDaily.takeVipDailyAward());
    // It can also be opened without the view around it.
    this.redrawSoon();
  }

  override redraw(): void {
    if (this.#level < 0) this.tabs_levels.gotoTab(playerdata.instance.getMyVipLevel());
    else this.#show(this.#level);
  }

  get #daily(): vipdailyrow {
    return this.node_daily.getComponent(vipdailyrow)!;
  }

  #show(level: number): void {
    if (level !== this.#level) this.#showBenefits(level);
    this.#level = level;
    const own = playerdata.instance.getMyVipLevel();
    const { vipDaily = 0, vipWeekly = [] } = vipmanager.instance.awards() ?? {};
    const row = clientdb.instance.find('vipreward', { vipLv: level })!;
    this.text_level_title.text = text(204032, level);

    this.#daily.setData({
      lead: leaf('每', 1, '日'),
      title: text(204033),
      goods: goodsIn(row, 'reward#', 'num#'),
      taken: level === own ? vipDaily !== VIP_DAILY_OPEN : undefined,
    });
    const weekly = this.node_weekly.getComponent(packrow)!;
    weekly.setData({
      lead: present(1 + Math.floor(level / 3)),
      title: '每周礼包',
      goods: goodsIn(row, 'packReward#', 'packNum#'),
      price: row.packRealPrice,
      oldPrice: row.packPrice,
      currency: DIAMOND,
      bought: vipWeekly.includes(level) ? 1 : 0,
      most: 1,
      buy() {
        if (canPay([{ itemId: DIAMOND, need: row.packRealPrice }])) Server.ActivityDaily.buyVipWeeklyAward(level);
      },
    });
    if (level > own) weekly.btn_buy.node.active = weekly.node_original.active = false;
    this.text_level.text = level > own ? text(112024, level) : '';
    for (let tab = 0; tab <= own; tab++) {
      const waits = !vipWeekly.includes(tab) || (tab === own && vipDaily === VIP_DAILY_OPEN);
      this.tabs_levels.redPointActive(tab, waits);
    }
  }

  #showBenefits(level: number): void {
    this.node_benefits.destroyChildren();
    const before = linesOf(level - 1);
    for (const line of linesOf(level)) this.node_benefits.add(benefit(line, level > 0 && !before.includes(line)));
  }
}
