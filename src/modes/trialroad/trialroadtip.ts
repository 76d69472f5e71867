import { text } from '#data/text';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { landwindow } from '#main/landscape/landwindow';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager, find } from '#modes/formation/battlemanager';
import type { foegroup } from '#modes/formation/foegroup';
import type { starrow } from '#modes/trialroad/starrow';
import { starText } from '#modes/trialroad/startext';
import { getMonsterTeam } from '#modes/trialroad/teams';
import { trialroadicon } from '#modes/trialroad/trialroadicon';
import { type Stage, trialroadmanager } from '#modes/trialroad/trialroadmanager';
import type { progressboxes } from '#ui/boxes/progressboxes';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/trialroad/trialroadtip': trialroadtip;
  }
}

/** Where on the road somebody was: a chapter, a stage of it, and whether that was new to him. */
export interface Challenge {
  mapID: number;
  sceneID?: number;
  isFirstChallenge?: boolean;
}

const road = trialroadmanager.instance;

/** The stages of a chapter: who waits at each, and what its stars ask for. */
export class trialroadtip extends basetip {
  boxes_stars!: progressboxes;
  lv_icon!: pxlistview;
  window_land!: landwindow;
  foes_stage!: foegroup;
  text_infotitle!: Label;
  text_power!: Label;
  star_1!: starrow;
  star_2!: starrow;
  star_3!: starrow;
  btn_fight!: Button;
  #chosen!: Stage;
  /** After a first victory it shows the next stage, until the player looks at another. */
  #goesOn = false;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_fight, this.#fight);
  }

  override receive({ mapID, sceneID, isFirstChallenge = false }: Challenge): void {
    const stages = road.getGroupData(mapID);
    const open = road.openStage(mapID);
    // A chapter that is won leads to the first stage that has a star left.
    const wished = road.isPassed(mapID) ? (stages.find((stage) => road.starsAt(stage) < 3) ?? stages.at(-1)!) : open;
    this.#chosen = stages.find(({ sceneNum }) => sceneNum === sceneID) ?? wished;
    this.#goesOn = isFirstChallenge;
    this.setTitle(text(208006, mapID));
    this.window_land.show(mapID);
    this.redraw();
    this.lv_icon.scrollToItem(Math.max(0, this.#chosen.sceneNum - 4));
  }

  override redraw(): void {
    if (this.#goesOn) this.#chosen = road.openStage(this.#chosen.mapNum);
    const { mapNum, sceneNum } = this.#chosen;
    const boxes = road.boxesOf(mapNum);
    const open = road.openStage(mapNum).sceneNum;
    this.boxes_stars.show(
      road.starsIn(mapNum),
      boxes,
      () => tipsmanager.instance.showTip('prefab/trialroad/trialroadstarrewardtip', mapNum),
      '星',
    );
    this.lv_icon.show(road.getGroupData(mapNum), trialroadicon, (icon, stage) =>
      icon.setData(stage, stage.sceneNum === sceneNum, stage.sceneNum <= open, () => this.#choose(stage)),
    );
    this.text_infotitle.text = text(208014, sceneNum);
    void this.foes_stage.show(getMonsterTeam(find, this.#chosen).flat(), this.text_power);
    const stars = road.starsAt(this.#chosen);
    for (const star of [1, 2, 3] as const) {
      const goods = { id: this.#chosen[`starReward${star}`], count: this.#chosen[`rewardNum${star}`] };
      this[`star_${star}`].show(starText(this.#chosen, star), goods, stars >= star);
    }
    this.btn_fight.node.getComponent(Sprite)!.grey = sceneNum > open;
  }

  #choose(stage: Stage): void {
    this.#chosen = stage;
    this.#goesOn = false;
    this.redraw();
  }

  #fight(): void {
    const { mapNum, sceneNum } = this.#chosen;
    if (sceneNum > road.openStage(mapNum).sceneNum) {
      tipsmanager.instance.refuse(text(208017));
      return;
    }
    road.setChallengeID(mapNum, sceneNum, !road.starsAt(this.#chosen));
    battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleTrialRoad, this.#chosen);
  }
}
