import { sdkmanager } from '#channel/sdkmanager';
import { updatenode } from '#channel/start/updatenode';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { endRole } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { device } from '#engine/platform/device';
import { instantiate } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { logindata } from '#net/account/logindata';
import { dialogs } from '#net/link/dialogs';
import { lanmanager } from '#startup/lanmanager';
import { AssetType, resmanager } from '#startup/resmanager';
import { configEnum, LoginType } from '#startup/urlconfig';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { basescene } from '#ui/views/basescene';
import { baseview } from '#ui/views/baseview';
import { scenemanager, type ViewRecord } from '#ui/views/scenemanager';
import { letters, pictures, tables } from './firstsight.json';

/** Prefabs of the next steps, loaded while the player logs in. */
const SOON = ['load/loadview', 'login/noticetips', 'login/xyconfirmtip'];

/** Seconds between the preparation of two tables. */
const PAUSE = 0.06;

/** The scene after start-up and after every logout: hot update, texts, channel and login, until the loading view. */
export class loginscene extends basescene {
  node_view!: Node;
  img_bg!: Sprite;
  img_logo!: Sprite;
  btn_changeUrl!: Button;
  text_svr!: Label;

  override onLoad(): void {
    super.onLoad();
    // Else a battle that is still loading would open here.
    endRole();
    this.addEvt(UI_EVT.CHANGE_VIEW, this.#changeView);
    this.addEvt(UI_EVT.GET_REMOTE_CONFIG, this.#showChannel);
    this.addEvt(UI_EVT.HIDE_CHANGE_URL_BTN, () => (this.btn_changeUrl.active = false));
    for (const event of ['login_cancelled', NET_EVT.ERROR_CODE] as const) this.addEvt(event, this.#offerLogin);
    this.btn_changeUrl.active = configEnum.isAllowChangeUrl();
    this.onPress(this.btn_changeUrl, () => tipsmanager.instance.showTip('prefab/login/changeurltip'));
    this.text_svr.text = configEnum.getGameConfig()?.name ?? '';
  }

  override start(): void {
    if (!device.native || !configEnum.getGameConfig()?.isOpenUpdate) {
      this.#loadTexts();
      return;
    }
    this.loadResource(AssetType.Prefab, 'prefab/updatenode', (_, asset) => {
      if (!this.valid) return;
      const panel = asset && this.node_view.add(instantiate(asset)).getComponent(updatenode);
      if (!panel) {
        this.#loadTexts();
        return;
      }
      panel.setCallBack(() => this.#loadTexts());
      panel.run();
    });
  }

  #loadTexts(): void {
    this.preloadResource(AssetType.Prefab, 'prefab/login/loginview');
    this.loadResource(AssetType.JsonAsset, 'config/textnode', (error) => {
      if (!this.valid) return;
      if (error) {
        const title = configEnum.getTextByID(102110)!;
        const { failText, retryText } = lanmanager.instance.curLanCfg;
        dialogs.ask({ title, text: failText, buttons: [{ label: retryText, press: () => device.restart() }] });
        return;
      }
      clientdb.instance.loadTextNode();
      this.#login();
    });
  }

  #login(): void {
    clientdb.instance.initConfigCache();
    sdkmanager.instance.init();
    logindata.instance.initNowId();
    sdkmanager.instance.login();
    this.#preload();
    spinemanager.instance.createSpine('ui_flower', (flower) => {
      if (flower && this.valid) this.node_view.insert(flower, 0).setAnimation(0, 'wait', true);
    });
  }

  #preload(): void {
    for (const path of SOON) this.preloadResource(AssetType.Prefab, `prefab/${path}`);
    this.preloadResource(AssetType.Scene, 'scene/mainscene');
    resmanager.instance.preloadResourceAll('Script', 'src');
    resmanager.instance.preloadResourceAll('TextAsset', 'protocol');
    clientdb.instance.preloadConfig();
  }

  /** Called when the login is open: prepares the next steps while there is little else to do. */
  #prepare(): void {
    engine.prepare?.({ pictures, letters });
    void loadsSettled().then(() => this.#reckon(tables));
  }

  /** Prepares one table at a time as long as the login is open, so that it stays smooth. */
  #reckon([name, ...rest]: readonly string[]): void {
    const isOpen = this.valid && scenemanager.instance.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.LOGIN;
    if (!name || !isOpen) return;
    clientdb.instance.prepare(name);
    this.once(() => this.#reckon(rest), PAUSE);
  }

  #changeView({ sysData, rootNode, params }: ViewRecord): void {
    this.node_view.add(rootNode);
    rootNode.getComponent(baseview)?.receive(params);
    // Messages of the login server stay open above the login; other views close them.
    if (sysData.sysID === SYS_VIEW_ENUM.LOGIN) this.#prepare();
    else eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  }

  /** With a login of the channel our login screen isn't open yet: after a failure the player needs it to try again. */
  #offerLogin(): void {
    const isLed = sdkmanager.instance.getLoginType() === LoginType.SDK;
    if (isLed && !logindata.instance.myData) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.LOGIN);
  }

  /** The channel may bring a background and a logo of its own. */
  #showChannel(): void {
    const config = configEnum.getGameConfig();
    this.img_bg.picture = sdkmanager.instance.getLoginBgRes();
    if (config?.logoResPath) this.img_logo.picture = config.logoResPath;
    this.img_logo.active = !!config?.isShowLogo;
    for (const { node } of [this.img_bg, this.img_logo]) tween(node).to(0.5, { opacity: 255 }).start();
  }
}
