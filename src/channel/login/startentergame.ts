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
  /** The account for which `#server` was proposed. */
  #account = '';

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_start, () => {
      if (startGame()) this.#enableStart(false, '正在连接…');
    });
    const choose = (tab?: number, server?: number) => this.updateSerinfo(tab, server);
    this.onPress(this.btn_qufu, () => {
      // Stops connecting to the present server.
      this.updateSerinfo();
      tipsmanager.instance.showServerList(this.#tab, this.#server, choose);
    });
    this.onPress(this.btn_return, () => {
      socketmanager.instance.close();
      eventmanager.getInstance().emit('show_loginandregister');
    });
    // The loading view could not be loaded: the player can start again.
    this.addEvt(UI_EVT.CHANGE_VIEW_ERROR, () => this.updateSerinfo());
    // With a login of the channel, the account can change while this is open.
    this.addEvt('show_startentergame', () => {
      if (logindata.instance.aUUID !== this.#account) this.#propose();
    });
    this.btn_return.active = sdkmanager.instance.getLoginType() === LoginType.PANEL;
  }

  override onEnable(): void {
    super.onEnable();
    this.#propose();
  }

  /** Selects the server that the account played on last, else a recommended one. */
  #propose(): void {
    this.#account = logindata.instance.aUUID;
    const { tab, id } = proposedServer();
    this.updateSerinfo(tab, id);
  }

  override start(): void {
    sdkmanager.instance.sdkReportBoss({ type: 'pageview', pageid: 'loading_over' });
  }

  updateSerinfo(tab = this.#tab, id = this.#server): void {
    // Cancels a connection that is still opening to the previous server.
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
