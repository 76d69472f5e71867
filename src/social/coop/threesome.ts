import { levelmanager } from '#battle/mainline/levelmanager';
import { idleboss } from '#battle/onhook/idleboss';
import { BATTLE_MSG } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { faqiselnode } from '#growth/instruments/plans/faqiselnode';
import type { landscape } from '#main/landscape/landscape';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { BATTLE_OF_THREE } from '#social/coop/battletype';
import type { coopseat } from '#social/coop/coopseat';
import { recruitmanager } from '#social/coop/recruitmanager';
import { teammanager } from '#social/coop/teammanager';
import { LEVEL_STATE, type Level, threesomemanager } from '#social/coop/threesomemanager';
import { AssetType } from '#startup/resmanager';
import { askFrom } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import type { basetopview } from '#ui/views/basetopview';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

const team = teammanager.instance;
const tips = tipsmanager.instance;
/** The type of an invitation to a level for three. */
const FOR_THREE = 2;

/** Levels for three: the place, its boss behind the mist, and before him those who go there together. */
export class threesome extends baseview {
  top_bar!: basetopview;
  land_place!: landscape;
  node_horizon!: Node;
  node_start!: Node;
  node_inteam!: Node;
  node_lock!: Node;
  seat_1!: coopseat;
  seat_2!: coopseat;
  seat_3!: coopseat;
  text_level!: Label;
  text_desc!: Label;
  text_lock!: Label;
  text_stamina!: Label;
  text_count!: Label;
  btn_left!: Button;
  btn_right!: Button;
  btn_reward!: Button;
  node_reward!: Node;
  btn_start!: Button;
  btn_invited!: Button;
  btn_urge!: Button;
  btn_leave!: Button;
  goods_reward!: goodsshelf;
  plan_battle!: faqiselnode;
  override covers = true;
  #levels: readonly Level[] = [];
  #index = 0;

  override onLoad(): void {
    super.onLoad();
    this.top_bar.setReturnClick(() => {
      if (this.#isTogether) team.leave();
      scenemanager.instance.returnToRecordPreview();
    });
    this.plan_battle.setData(BATTLE_OF_THREE);
    this.onPress(this.btn_left, () => this.#turn(-1));
    this.onPress(this.btn_right, () => this.#turn(1));
    this.onPress(this.btn_reward, () => tips.showTip('prefab/threesome/threesomeranktip', { mapid: this.#level!.ID }));
    this.onPress(this.btn_start, this.#start);
    this.onPress(this.btn_urge, () => Server.MatchRecruit.callUrgeRecruiter());
    this.onPress(this.btn_leave, () => team.leave());
    this.onPress(this.btn_invited, () => tips.showMatchList());
    this.addEvt(BATTLE_MSG.BATTLE_MSG_IN_ROOM, this.#follow);
    this.addEvt(BATTLE_MSG.BATTLE_MSG_Change_Map, this.#follow);
    this.addEvt(BATTLE_MSG.BATTLE_MSG_Urge_Leader, ({ roleId }) => {
      this.#seats[team.roleInfoList.findIndex((one) => one.roleId === roleId)]?.urge();
    });
    this.redrawOn(BATTLE_MSG.BATTLE_MSG_Leave_ROOM, BATTLE_MSG.BATTLE_MSG_UPDATA_BeRecruited);
    this.#levels = threesomemanager.instance.getLevelList();
    const cleared = this.#levels.findLast(({ state }) => state === LEVEL_STATE.CLEARED);
    this.#index = cleared ? this.#levels.indexOf(cleared) : 0;
  }

  /** Now everything has its place on the screen: the sky needs that to reach up to the edge. */
  override start(): void {
    this.#follow();
  }

  override receive(): void {
    this.#follow();
  }

  get #seats(): readonly coopseat[] {
    return [this.seat_1, this.seat_2, this.seat_3];
  }
  get #level(): Level | undefined {
    return this.#levels[this.#index];
  }

  /** Whether the player has a team for these levels, not for the main line. */
  get #isTogether(): boolean {
    return team.isTeamFinish && team.battleType === BATTLE_OF_THREE;
  }

  /** Shows the level that the team is for. */
  #follow(): void {
    const index = this.#levels.findIndex(({ ID }) => ID === team.mapID);
    if (index >= 0) this.#index = index;
    this.redraw();
  }

  #turn(by: number): void {
    this.#index = Math.min(Math.max(this.#index + by, 0), this.#levels.length - 1);
    this.redraw();
  }

  override redraw(): void {
    this.#levels = threesomemanager.instance.getLevelList();
    const level = this.#level;
    if (!level) return;
    const isTogether = this.#isTogether;
    const isLeader = !isTogether || team.isTeamLeader;
    const isOpen = isTogether || level.state !== LEVEL_STATE.LOCKED;
    this.#showPlace(level);
    this.btn_left.active = !isTogether && this.#index > 0;
    this.btn_right.active = !isTogether && this.#index < this.#levels.length - 1;
    this.goods_reward.show(level.rewardId.map((id, i) => ({ id, count: level.rewardNum[i] })));
    this.node_reward.active = threesomemanager.instance.hasReward(level);
    this.text_stamina.text = `x${level.stamina}`;
    this.btn_reward.active = isOpen;
    this.plan_battle.active = isOpen;
    this.node_start.active = isOpen && isLeader;
    this.node_inteam.active = !isLeader;
    this.node_lock.active = !isOpen;
    const invitations = recruitmanager.instance.getBeRecruited().length;
    this.btn_invited.active = invitations > 0;
    this.text_count.text = invitations;
    const invite = () => team.checkOtherTeamBattle(BATTLE_OF_THREE, () => tips.showInviteList(level.ID, FOR_THREE));
    const own = playerdata.instance.getRoleID();
    const members = team.roleInfoList.filter(({ roleId }) => isTogether || roleId === own);
    for (const [i, seat] of this.#seats.entries()) {
      seat.active = isOpen;
      seat.show(members[i], isLeader ? invite : undefined);
    }
  }

  #showPlace({ chapter, mapName, mapDec, mapIdNeed, mapFile }: Level): void {
    this.text_level.text = `第${chapter}章 ${mapName}`;
    this.text_desc.text = mapDec;
    this.land_place.show(chapter);
    const stage = levelmanager.instance.getMapCfgData(mapIdNeed);
    this.text_lock.text = `通关精英第${stage?.chapter ?? chapter}章解锁`;
    if (stage) this.node_horizon.getComponent(idleboss)!.show(stage);
    // Loaded now, so that the battle begins without waiting.
    this.preloadResource(AssetType.Prefab, 'prefab/gather/gatherview');
    this.preloadResource(AssetType.Prefab, `prefab/gather/map/${mapFile}`);
  }

  #start(): void {
    const level = this.#level!;
    if (playerdata.instance.getAlive() < level.stamina) {
      tips.showBuyAliveTip();
      tips.flyMsg('体力不足，不能战斗');
      return;
    }
    team.checkOtherTeamBattle(BATTLE_OF_THREE, () =>
      askFrom(this.btn_start, () => Server.Threesome.callStart(level.ID)),
    );
  }
}
