import { sdkmanager } from '#channel/sdkmanager';
import { commondefine } from '#data/commondefine';
import { CITY_MSG, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import type { Button } from '#engine/touch/button';
import { features } from '#main/features';
import { guidemanager } from '#main/guide/guidemanager';
import { playerdata } from '#main/player/playerdata';
import { btm } from '#main/scene/btm';
import { chatbutton } from '#main/scene/chatbutton';
import { prefetch } from '#main/scene/prefetch';
import { top } from '#main/scene/top';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { basescene } from '#ui/views/basescene';
import { baseview } from '#ui/views/baseview';
import { scenemanager, type ViewRecord } from '#ui/views/scenemanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** Each frame, in real seconds. */
    ON_TIMER: [{ dt: number }];
  }
}

const { ONHOOK, GatherView } = SYS_VIEW_ENUM;
const bus = eventmanager.getInstance();
/** Seconds until the first screen is drawn, and until it has everything that it needs. */
const [DRAWN, SETTLED] = [1, 3];
/** Seconds between two requests for the red points of other modules; time in battles doesn't count. */
const LOOK = 20;

/** The game's home after the login: all views and popups, between the bars. */
export class mainscene extends basescene {
  node_scenery!: Node;
  node_view!: Node;
  node_sides!: Node;
  node_top!: Node;
  node_btm!: Node;
  btn_chat!: Button;
  #sysID = 0;
  #sinceLook = 0;

  override onLoad(): void {
    super.onLoad();
    commondefine.IS_IOS_CHECK = sdkmanager.instance.getIsIosCheck();
    // The idle map begins at the newest stage.
    for (const key of ['mapChapter', 'mapIdx', 'mapChapter_team', 'mapIdx_team']) {
      localstoragemanager.instance.setItem(key, '');
    }
    if (!localstoragemanager.instance.getItem('fightSpeed')) localstoragemanager.instance.setItem('fightSpeed', '1');
    // The idle map has a scenery of its own, so this one isn't needed at first.
    this.node_scenery.active = false;
    this.addEvt(UI_EVT.CHANGE_VIEW, this.#show);
    this.addEvt(UI_EVT.UPDATE_RED_POINT, this.#markView);
    this.addEvt(CITY_MSG.RED_POINT, this.#markView);
  }

  override start(): void {
    sdkmanager.instance.sdkReportBoss({ type: 'pageview', pageid: 'home', mod_id: 'login_successful' });
    if (playerdata.instance.isNewPlayer()) tipsmanager.instance.showTip('prefab/rolecreatetip/rolecreatetip');
    else {
      guidemanager.instance.setUp();
      const screen = guidemanager.instance.getChangeSysCfg();
      scenemanager.instance.changeViewBySysID(screen?.sysID ?? ONHOOK, screen?.params);
      playerdata.instance.sdkUprole(commondefine.EVENT_ROLE.LOGIN);
      features.markPower();
    }
    for (const tell of features.entered) tell();
    this.once(() => engine.fetchRest?.(), DRAWN);
    this.once(prefetch, SETTLED);
  }

  override update(): void {
    const dt = engine.realDelta;
    const isFighting = this.#sysID === GatherView;
    const mayChat = !!features.chat && !sdkmanager.instance.getIsAudit() && guidemanager.instance.isFinished();
    this.btn_chat.active = mayChat && !isFighting && !features.inBattle();
    if (this.#sysID && !isFighting) this.#sinceLook += dt;
    if (this.#sinceLook >= LOOK) {
      this.#sinceLook = 0;
      Server.Player.queryRedPoint();
    }
    bus.emit(UI_EVT.ON_TIMER, { dt });
  }

  #show({ sysData, params, rootNode }: ViewRecord): void {
    bus.emit(UI_EVT.CLEAR_TIP);
    this.#sysID = sysData.sysID;
    this.node_view.add(rootNode);
    const view = rootNode.getComponent(baseview);
    view?.receive(params, sysData.sysID);
    this.node_top.active = sysData.isShowTop;
    this.node_btm.active = sysData.isShowBtm;
    this.node_scenery.active = sysData.isShowViewFrame && !view?.covers;
    this.node_sides.active = !!view?.covers;
    this.node_top.getComponent(top)!.setShowType(sysData.sysID === ONHOOK ? 1 : 2);
    this.btn_chat.node.getComponent(chatbutton)!.tuck(sysData.sysID !== ONHOOK);
    this.node_btm.getComponent(btm)!.showBtnEft(sysData.sysID);
    playerdata.instance.viewChanged();
  }

  #markView(change?: { sysID?: number | null }): void {
    const view = scenemanager.instance.getCurViewData()?.rootNode.getComponent(baseview);
    view?.updateRedPoint(change?.sysID ?? undefined);
  }
}
