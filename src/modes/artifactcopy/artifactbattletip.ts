import { ask } from '#data/ask';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { openFor } from '#data/tools/calendar';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { artifactmanager } from '#growth/souls/artifactmanager';
import type { landwindow } from '#main/landscape/landwindow';
import { playerdata } from '#main/player/playerdata';
import { foundBy, landOf } from '#modes/artifactcopy/artifactcopy';
import { wavesOf } from '#modes/artifactcopy/waves';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import type { foegroup } from '#modes/formation/foegroup';
import { showThreat } from '#modes/formation/threat';
import { Server } from '#net/link/csdefmanager';
import { showRedPoint } from '#ui/nodes/redpoint';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import type { timebar } from '#ui/rewards/timebar';
import { closingTime } from '#ui/rewards/timeleft';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/artifact/artifactbattletip': artifactbattletip;
  }
}

const realms = artifactmanager.instance;
const tips = tipsmanager.instance;

/** The next floor of a secret realm, and the guard on the last floor that was won. */
export class artifactbattletip extends basetip {
  window_land!: landwindow;
  foes_stage!: foegroup;
  text_stage!: Label;
  text_power!: Label;
  text_tip!: Label;
  text_end!: Label;
  goods_item!: goodsshelf;
  text_max!: Label;
  btn_fight!: Button;
  text_openLv!: Label;
  text_guard!: Label;
  text_exploreCount!: Label;
  btn_explore!: Button;
  btn_box!: Button;
  time_box!: timebar;
  #realm!: Row<'artifactmap'>;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_fight, this.#fight);
    this.onPress(this.btn_explore, this.#explore);
    this.onPress(this.btn_box, this.#openBox);
    // The day may change while the popup is open.
    this.schedule(() => this.redraw(), 1);
  }

  override receive(realm: Row<'artifactmap'>): void {
    this.#realm = realm;
    this.setTitle(realm.name);
    this.text_tip.text = realm.desc;
    this.redraw();
  }

  override redraw(): void {
    this.#showStage();
    this.#showGuard();
  }

  get #isOpen(): boolean {
    return openFor(this.#realm.weekday, ask.serverTime()) > 0;
  }

  // --- the next floor

  #showStage(): void {
    const { id, weekday, openDesc } = this.#realm;
    const next = realms.nextStage(id);
    const stage = realms.stageShown(id);
    const { difficulty, needLevel, quality, power } = stage;
    const isReached = needLevel <= playerdata.instance.getLevel();
    this.window_land.show(landOf(stage));
    const [first, , last] = wavesOf(stage);
    void this.foes_stage.show(last.map((foe, i) => foe || first[i]));
    this.text_stage.text = text(203659, difficulty);
    this.text_stage.color = uihelper.instance.getLabelColorByQuality(quality, 1);
    showThreat(this.text_power, power);
    this.text_end.text = this.#isOpen ? closingTime(weekday) : openDesc;
    this.goods_item.node.active = !!next;
    this.goods_item.show(goodsIn(stage, 'rewardId#', 'rewardCount#'));
    this.text_max.node.active = !next;
    this.text_openLv.text = next && !isReached ? text(203750, needLevel) : '';
    this.btn_fight.node.active = !!next && isReached;
    this.btn_fight.node.getComponent(Sprite)!.grey = !this.#isOpen;
  }

  #fight(): void {
    const stage = realms.nextStage(this.#realm.id);
    if (!this.#isOpen) tips.refuse(text(204236));
    else if (stage) battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleArtifact, stage);
  }

  // --- the guard

  #showGuard(): void {
    const { id } = this.#realm;
    const until = realms.guardedUntil(id);
    const isDone = until > 0 && until <= ask.serverTime();
    const { count, maxCount } = realms.getExploreCount(id);
    this.time_box.node.active = until > 0 && !isDone;
    this.time_box.show({ endsAt: until, seconds: setting('artifactMap_time') }, () => {});
    this.text_guard.text = isDone ? text(190028) : until ? text(204072) : text(204071);
    this.text_exploreCount.text = `${text(204271)}${count}/${maxCount}`;
    this.btn_explore.node.active = !until;
    this.btn_explore.node.getComponent(Sprite)!.grey = !this.#isOpen || !count || !realms.clearedStage(id);
    showRedPoint(this.btn_box.node, [44, 40], isDone);
  }

  #explore(): void {
    const { id } = this.#realm;
    if (!this.#isOpen) tips.refuse(text(204236));
    else if (!realms.clearedStage(id)) tips.refuse(text(204079));
    else if (!realms.getExploreCount(id).count) tips.refuse(text(204272));
    else tips.showArtifactExploreTip(this.#realm);
  }

  /** Collects what the guard has found, or shows what he may find. */
  #openBox(): void {
    const { id } = this.#realm;
    const until = realms.guardedUntil(id);
    if (until && until <= ask.serverTime()) Server.ArtifactCopy.reward(id);
    else tips.showRewardPreviewTip(text(204080), foundBy(realms.clearedStage(id) ?? realms.stageShown(id)));
  }
}
