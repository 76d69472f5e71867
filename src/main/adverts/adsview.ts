import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import { instantiate } from '#engine/prefab';
import type { Button } from '#engine/touch/button';
import { adsBox } from '#main/adverts/adsbox';
import { adsmanager } from '#main/adverts/adsmanager';
import { Server } from '#net/link/csdefmanager';
import type { c_icon } from '#ui/icons/c_icon';
import { obtaincell } from '#ui/obtain/obtaincell';
import way from '#ui/obtain/obtaincell.prefab';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { baseview } from '#ui/views/baseview';

const ads = adsmanager.instance;
const db = clientdb.instance;
const entrances = () => db.rows('adentrance').filter(({ wayNum }) => db.getData('obtainway')?.[wayNum]);

/** Rewards for adverts, boxes for watching several, and links to all other places with adverts. */
export class adsview extends baseview {
  bar_watched!: ProgressBar;
  btn_showVip!: Button;
  node_daily!: Node;
  icon_daily!: c_icon;
  node_taken!: Node;
  btn_get!: Button;
  img_more!: Sprite;
  node_ways!: Node;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_showVip, () => tipsmanager.instance.showTip('prefab/ads/adsprivilegetips'));
    const { id, count } = ads.daily;
    this.node_daily.active = id > 0;
    this.icon_daily.setItemId(id);
    this.icon_daily.setCount(count);
    this.icon_daily.enableIconClick();
    this.onPress(this.btn_get, () => Server.Player.callVipDailyReward(id));
    const { width } = this.bar_watched.node;
    for (const box of db.rows('adprogress')) {
      const share = box.progress / db.getAdRewardTotalNum();
      this.bar_watched.node.add(instantiate(() => adsBox(box, width * (share - 0.5))));
    }
    for (const _ of entrances()) this.node_ways.add(instantiate(way));
    this.redrawSoon();
  }

  override redraw(): void {
    this.bar_watched.progress = ads.getAdsTotalTimes() / db.getAdRewardTotalNum();
    this.btn_get.active = ads.isDailyOpen;
    this.node_taken.active = ads.isSkipped && !ads.isDailyOpen;
    this.img_more.active = !ads.isSkipped;
    entrances().forEach(({ ID, wayNum, desc }, i) => {
      const cell = this.node_ways.children[i].getComponent(obtaincell)!;
      cell.show(db.getData('obtainway')![wayNum], () => {});
      cell.text_name.text = desc;
      cell.text_desc.text = `${text(430000)}${ads.leftAt(ID)}/${db.getAdRewardCfgByPoint(ID)?.rewardNum}`;
    });
  }
}
