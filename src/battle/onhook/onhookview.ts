import { gathermanager } from '#battle/entry/gathermanager';
import { fetchBattle } from '#battle/entry/planbattle';
import { levelmanager, type Stage } from '#battle/mainline/levelmanager';
import { firstRewards, usualRewards } from '#battle/mainline/stagerewards';
import { guanqia_cell } from '#battle/onhook/guanqia_cell';
import guanqia from '#battle/onhook/guanqia_cell.prefab';
import { idleboss } from '#battle/onhook/idleboss';
import { idlechest } from '#battle/onhook/idlechest';
import { idlefight } from '#battle/onhook/idlefight';
import { idlemap, leaveTeamFor } from '#battle/onhook/idlemap';
import { teamwork } from '#battle/team/teamwork';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { BATTLE_MSG } from '#data/events/eventdef';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { requests } from '#data/requests';
import { text } from '#data/text';
import { DESIGN, engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { instantiate, seek } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import type { Button } from '#engine/touch/button';
import type { landscape } from '#main/landscape/landscape';
import { playerdata } from '#main/player/playerdata';
import type { sidemenu } from '#main/scene/sidemenu';
import { systemui } from '#main/scene/systemui';
import { Server } from '#net/link/csdefmanager';
import { AssetType } from '#startup/resmanager';
import { configEnum } from '#startup/urlconfig';
import { colour } from '#ui/blocks';
import { c_icon } from '#ui/icons/c_icon';
import { askFrom } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { audiomanager } from '#ui/sound/audiomanager';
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

/** Middles of the three rows in the lower half. */
const ROWS = [-140, -254, -404];
/** px from one stage to the next. */
const WAY = 66;
/** x of the start button; while there is only one mode, the button is further to the left. */
const START = { x: 8 };
/** px from the edge of the screen to the buttons at its sides. */
const SIDE = 56;

/** Seconds until this screen has loaded, and battles can be preloaded. */
const SEEN = 1;

/** The last choice, kept while the game runs; an empty text means none. */
const keptNumber = (key: string) => Number(kept.getItem(key)) || undefined;
const keep = (key: string, value?: number) => kept.setItem(key, String(value ?? ''));

const mapOf = ({ mapFile }: Stage) => `prefab/gather/map/${mapFile}`;

/** Home: the chapters and their stages, the hero who fights on, and the chest that fills. */
export class onhookview extends baseview {
  land_place!: landscape;
  node_horizon!: Node;
  node_fight!: Node;
  node_teamwork!: Node;
  node_inteam!: Node;
  node_map!: Node;
  node_way!: Node;
  node_deeds!: Node;
  node_mode!: Node;
  node_rewards!: Node;
  node_battle!: Node;
  node_eft!: Node;
  img_way!: Sprite;
  img_cleared!: Sprite;
  img_mode!: Sprite;
  img_more!: Sprite;
  text_title!: Label;
  text_stage!: Label;
  text_minutes!: Label;
  text_rewards!: Label;
  text_cost!: Label;
  btn_left!: Button;
  btn_right!: Button;
  btn_solo!: Button;
  btn_team!: Button;
  btn_showreward!: Button;
  btn_xiayi!: Button;
  btn_test!: Button;
  btn_evt!: Button;
  btn_hook!: Button;
  #guanqiaList!: Node;
  #isTeam = false;
  /** Chapters and stages chosen in the two modes. */
  #chapter = 1;
  #teamChapter = 1;
  #stage: Stage | null = null;
  /** The newest open stage when the chapter was drawn. */
  #newest: Stage | null = null;
  #teamStage: Stage | null = null;

  override onLoad(): void {
    super.onLoad();
    this.#guanqiaList = seek(this.node, 'guanqiaList')!;
    this.#enliven();
    new lateeffect(this.node_eft, 'ui_button_5').show(true);
    uihelper.instance.addRedPoint(this.btn_xiayi.node, { x: 27, y: 27 });
    this.#chapter = keptNumber('mapChapter') ?? levels.getUnlockMapData()?.chapter ?? 1;
    this.#teamChapter = keptNumber('mapChapter_team') ?? levels.getUnlockMapData_team()?.chapter ?? 1;
    this.#keepChapters();
    this.#listen();
    this.fitScreen(this.#fit);
    for (const menu of this.#menus) menu.onResize(this.#hang, this);
    const { team } = idlemap;
    if (team?.isTeamFinish) this.#follow(team.mapID);
    else this.#enter(false);
    this.#announce();
  }

  /** Places of pointing fingers are counted from the lowest row of buttons. */
  protected override get fingerPlace(): Node {
    return this.node_deeds;
  }

  override start(): void {
    // The menus have found their places.
    this.#hang();
  }

  override updateRedPoint(): void {
    this.btn_xiayi.node.store.redPoint!.active = battle.getXiaYiIsRed();
  }

  override redraw(): void {
    this.node_teamwork.getComponent(teamwork)!.show(this.#isTeam, this.#teamStage);
    this.node_battle.active = idlemap.team?.isTeamLeader ?? true;
    this.node_battle.getComponent(Sprite)!.grey = this.#lacksStamina();
    this.updateRedPoint();
    this.#moveOn();
  }

  /** After a reconnect a victory may count only now. */
  #moveOn(): void {
    const newest = levels.getUnlockMapData();
    if (this.#isTeam || !newest || newest === this.#newest) return;
    this.#chapter = newest.chapter;
    this.#keepChapters();
    keep('mapIdx');
    this.#enter(false);
    this.#announce();
  }

  /** The ground passes as the hero runs, coins fly into the chest. */
  #enliven(): void {
    const fight = this.node_fight.getComponent(idlefight)!;
    const place = this.land_place;
    const chest = this.btn_hook.node.getComponent(idlechest)!;
    fight.walked = (distance) => place.walk(distance);
    fight.purse = { at: () => chest.node_box.toWorld(0, 60), fill: () => chest.nudge() };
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
    this.btn_test.active = configEnum.isAllowChangeUrl();
    this.onPress(this.btn_test, () => tips.showTip('prefab/onhook/gathertesttip'));
    this.redrawOn(BATTLE_MSG.BATTLE_MSG_UPDATA_BeRecruited);
    this.addEvt(BATTLE_MSG.BATTLE_MSG_IN_ROOM, () => this.#follow(idlemap.team?.mapID));
    this.addEvt(BATTLE_MSG.BATTLE_MSG_Change_Map, ({ mapId }) => this.#follow(mapId));
    this.addEvt(BATTLE_MSG.BATTLE_MSG_Leave_ROOM, () => this.#enter(this.#isTeam));
  }

  /** Announces what the last victory has unlocked. */
  #announce(): void {
    const skills = this.#isTeam ? [] : levels.getNewMapUnlockSkill();
    if (skills.length) tips.showTip('prefab/onhook/unlockskill', skills);
    if (levels.getIsUnlockNewChapter()) tips.showTip('prefab/onhook/unlockmap', levels.getUnlockMapData()!.chapter);
  }

  // --- modes and chapters

  #enter(isTeam: boolean): void {
    this.#isTeam = isTeam;
    const hasModes = !!levels.getUnlockMapData_team();
    this.node_mode.active = this.btn_xiayi.node.active = hasModes;
    this.node_battle.x = hasModes ? START.x : (START.x + this.node_mode.x) / 2;
    const chosen = isTeam ? this.btn_team : this.btn_solo;
    this.img_mode.node.x = chosen.node.x;
    for (const { node } of [this.btn_solo, this.btn_team])
      node.find('text')!.getComponent(TextBase)!.color = node === chosen.node ? colour.brown : colour.cream;
    this.node_fight.active = this.node_horizon.active = this.node_way.active = !isTeam;
    this.btn_showreward.interactable = this.img_more.active = !isTeam;
    this.#drawChapter();
  }

  /** To play alone, the player has to leave his team. */
  #goSolo(): void {
    const { team } = idlemap;
    if (!team?.isTeamFinish) {
      this.#enter(false);
      return;
    }
    const question = team.isTeamLeader
      ? '选择普通难度将会请离队友，是否继续？'
      : '您现在在队伍中无法进行关卡的选择，是否要退出当前队伍？';
    const answer = (button: number) => {
      if (button !== 1 || !this.valid) return;
      team.leave();
      this.#enter(false);
    };
    tips.showConfirm(answer, text(108008), question, text(101295), text(101294), 1, false);
  }

  /** Shows the stage that the team has chosen. */
  #follow(mapId = 0): void {
    const stage = levels.getMapCfgData(mapId);
    if (stage) {
      this.#teamChapter = stage.chapter;
      this.#keepChapters();
      keep('mapIdx_team', mapId);
    }
    this.#enter(true);
  }

  #turn(by: number): void {
    if (this.#isTeam && !this.#partnerFollows(this.#teamChapter + by)) return;
    if (this.#isTeam) this.#teamChapter += by;
    else this.#chapter += by;
    this.#keepChapters();
    keep('mapIdx');
    keep('mapIdx_team');
    this.#drawChapter();
  }

  #partnerFollows(chapter: number): boolean {
    const { team } = idlemap;
    // A room for three players has other stages.
    if (!team?.isTeamFinish || !levels.getMapCfgData(team.mapID)) return true;
    const [stage] = levels.getChapterData(chapter, true) ?? [];
    // Without a connection the request fails, and the chapter stays.
    if (stage && stage.mapIdNeed <= team.otherMapId) return Server.MatchRecruit.callChangeMap(stage.ID);
    tips.flyMsg('你的队友还不能挑战下一关卡');
    return false;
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
    this.node_map.active = !idlemap.team?.isTeamFinish;
    if (first) {
      this.land_place.show(chapter);
      audiomanager.instance.setPlace(chapter);
      this.text_title.text = `第${chapter}章：${first.chapterName}`;
      if (this.#isTeam) this.#chooseTeam(levels.getMapCfgData(keptNumber('mapIdx_team') ?? 0) ?? first);
      else this.#drawStages(stages, newest);
      this.loadResource(AssetType.Prefab, mapOf(first));
      this.once(fetchBattle, SEEN);
    }
    // In a team only the leader chooses.
    const isFree = !this.#isTeam || (idlemap.team?.isTeamLeader ?? true);
    this.btn_left.active = isFree && chapter > 1;
    this.btn_right.active = isFree && chapter < (newest?.chapter ?? 1);
  }

  // --- stages

  #drawStages(stages: readonly Stage[], newest: Stage | null): void {
    const newestID = newest?.ID ?? 0;
    this.#newest = newest;
    this.#guanqiaList.destroyChildren();
    for (const stage of stages) {
      const cell = this.#guanqiaList.add(instantiate(guanqia)).getComponent(guanqia_cell)!;
      cell.setData(stage, newestID, () => this.#choose(stage));
    }
    const length = WAY * (stages.length - 1);
    const cleared = stages.filter(({ ID }) => ID < newestID).length;
    this.img_way.node.width = length + 6;
    this.img_cleared.node.x = -length / 2;
    this.img_cleared.node.width = WAY * Math.min(cleared, stages.length - 1);
    this.node_fight.getComponent(idlefight)!.show(stages[0].chapter);
    this.node_horizon.getComponent(idleboss)!.show(stages[0]);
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
    this.text_stage.text = this.#isTeam ? '组队' : `${stage.chapter}-${stage.map}`;
    this.text_minutes.text = `撑 ${Math.round(stage.time / 60)} 分钟，斩首领`;
    this.text_cost.text = `x${stage.stamina}`;
    this.text_rewards.text = isNew ? '首通' : '通关';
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
    // While a battle is being started, no other stage can be chosen.
    const waiting = [this.node_battle, this.btn_left, this.btn_right];
    const start = (error: Error | null) => {
      if (error) tips.flyMsg('地图加载失败，请稍后再试');
      if (error || !askFrom(waiting, () => Server.MainLine.callStart(stage.ID))) return;
      // After the battle the map opens at the next stage.
      if (stage !== levels.getUnlockMapData()) return;
      keep('mapChapter');
      keep('mapIdx');
    };
    leaveTeamFor(GATHER_BATTLE_TYPE.主线关卡, () => {
      // Loaded first, so that a missing map costs no stamina.
      const loaded = askFrom(waiting, () => requests.wait());
      this.loadResource(AssetType.Prefab, mapOf(stage), (error) => {
        loaded();
        // The player may have left this screen meanwhile.
        if (this.valid) start(error);
      });
    });
  }

  /** Long phones: half of the spare height goes to the sky, the other half between the rows. */
  #fit(): void {
    const spare = Math.max(0, -engine.free.bottom - DESIGN.height / 2);
    const rows = [this.node_way, this.btn_showreward.node, this.node_deeds];
    for (const [i, row] of rows.entries()) row.y = ROWS[i] - (spare * (i + 0.6)) / rows.length;
    this.node_inteam.y = this.node_deeds.y - this.node_teamwork.y;
    this.#hang();
  }

  /** Puts the buttons that only this screen has below the menus at the sides. */
  #hang(): void {
    const [systems, activities] = this.#menus;
    const side = engine.visible.width / 2 - SIDE;
    this.btn_xiayi.node.setPosition(-side, systems.below);
    this.btn_evt.node.setPosition(side, activities.below);
  }

  get #menus(): readonly [systems: sidemenu, activities: sidemenu] {
    const { menu_systems, menu_activities } = this.node.find('systemui')!.getComponent(systemui)!;
    return [menu_systems, menu_activities];
  }
}
