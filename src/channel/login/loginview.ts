import { sdkmanager } from '#channel/sdkmanager';
import { UI_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { logindata } from '#net/account/logindata';
import { configEnum, LoginType } from '#startup/urlconfig';
import { caption } from '#ui/blocks';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';
import { agreed } from './consent';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** Shows in the login: the chosen server, the form for another account, the saved accounts. */
    show_startentergame: [];
    show_rigsterLayer: [];
    show_loginandregister: [];
  }
}

/** The screen of the login: its panels, notices and agreements. */
export class loginview extends baseview {
  /** Accounts, name and password, the channel's login, or the chosen server with the start button: one at a time. */
  node_show!: Node;
  text_healthy!: Label;
  text_agetip!: Label;
  text_notice!: Label;
  text_version!: Label;
  btn_age!: Button;
  btn_notice!: Button;
  btn_xieyi!: Button;

  override onLoad(): void {
    super.onLoad();
    this.addEvt('show_startentergame', () => this.#show('startentergame'));
    this.addEvt('show_rigsterLayer', () => this.#show('loginwithpassword'));
    this.addEvt('show_loginandregister', this.#showAccounts);
    this.addEvt(UI_EVT.LOGIN_ENTER_GAME, ({ isSuccess }) => {
      if (isSuccess) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.LOAD, { type: 1 });
    });
    // At once: the login may be complete before the first frame.
    const type = sdkmanager.instance.getLoginType();
    if (type === LoginType.SDK && logindata.instance.myData) this.#show('startentergame');
    else this.#showAccounts();
    if (type === LoginType.SCREEN) sdkmanager.instance.sdkClassLogin();
  }

  override start(): void {
    const config = configEnum.getGameConfig();
    this.text_healthy.text = text(100007);
    this.text_agetip.text = config?.agetip ?? '';
    this.text_notice.text = config?.copyright ?? '';
    this.text_version.text = `version : ${configEnum.getGameVer()}`;
    const tips = tipsmanager.instance;
    this.onPress(this.btn_age, () => tips.showAgeTips(1));
    this.onPress(this.btn_xieyi, () => tips.showAgeTips(2));
    this.onPress(this.btn_notice, () => tips.showNoticeTips());
    caption(this.btn_notice, configEnum.getTextByID(102114)!);
    if (!sdkmanager.instance.getNeedXy()) return;
    this.btn_notice.active = true;
    if (!agreed()) return;
    sdkmanager.instance.requestPermissions();
    tips.showNoticeTips();
  }

  /** Without a saved account, the player types name and password. */
  #showAccounts(): void {
    const sdk = sdkmanager.instance;
    const known = logindata.instance.nowid || sdk.getIsBusiness();
    if (sdk.getLoginType() !== LoginType.PANEL) this.#show('channellogin');
    else this.#show(known ? 'loginandregister' : 'loginwithpassword');
  }

  #show(name: string): void {
    if (name === 'startentergame') this.btn_notice.active = true;
    for (const panel of this.node_show.children) panel.active = panel.name === name;
    this.node_show.opacity = 0;
    stopTweens(this.node_show);
    tween(this.node_show).to(0.3, { opacity: 255 }).start();
  }
}
