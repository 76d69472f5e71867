import { sdkmanager } from '#channel/sdkmanager';
import { proposedServer, startGame } from '#channel/serverchoice';
import { showState } from '#channel/servers/serverstate';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { logindata } from '#net/account/logindata';
import { socketmanager } from '#net/link/socketmanager';
import { LoginType } from '#startup/urlconfig';
import { caption } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** The chosen game server and the button that starts the game on it. */
export class startentergame extends basecomponent {
  btn_qufu!: Button;
  text_qufu!: Label;
  node_state!: Node;
  btn_start!: Button;
  btn_return!: Button;
  #tab = 1;
  #server = 0;
  /** Whose server it is. */
  #account = '';

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_start, () => {
      if (startGame()) this.#enableStart(false, '正在连接…');
    });
    const choose = (tab?: number, server?: number) => this.updateSerinfo(tab, server);
    this.onPress(this.btn_qufu, () => {
      // Whoever looks for another server is no longer on his way to this one.
      this.updateSerinfo();
      tipsmanager.instance.showServerList(this.#tab, this.#server, choose);
    });
    this.onPress(this.btn_return, () => {
      socketmanager.instance.close();
      eventmanager.getInstance().emit('show_loginandregister');
    });
    // The loading view did not arrive: the player can start again.
    this.addEvt(UI_EVT.CHANGE_VIEW_ERROR, () => this.updateSerinfo());
    // Where the channel leads the login, another account may come while this is open.
    this.addEvt('show_startentergame', () => {
      if (logindata.instance.aUUID !== this.#account) this.#propose();
    });
    this.btn_return.active = sdkmanager.instance.getLoginType() === LoginType.PANEL;
  }

  override onEnable(): void {
    super.onEnable();
    this.#propose();
  }

  /** Each account has a server of its own that it played on last. */
  #propose(): void {
    this.#account = logindata.instance.aUUID;
    const { tab, id } = proposedServer();
    this.updateSerinfo(tab, id);
  }

  override start(): void {
    sdkmanager.instance.sdkReportBoss({ type: 'pageview', pageid: 'loading_over' });
  }

  updateSerinfo(tab = this.#tab, id = this.#server): void {
    // A link that is still opening leads to the server chosen before.
    socketmanager.instance.close();
    this.#tab = tab;
    this.#server = id;
    const login = logindata.instance;
    const server = login.getGameServerData(id);
    if (server) {
      login.setGameServerID(id);
      this.text_qufu.text = server.name;
      showState(this.node_state, server);
    }
    this.node_state.active = !!server;
    this.btn_qufu.interactable = !!server;
    this.#enableStart(!!server);
  }

  #enableStart(can: boolean, word = '开始游戏'): void {
    caption(this.btn_start, word);
    this.btn_start.interactable = can;
    this.btn_start.node.getComponent(Sprite)!.grey = !can;
  }
}
