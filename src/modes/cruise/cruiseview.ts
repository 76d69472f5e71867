import { leaveTeamFor } from '#battle/onhook/idlemap';
import { NET_EVT } from '#data/events/eventdef';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import type { Toggle } from '#engine/touch/toggle';
import type { faqiselnode } from '#growth/instruments/plans/faqiselnode';
import { playerdata } from '#main/player/playerdata';
import { CRUISE } from '#modes/cruise/battletype';
import { cruisemanager, FIND, landOf, WHOLE } from '#modes/cruise/cruisemanager';
import type { realmmap } from '#modes/cruise/realmmap';
import { Server } from '#net/link/csdefmanager';
import { dress } from '#ui/blocks';
import { askFrom } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import { lateFoe, type latemodel } from '#ui/skeletons/latemodel';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { buyTries, hasTry } from '#ui/tries/tries';
import type { triesleft } from '#ui/tries/triesleft';
import { uihelper } from '#ui/uihelper';
import { baseview } from '#ui/views/baseview';

const journey = cruisemanager.instance;
const kept = localstoragemanager.instance;
const tips = tipsmanager.instance;

/** Points that a long step costs, and the key under which the device stores the player's choice of it. */
const TEN = 10;
const KEPT = 'cruiseTenTimes';
/** px from the middle to where the lord waits. */
const ASIDE = 176;
/** How the lower panel slides away while the hero travels: seconds and px. */
const SINK = { time: 0.18, way: 320 };

/** The journey: each step leads to a city and brings something, and at the end of the way the lord is waiting. */
export class cruiseview extends baseview {
  realm_country!: realmmap;
  node_chapters!: Node;
  node_boss!: Node;
  node_lord!: Node;
  node_foot!: Node;
  node_panel!: Node;
  img_lord!: Sprite;
  img_rays!: Sprite;
  text_chapter!: Label;
  text_way!: Label;
  text_wait!: Label;
  bar_way!: ProgressBar;
  btn_last!: Button;
  btn_next!: Button;
  btn_lord!: Button;
  btn_boss!: Button;
  btn_start!: Button;
  check_ten!: Toggle;
  goods_rare!: goodsshelf;
  plan_battle!: faqiselnode;
  tries_points!: triesleft;
  override covers = true;
  #lord!: latemodel;
  #isWalking = false;
  #isFinding = false;

  override onLoad(): void {
    super.onLoad();
    this.#lord = lateFoe(this.node_lord);
    this.plan_battle.setData(CRUISE);
    this.tries_points.show(journey.points);
    this.check_ten.checked = kept.getItem(KEPT) === '1';
    this.check_ten.onClick(() => kept.setItem(KEPT, this.check_ten.checked ? '1' : '0'), this);
    this.node_foot.active = this.node_chapters.active = this.node_boss.active = false;
    this.addEvt(NET_EVT.CRUISE_QUERY, () => {
      this.node_foot.active = this.node_chapters.active = true;
      this.redraw();
    });
    this.addEvt(NET_EVT.CRUISE_CRUISE, this.#found);
    this.addEvt(NET_EVT.CRUISE_START_CHALLENGE, this.#fight);
    this.onPress(this.btn_last, () => tips.flyMsg(text(116149)));
    this.onPress(this.btn_next, () => tips.flyMsg(text(203779)));
    this.onPress(this.btn_lord, this.#showSpoils);
    this.onPress(this.btn_start, this.#go);
    this.onPress(this.btn_boss, this.#challenge);
  }

  override start(): void {
    this.renew();
    this.schedule(() => this.#count(), 1);
    this.#count();
    tween(this.img_rays.node).by(40, { angle: -360 }).forever().start();
  }

  /** Until the answer is here the view is empty; after a reconnect it asks again. */
  override renew(): void {
    Server.Cruise.query();
  }

  /** While the hero travels or a find is shown, the view keeps its old state. */
  override redraw(): void {
    const { chapter } = journey;
    if (!chapter || this.#isWalking || this.#isFinding) return;
    const { Id, name, bossRes } = chapter;
    const land = landOf(chapter);
    this.realm_country.show(land);
    this.text_chapter.text = name;
    for (const [button, id] of [
      [this.btn_last, Id - 1],
      [this.btn_next, Id + 1],
    ] as const) {
      const other = journey.chapterAt(id);
      button.active = !!other;
      if (other) button.node.find('text_name')!.getComponent(Label)!.text = other.name;
    }
    const percent = Math.min(journey.getCruise().percent, WHOLE);
    this.text_way.text = `${percent / 100}%`;
    this.bar_way.progress = percent / WHOLE;
    this.img_lord.picture = uihelper.instance.getIconResByCode(bossRes);
    this.goods_rare.show(goodsIn(chapter, 'rareReward#', 'itemNum#'));
    this.tries_points.redraw();
    this.#welcome(land);
  }

  /** At the end of the way the lord appears. He is the one to press then, so the gold button turns to jade. */
  #welcome(land: number): void {
    const isNear = journey.isLordNear;
    this.node_boss.active = isNear;
    this.node_boss.x = ASIDE * this.realm_country.freeSide;
    if (isNear) this.#lord.show(`boss/${clientdb.instance.find('map', { chapter: land })!.code}`);
    dress(this.btn_start, isNear ? 'jade' : 'gold');
  }

  /** Shows how long it takes until the next point comes. */
  #count(): void {
    const player = playerdata.instance;
    const isFull = player.getCpTimes() >= player.getCPMaxTimes();
    const left = Math.max(0, Math.floor(player.getCPCurTimes()));
    this.text_wait.text = isFull ? '' : `${text(203785)}${commontool.instance.formatclock(left, 2)}`;
    this.tries_points.redraw();
  }

  // --- a step

  #go(): void {
    if (this.#isWalking || !hasTry({ ...journey.points, sale: undefined })) return;
    audiomanager.instance.playEffect(AudioConfig.UI_Trip);
    const count = Math.min(this.check_ten.checked ? TEN : 1, journey.points.left());
    this.node_boss.active = false;
    this.#walk(true);
    this.realm_country.travel(() => {
      this.#walk(false);
      askFrom(this.btn_start, () => Server.Cruise.cruise(count));
      this.redraw();
    });
  }

  #walk(isWalking: boolean): void {
    this.#isWalking = isWalking;
    tween(this.node_panel)
      .to(SINK.time, { y: isWalking ? -SINK.way : 0 }, { ease: isWalking ? 'sineIn' : 'sineOut' })
      .start();
  }

  #found(): void {
    this.realm_country.find();
    this.#isFinding = true;
    this.once(() => {
      this.#isFinding = false;
      this.redraw();
    }, FIND);
  }

  // --- the lord

  #showSpoils(): void {
    const { chapter } = journey;
    if (chapter) tips.showRewardPreviewTip(text(203733), goodsIn(chapter, 'bossRewardId#', 'rewardNum#'));
  }

  #challenge(): void {
    if (!journey.isLordNear) return;
    if (journey.points.left() < 1) buyTries(journey.points);
    else leaveTeamFor(CRUISE, () => Server.Cruise.startChallenge());
  }

  #fight(): void {
    tips.showRandomskillstip({ battleType: CRUISE });
  }
}
