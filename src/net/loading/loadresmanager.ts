import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { AssetKind } from '#engine/asset';
import { device } from '#engine/platform/device';
import { wallTime } from '#engine/time/scheduler';
import { logindata } from '#net/account/logindata';
import { csdefmanager, Server } from '#net/link/csdefmanager';
import { dialogs } from '#net/link/dialogs';
import { insistAgain } from '#net/link/insist';
import { socketmanager } from '#net/link/socketmanager';
import { FIRST_RECORDS } from '#net/loading/firstrecords';
import { resmanager } from '#startup/resmanager';
import { scenemanager } from '#ui/views/scenemanager';

const awaited = new Set(
  Object.entries(FIRST_RECORDS).flatMap(([module, names]) => names.map((name) => `${module}.${name}`)),
);

/** Steps of the progress bar for the first records, one each. Servers may leave out one record. */
const SERVER_STEPS = 60;
/** Seconds to wait for the last record when all others are here. */
const GRACE = 1;

/** Steps for the fonts, which count as loaded from the start. */
const FONT_STEPS = 31;
/** One step each for the features' scripts, the tables' texts and the protocol. */
const TEXT_STEPS = 3;

type Load = readonly [kind: AssetKind, path: string, steps: number];

/** Loads what the main scene needs, logs in to the game server, and opens the scene when the player's data are in. */
export class loadresmanager {
  static readonly instance = new loadresmanager();

  /** Number of the newest run: late loads of an older one don't count. */
  #run = 0;
  #running = false;
  #loaded = 0;
  #toLoad = 0;
  /** An existing file that could not be loaded. */
  #missing: Error | undefined;
  #received = new Set<string>();
  #stopWaiting = () => {};

  constructor() {
    const bus = eventmanager.getInstance();
    bus.on(UI_EVT.LOAD_ENTER_GAME, this.#enterGame, this);
    bus.on(UI_EVT.LOGIN_ENTER_GAME, ({ isSuccess }) => isSuccess && this.#loadMissing(), this);
  }

  /** True from the opening of the loading view until the main scene. */
  get isRunning(): boolean {
    return this.#running;
  }

  /** Steps done. */
  getloadIndex(): number {
    return this.#loaded + Math.min(this.#received.size, SERVER_STEPS);
  }

  /** Steps in all; 0 before the first run. */
  getMaxLoadCount(): number {
    return this.#toLoad && this.#toLoad + SERVER_STEPS;
  }

  /** Called when the loading view opens. `again`: second try after a reconnect, because a file could not be loaded. */
  loadAllRes(again = false): void {
    this.close();
    const run = this.#run;
    const count = (steps: number, error: Error | null) => {
      if (error) console.warn('loading:', error);
      if (run !== this.#run) return;
      if (error?.cause !== undefined) this.#missing ??= error;
      this.#loaded += steps;
      if (this.#loaded < this.#toLoad) return;
      if (!this.#missing) this.#requestSvrData();
      else if (again) this.#askRestart();
      else socketmanager.instance.reconnect();
    };
    const loads = assets();
    this.#running = true;
    this.#received.clear();
    csdefmanager.instance.heard.add(this.#receive);
    this.#loaded = FONT_STEPS;
    this.#toLoad = FONT_STEPS + TEXT_STEPS + clientdb.instance.getLoadConfigCount();
    for (const [, , steps] of loads) this.#toLoad += steps;
    for (const [kind, path, steps] of loads) {
      resmanager.instance.loadResource(kind, path, (error) => count(steps, error));
    }
    resmanager.instance.loadResourceAll('Script', 'src', (error) => count(1, error));
    // In this order, because the tables take their texts from `configtextnode`.
    resmanager.instance.loadResource('JsonAsset', 'config/configtextnode', (error) => {
      clientdb.instance.loadConfigTextNode();
      count(1, error);
      resmanager.instance.loadResourceAll('TextAsset', 'protocol', (failure) => {
        count(1, failure);
        clientdb.instance.loadConfig(null, (_, missing) => count(1, missing));
      });
    });
  }

  /** Cancels the run. */
  close(): void {
    this.#run++;
    this.#running = false;
    this.#missing = undefined;
    csdefmanager.instance.heard.delete(this.#receive);
    this.#stopWaiting();
  }

  #loadMissing(): void {
    if (this.#missing && this.#loaded === this.#toLoad) this.loadAllRes(true);
  }

  #requestSvrData(): void {
    if (csdefmanager.instance.loadData()) {
      socketmanager.instance.requestEnterGameServer();
      return;
    }
    socketmanager.instance.showBackLoginTip(text(108008), text(200187));
  }

  /** A script whose imports failed once can't be loaded again on this page: the player has to restart. */
  #askRestart(): void {
    // For developers, who may have broken the file themselves.
    const reason = import.meta.env.DEV ? this.#missing!.message : text(200187);
    this.close();
    socketmanager.instance.close();
    const buttons = [{ label: text(200110), press: () => device.restart() }];
    dialogs.ask({ title: text(108008), text: reason, buttons });
  }

  /** Called again after a reconnect, because the server may have missed the first request. */
  #enterGame(): void {
    if (!this.#running) {
      insistAgain();
      return;
    }
    if (this.#received.size)
      console.warn(`loading: still missing ${[...awaited].filter((one) => !this.#received.has(one))}`);
    const login = logindata.instance;
    Server.Player.enterGame(login.aUUID, login.getGameServerID());
    socketmanager.instance.expectAnswer(() => this.#running && this.#received.size < SERVER_STEPS);
  }

  readonly #receive = (message: string): void => {
    if (!awaited.has(message)) return;
    this.#received.add(message);
    this.#stopWaiting();
    if (this.#received.size === awaited.size) this.#open();
    else if (this.#received.size >= SERVER_STEPS) this.#stopWaiting = wallTime.after(GRACE, () => this.#open());
  };

  #open(): void {
    this.close();
    insistAgain();
    scenemanager.instance.replaceScene('scene/mainscene');
  }
}

function assets(): Load[] {
  const common = ['top', 'btm', 'getrewardtip', 'flytip', 'c_faceicon', 'c_icon', 'c_redpoint'];
  const prefabs = [...common.map((name) => `common/${name}`), 'onhook/onhookview'];
  if (logindata.instance.getIsNewPlayer()) prefabs.push('rolecreatetip/rolecreatetip');
  return [
    ...prefabs.map((path): Load => ['Prefab', `prefab/${path}`, 10]),
    ...['ui_skill_1', 'ui_00001'].map((name): Load => ['SkeletonData', `spine/${name}/${name}`, 10]),
    ['Scene', 'scene/mainscene', 11],
  ];
}
