import { WebSocket } from 'ws';
import { sdkmanager } from '#channel/sdkmanager';
import { clientdb } from '#data/clientdb';
import { UI_EVT } from '#data/eventdef';
import { eventmanager } from '#data/eventmanager';
import { loadsSettled } from '#engine/bundle';
import { wallTime } from '#engine/scheduler';
import { storage } from '#engine/storage';
import { httpproxy } from '#net/httpproxy';
import { loadresmanager } from '#net/loadresmanager';
import { logindata } from '#net/logindata';
import type { Reply } from '#net/loginreplies';
import '#net/register';
import { type Question, screens } from '#net/screens';
import { socketmanager } from '#net/socketmanager';
import { type Servers, startServers } from '#server/main';
import '#startup/bundles';
import { resmanager } from '#startup/resmanager';

/**
 * The client without its screens, against stand-in servers of its own, for tests:
 * `const client = await startClient(); await client.enter('lin'); ... await client.end();`
 */
export class TestClient {
  /** What the player was told and asked, the newest last. */
  readonly says: string[] = [];
  readonly questions: Question[] = [];
  readonly errors: { reply: Reply; go: () => void }[] = [];
  scene: 'login' | 'loading' | 'main' = 'login';

  constructor(readonly servers: Servers) {
    Object.assign(screens, {
      flyMsg: (text: string) => this.says.push(text),
      ask: (question: Question) => this.questions.push(question),
      showLoginError: (reply: Reply, go: () => void) => this.errors.push({ reply, go }),
      openLoading: () => {
        this.scene = 'loading';
        loadresmanager.instance.loadAllRes();
      },
      runMainScene: () => {
        this.scene = 'main';
      },
      runLoginScene: () => {
        this.scene = 'login';
      },
    });
    eventmanager.getInstance().on(
      UI_EVT.LOGIN_ENTER_GAME,
      ({ isSuccess }) => {
        if (isSuccess && this.scene === 'login') screens.openLoading();
      },
      this,
    );
  }

  /** Resolves when the condition holds; wall time goes along. */
  async until(condition: () => unknown): Promise<void> {
    const end = Date.now() + 4000;
    for (let now = Date.now(); !condition(); ) {
      if (now > end) throw new Error(`still waiting until ${condition}`);
      await new Promise((resolve) => setTimeout(resolve, 2));
      wallTime.advance((Date.now() - now) / 1000);
      now = Date.now();
    }
  }

  /** Sends the account name and the password. */
  login(name: string, password = 'secret'): void {
    logindata.instance.updateNowId(name);
    logindata.instance.password = password;
    httpproxy.instance.loginLoginServer();
  }

  /** Starts the game on a server. */
  start(server = 12): void {
    logindata.instance.setGameServerID(server);
    socketmanager.instance.connect();
  }

  /** The whole road to the main scene. */
  async enter(name: string, server = 12): Promise<void> {
    logindata.instance.myData = null;
    this.login(name);
    await this.until(() => logindata.instance.myData && logindata.instance.getGameServerData(server));
    this.start(server);
    await this.until(() => this.scene === 'main');
  }

  /** The last question's button of that number, from 0. */
  press(button: number): void {
    this.questions.pop()?.buttons[button].press();
  }

  async end(): Promise<void> {
    sdkmanager.instance.resetLogin();
    await this.servers.close();
  }
}

export async function startClient(): Promise<TestClient> {
  Object.assign(globalThis, { WebSocket });
  resmanager.instance.loadBundle('res', () => resmanager.instance.loadResource('JsonAsset', 'config/textnode'));
  await loadsSettled();
  clientdb.instance.loadTextNode();
  clientdb.instance.initConfigCache();
  const client = new TestClient(await startServers());
  storage.set('loginUrl', client.servers.httpUrl);
  sdkmanager.instance.init();
  return client;
}
