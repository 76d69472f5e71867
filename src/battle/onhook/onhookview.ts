import guanqia from '#assets/res/prefab/onhook/guanqia_cell';
import { gathermanager } from '#battle/mainline/gathermanager';
import { levelmanager, type Stage } from '#battle/mainline/levelmanager';
import { firstRewards, usualRewards } from '#battle/mainline/stagerewards';
import { guanqia_cell } from '#battle/onhook/guanqia_cell';
import { idlechest } from '#battle/onhook/idlechest';
import { idlefight } from '#battle/onhook/idlefight';
import { companions } from '#battle/team/companions';
import { teamwork } from '#battle/team/teamwork';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { BATTLE_MSG, UI_EVT } from '#data/events/eventdef';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { text } from '#data/text';
import { DESIGN, engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { instantiate, seek } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { AssetType } from '#startup/resmanager';
import { c_icon } from '#ui/icons/c_icon';
import { lockButton } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { uihelper } from '#ui/uihelper';
import { baseview } from '#ui/views/baseview';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The leader chose another stage. */
    BATTLE_MSG_Change_Map: [{ mapId: number }];
  }
}

const levels = levelmanager.instance;
const battle = gathermanager.instance;
const kept = localstoragemanager.instance;
const tips = tipsmanager.instance;

/** What was chosen last, as long as the game runs; an empty text stands for nothing. */
const keptNumber = (key: string) => Number(kept.getItem(key)) || undefined;
const keep = (key: string, value?: number) => kept.setItem(key, String(value ?? ''));

/** Home: the chapters and their stages, the hero who fights on, and the chest that fills. */
export class onhookview extends baseview {
  node_land!: Node;
  node_terrace!: Node;
  node_fight!: Node;
  node_teamwork!: Node;
  node_map!: Node;
  node_rewards!: Node;
  node_battle!: Node;
  node_eft!: Node;
  node_foot!: Node;
  text_title!: Label;
  text_stage!: Label;
  text_rewards!: Label;
  text_cost!: Label;
  btn_left!: Button;
  btn_right!: Button;
  btn_solo!: Button;
  btn_team!: Button;
  btn_showreward!: Button;
  btn_xiayi!: Button;
  btn_hook!: Button;
  #guanqiaList!: Node;
  #isTeam = false;
  /** Chapters and stages chosen in the two modes. */
  #chapter = 1;
  #teamChapter = 1;
  #stage: Stage | null = null;
  #teamStage: Stage | null = null;

  override onLoad(): void {
    super.onLoad();
    this.#guanqiaList = seek(this.node, 'guanqiaList')!;
    this.node_fight.getComponent(idlefight)!.chest = this.btn_hook.node.getComponent(idlechest)!;
    new lateeffect(this.node_eft, 'ui_button_5').show(true);
    uihelper.instance.addRedPoint(this.btn_xiayi.node, { x: 27, y: 27 });
    this.#chapter = keptNumber('mapChapter') ?? levels.getUnlockMapData()?.chapter ?? 1;
    this.#teamChapter = keptNumber('mapChapter_team') ?? levels.getUnlockMapData_team()?.chapter ?? 1;
    this.#keepChapters();
    this.#listen();
    this.#fit();
    engine.root.on('resize', this.#fit, this);
    this.#enter(!!companions.team?.isTeamFinish);
    this.#announce();
  }

  override onDestroy(): void {
    engine.root.off('resize', this.#fit, this);
    super.onDestroy();
  }

  override updateRedPoint(): void {
    this.btn_xiayi.node.store.redPoint!.active = battle.getXiaYiIsRed();
  }

  override redraw(): void {
    this.node_teamwork.getComponent(teamwork)!.show(this.#isTeam, this.#teamStage);
    this.node_battle.active = companions.team?.isTeamLeader ?? true;
    this.node_battle.getComponent(Sprite)!.grey = this.#lacksStamina();
    this.updateRedPoint();
  }

  #listen(): void {
    this.onPress(this.btn_left, () => this.#turn(-1));
    this.onPress(this.btn_right, () => this.#turn(1));
    this.onPress(this.btn_solo, this.#goSolo);
    this.onPress(this.btn_team, () => this.#enter(true));
    this.onPress(this.node_battle, this.#start);
    this.onPress(
      this.btn_showreward,
      () => this.#stage && tips.showTip('prefab/tips/maprewardpreviewtip', this.#stage.ID),
    );
    this.onPress(this.btn_xiayi, () => tips.showTip('prefab/onhook/ksttips'));
    this.redrawOn(UI_EVT.PLAYER_UPDATE_MSG, BATTLE_MSG.BATTLE_MSG_UPDATA_BeRecruited);
    this.addEvt(BATTLE_MSG.BATTLE_MSG_IN_ROOM, () => this.#follow(companions.team?.mapID));
    this.addEvt(BATTLE_MSG.BATTLE_MSG_Change_Map, ({ mapId }) => this.#follow(mapId));
    this.addEvt(BATTLE_MSG.BATTLE_MSG_Leave_ROOM, () => this.#enter(this.#isTeam));
  }

  /** What the last victory opened. */
  #announce(): void {
    const skills = this.#isTeam ? [] : levels.getNewMapUnlockSkill();
    if (skills.length) tips.showTip('prefab/onhook/unlockskill', skills);
    if (levels.getIsUnlockNewChapter()) tips.showTip('prefab/onhook/unlockmap', levels.getUnlockMapData()!.chapter);
  }

  // --- modes and chapters

  #enter(isTeam: boolean): void {
    this.#isTeam = isTeam;
    this.btn_solo.active = this.btn_team.active = !!levels.getUnlockMapData_team();
    this.btn_solo.node.getComponent(Sprite)!.grey = isTeam;
    this.btn_team.node.getComponent(Sprite)!.grey = !isTeam;
    this.node_fight.active = this.#guanqiaList.active = this.btn_showreward.active = !isTeam;
    this.#drawChapter();
  }

  /** Who plays alone leaves the team. */
  #goSolo(): void {
    const { team } = companions;
    if (!team?.isTeamFinish) {
      this.#enter(false);
      return;
    }
    const question = team.isTeamLeader
      ? '选择普通难度将会请离队友，是否继续？'
      : '您现在在队伍中无法进行关卡的选择，是否要退出当前队伍？';
    const answer = (button: number) => {
      if (button !== 1 || !this.valid) return;
      Server.MatchRecruit.callLeaveRecruit();
      this.#enter(false);
    };
    tips.showConfirm(answer, text(108008), question, text(101295), text(101294), 1, false);
  }

  /** Where the team goes. */
  #follow(mapId = 0): void {
    const stage = levels.getMapCfgData(mapId);
    if (stage) {
      this.#teamChapter = stage.chapter;
      keep('mapIdx_team', mapId);
    }
    this.#enter(true);
  }

  #turn(by: number): void {
    if (this.#isTeam && !this.#partnerFollows(this.#teamChapter + by)) {
      tips.flyMsg('你的队友还不能挑战下一关卡');
      return;
    }
    if (this.#isTeam) this.#teamChapter += by;
    else this.#chapter += by;
    this.#keepChapters();
    keep('mapIdx');
    keep('mapIdx_team');
    this.#drawChapter();
  }

  #partnerFollows(chapter: number): boolean {
    const { team } = companions;
    if (!team?.isTeamFinish) return true;
    const reached = levels.getMapCfgData(team.otherMapId)?.chapter ?? 0;
    const [stage] = levels.getChapterData(chapter, true) ?? [];
    if (!stage || reached < chapter) return false;
    Server.MatchRecruit.callChangeMap(stage.ID);
    return true;
  }

  #keepChapters(): void {
    keep('mapChapter', this.#chapter);
    if (levels.getUnlockMapData_team()) keep('mapChapter_team', this.#teamChapter);
  }

  #drawChapter(): void {
    this.redrawSoon();
    const chapter = this.#isTeam ? this.#teamChapter : this.#chapter;
    const newest = this.#isTeam ? levels.getUnlockMapData_team() : levels.getUnlockMapData();
    const stages = levels.getChapterData(chapter, this.#isTeam) ?? [];
    const [first] = stages;
    this.node_map.active = !companions.team?.isTeamFinish;
    if (first) {
      this.text_title.text = `第${chapter}章：${first.chapterName}`;
      if (this.#isTeam) this.#chooseTeam(levels.getMapCfgData(keptNumber('mapIdx_team') ?? 0) ?? first);
      else this.#drawStages(stages, newest);
      // The battle begins without waiting.
      for (const path of ['gatherview', `map/${first.mapFile}`]) {
        this.preloadResource(AssetType.Prefab, `prefab/gather/${path}`);
      }
    }
    this.btn_left.active = chapter > 1;
    this.btn_right.active = chapter < (newest?.chapter ?? 1);
  }

  // --- stages

  #drawStages(stages: readonly Stage[], newest: Stage | null): void {
    const newestID = newest?.ID ?? 0;
    this.#guanqiaList.destroyChildren();
    for (const stage of stages) {
      const cell = this.#guanqiaList.add(instantiate(guanqia)).getComponent(guanqia_cell)!;
      cell.setData(stage, newestID, () => this.#choose(stage));
    }
    this.node_fight.getComponent(idlefight)!.show(stages[0]);
    const chosen = keptNumber('mapIdx') ?? (newest?.chapter === stages[0].chapter ? newest.map : stages.at(-1)!.map);
    const stage = stages.find(({ map }) => map === chosen);
    if (stage) this.#choose(stage);
  }

  #choose(stage: Stage): void {
    this.#stage = stage;
    keep('mapIdx', stage.map);
    for (const node of this.#guanqiaList.children) {
      const cell = node.getComponent(guanqia_cell)!;
      cell.chosen = cell.stage === stage;
    }
    this.#drawStage(stage, stage.ID > levels.getCurMapId());
  }

  #chooseTeam(stage: Stage): void {
    this.#teamStage = stage;
    keep('mapIdx_team', stage.ID);
    this.#drawStage(stage, stage.ID > levels.getCurMapId_team());
  }

  #drawStage(stage: Stage, isNew: boolean): void {
    this.redrawSoon();
    const number = this.#isTeam ? '' : `${stage.chapter}-${stage.map}　`;
    this.text_stage.text = `${number}坚守 ${Math.round(stage.time / 60)} 分钟`;
    this.text_cost.text = `x${stage.stamina}`;
    this.text_rewards.text = isNew ? '首通奖励' : '通关奖励';
    const rewards = isNew ? firstRewards(stage) : usualRewards(stage);
    this.node_rewards.children.forEach((node, i) => {
      const reward = rewards[i];
      node.active = !!reward;
      if (!reward) return;
      const icon = node.getComponent(c_icon)!;
      icon.setItemId(reward.id);
      icon.setCount(reward.count ?? 0);
    });
  }

  get #current(): Stage | null {
    return this.#isTeam ? this.#teamStage : this.#stage;
  }

  /** Team battles for chivalry alone are free. */
  #lacksStamina(): boolean {
    const isFree = this.#isTeam && battle.getIsOnlyGetChivalrous();
    return !isFree && playerdata.instance.getAlive() < (this.#current?.stamina ?? 0);
  }

  #start(): void {
    const stage = this.#current;
    if (!stage) return;
    if (this.#lacksStamina()) {
      tips.showBuyAliveTip();
      tips.flyMsg('体力不足，不能战斗');
      return;
    }
    const go = () => {
      if (!Server.MainLine.callStart(stage.ID)) return;
      lockButton(this.node_battle, [UI_EVT.CHANGE_VIEW]);
      // After the battle the map opens at the next stage.
      if (stage !== levels.getUnlockMapData()) return;
      keep('mapChapter');
      keep('mapIdx');
    };
    const { team } = companions;
    if (team) team.checkOtherTeamBattle(GATHER_BATTLE_TYPE.主线关卡, go);
    else go();
  }

  /** Taller screens give the hero more room, and the controls more air. */
  #fit(): void {
    const { width, height } = engine.visible;
    const more = height - DESIGN.height;
    this.node_land.y = -0.34 * more;
    this.node_fight.scale = this.node_teamwork.find('node_team')!.scale = 1 + more / 1600;
    this.node_foot.y = -more / 2;
    this.node_terrace.scaleX = Math.max(1, width / this.node_terrace.width);
  }
}
