import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { instantiate } from '#engine/prefab';
import type { Button } from '#engine/touch/button';
import { adsBox } from '#main/adverts/adsbox';
import { adsmanager } from '#main/adverts/adsmanager';
import { obtaincell } from '#ui/obtain/obtaincell';
import way from '#ui/obtain/obtaincell.prefab';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { baseview } from '#ui/views/baseview';

const ads = adsmanager.instance;
const db = clientdb.instance;
const entrances = () => db.rows('adentrance').filter(({ wayNum }) => db.getData('obtainway')?.[wayNum]);

/** Rewards for adverts, boxes for watching several, and the ways to all other places that have some. */
export class adsview extends baseview {
  bar_watched!: ProgressBar;
  btn_showVip!: Button;
  node_ways!: Node;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_showVip, () => tipsmanager.instance.showTip('prefab/ads/adsprivilegetips'));
    const { width } = this.bar_watched.node;
    for (const box of db.rows('adprogress')) {
      const share = box.progress / db.getAdRewardTotalNum();
      this.bar_watched.node.add(instantiate(() => adsBox(box, width * (share - 0.5))));
    }
    for (const _ of entrances()) this.node_ways.add(instantiate(way));
    this.redrawOn(NET_EVT.ADS_ONUPDATEDATE, NET_EVT.ADS_ONPLAYCALLBACK);
  }

  override redraw(): void {
    this.bar_watched.progress = ads.getAdsTotalTimes() / db.getAdRewardTotalNum();
    entrances().forEach(({ ID, wayNum, desc }, i) => {
      const cell = this.node_ways.children[i].getComponent(obtaincell)!;
      cell.show(db.getData('obtainway')![wayNum], () => {});
      cell.text_name.text = desc;
      cell.text_desc.text = `${text(430000)}${ads.leftAt(ID)}/${db.getAdRewardCfgByPoint(ID)?.rewardNum}`;
    });
  }
}
