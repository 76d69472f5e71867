import { basesdk, socketKind } from '#channel/basesdk';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { engine } from '#engine/engine';
import { device } from '#engine/platform/device';
import { type MiniSocket, miniApp } from '#engine/platform/miniapp';
import { report } from '#engine/report';
import { httpproxy } from '#net/account/httpproxy';
import type { Socket } from '#net/channel';
import { dialogs } from '#net/link/dialogs';
import type { TopupOrder } from '#net/link/protocol';
import { configEnum } from '#startup/urlconfig';

/** An order with the fields that the platform's payment needs. */
interface MiniOrder extends TopupOrder {
  orderIDSDK?: string;
  [field: string]: unknown;
}
const PAYMENT = ['mode', 'env', 'offerId', 'currencyType', 'platform', 'buyQuantity', 'zoneId'];

/** The mini-game inside a messaging app: its requests, sockets and payments go through the app. */
export class velmora_wx extends basesdk {
  /** Queries an order again after its payment: the servers then complete it. */
  static settle: (order: TopupOrder) => void = () => {};
  #code = '';
  #isHeard = false;
  readonly #links = new Map<number, MiniSocket>();

  get #app() {
    return miniApp.platform!;
  }

  override init(): void {
    // Called again after each logout.
    if (this.#isHeard) return;
    this.#isHeard = true;
    const app = this.#app;
    app.onShow(() => {
      clientdb.instance.onEnterForeground();
      engine.show();
    });
    app.onHide(() => {
      clientdb.instance.onEnterBackground();
      engine.hide();
    });
    app.onMemoryWarning(() => app.collectGarbage());
    app.showShareMenu(['shareAppMessage', 'shareTimeline']);
    app.onUpdateReady((apply) => {
      app.confirm('更新提示', '新版本已经准备好，请重启应用？').then(apply, report);
    });
    Object.assign(globalThis, { velmora_wx: this });
  }

  override checkIsRomte(): void {
    const { isNeedGameJson, remoteResUrl, version } = configEnum.getGameConfig() ?? {};
    if (isNeedGameJson) this.fetchSettings(`${remoteResUrl}${version}/game.json?${Date.now()}`);
    else this.settled(undefined, undefined);
  }

  /** If there is no code, the player can press the login button again. */
  override login(): void {
    this.#app.login().then(
      (code) => {
        this.#code = code;
        httpproxy.instance.loginLoginServer();
      },
      (error) => {
        console.warn(`no login code: ${error}`);
        httpproxy.instance.cancelLogin();
      },
    );
  }

  override getLauncherData(): object {
    return this.#app.launchOptions;
  }

  override getLoginData(): object {
    const { query = {} } = this.#app.launchOptions;
    const about = { channelId: '', channel: configEnum.getChannel(), idfa: null, idfv: null };
    return { aname: this.#code, clue_token: query, session: '', ...about };
  }

  override pay(order: MiniOrder): void {
    const { topupID, orderID, orderIDSDK, actID, packageID } = order;
    const session = `${orderIDSDK}_${orderID}`;
    if (device.ios) {
      this.#app.openService({ sessionFrom: session, path: session, title: '点击客服返回链接可进行支付' });
      return;
    }
    const payment = Object.fromEntries(PAYMENT.map((field) => [field, order[field]]));
    this.#app.requestPayment(payment).then(
      () => velmora_wx.settle({ topupID, actID, packageID } as unknown as TopupOrder),
      (error) => {
        console.warn(`payment of ${orderID}: ${error}`);
        this.onPayFailed(order);
      },
    );
  }

  override getIsMsgCheck(): boolean {
    return true;
  }

  override request<Answer>(url: string, callback: (answer: Answer) => void, letGo?: () => void): void {
    const again = () => {
      if (this.doesWithout(letGo)) return;
      const buttons = [{ label: text(101295), press: () => this.request(url, callback, letGo) }];
      if (letGo) buttons.push({ label: text(101294), press: letGo });
      dialogs.ask({ title: '温馨提示', text: '网络异常，是否重试？', buttons });
    };
    this.#app
      .request(url)
      .then((answer) => callback(answer as Answer), again)
      .catch(report);
  }

  override initSocket(
    url: string,
    onOpen: () => void,
    onMessage: (event: { data: string }) => void,
    onClose: () => void,
    onError: () => void,
    kind: number,
  ): Socket {
    const socket = this.#app.connect(url);
    socket.onOpen(onOpen);
    socket.onMessage(onMessage);
    socket.onClose(onClose);
    socket.onError(onError);
    this.#links.set(socketKind(kind), socket);
    return socket;
  }

  override sendSocketMsg(frame: object, kind: number): boolean {
    const socket = this.#links.get(socketKind(kind));
    socket?.send(JSON.stringify(frame));
    return !!socket;
  }
}
