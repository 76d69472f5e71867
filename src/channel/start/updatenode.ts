import { Component } from '#engine/component';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { device } from '#engine/platform/device';
import { storage } from '#engine/platform/storage';
import {
  type UpdateCode,
  type UpdateEvent,
  type UpdateFile,
  type UpdateManager,
  updates,
} from '#engine/platform/updatemanager';
import type { Label } from '#engine/text/label';
import { wallTime } from '#engine/time/scheduler';
import { configEnum } from '#startup/urlconfig';

const MANIFEST = 'project.manifest';
const FOLDER = 'tornwake-remote-asset';

/** Messages when there is no update or it can't be checked; the game goes on. */
const ENDS: Partial<Record<UpdateCode, string>> = {
  noManifest: 'No local manifest file found, hot update skipped.',
  downloadFailed: 'Fail to download manifest file, hot update skipped.',
  parseFailed: 'Fail to download manifest file, hot update skipped.',
  upToDate: '已是最新版本.',
};

const kilobytes = (bytes = 0) => `${Math.ceil(bytes / 1024)}kb`;

/** Whether a path of the manifest stays inside the folder that it belongs to. */
const staysInside = (path: string) => !/^([/\\]|\w+:)|(^|[/\\])\.\.([/\\]|$)/.test(path);

/** On native builds: replaces the installed scripts and assets by newer ones, or lets the game go on. */
export class updatenode extends Component {
  text_tip!: Label;
  text_filenum!: Label;
  text_filesize!: Label;
  bar_update!: ProgressBar;
  node_update!: Node;
  #manager: UpdateManager | null = null;
  #folder = '';
  #waiting = false;
  #retried = false;
  #continuation: (() => void) | undefined;

  override onLoad(): void {
    if (!device.native || !updates.create) return;
    this.#folder = `${updates.writablePath ?? '/'}${FOLDER}`;
    this.#manager = updates.create(MANIFEST, this.#folder);
    this.#manager.compare = compareVersions;
    this.#manager.verify = (file, digest) => this.#verify(file, digest);
  }

  setCallBack(continuation: () => void): void {
    this.#continuation = continuation;
  }

  run(): void {
    if (!this.checkUpdate()) this.startGame();
  }

  startGame(): void {
    this.#continuation?.();
    this.node.destroy();
  }

  /** Returns whether a check has started. */
  checkUpdate(): boolean {
    this.text_tip.text = '正在检查更新.....';
    this.node_update.active = false;
    if (!this.#manager || this.#waiting) return false;
    if (!this.#manager.loadManifest()) {
      this.text_tip.text = 'Failed to load local manifest ...';
      return false;
    }
    this.#listen((event) => this.checkCb(event));
    this.#manager.check();
    return true;
  }

  checkCb({ code }: UpdateEvent): void {
    if (ENDS[code]) {
      this.#end(ENDS[code]);
    } else if (code === 'newVersion') {
      this.#rest();
      this.text_tip.text = `New version found, please try to update. (${kilobytes(this.#manager?.totalBytes)})`;
      this.bar_update.progress = 0;
      this.startUpdate();
    }
  }

  startUpdate(): void {
    if (!this.#manager || this.#waiting) {
      this.startGame();
      return;
    }
    this.text_tip.text = '开始更新';
    this.node_update.active = true;
    this.#listen((event) => this.updateCb(event));
    this.#manager.loadManifest();
    this.#manager.update();
  }

  updateCb(event: UpdateEvent): void {
    const { code, message = '' } = event;
    if (ENDS[code]) this.#end(ENDS[code]);
    else if (code === 'progress') this.#progress(event);
    else if (code === 'finished') this.#apply(message);
    else if (code === 'failed') this.#failed(message);
    else if (code === 'fileError') this.text_tip.text = `Asset update error: ${event.assetId}, ${message}`;
    else if (code === 'decompressError') this.text_tip.text = message;
  }

  /** Downloads the failed files again, once. */
  retry(): void {
    if (!this.#manager || this.#waiting || this.#retried) return;
    this.#retried = true;
    this.text_tip.text = 'Retry failed Assets...';
    this.#listen((event) => this.updateCb(event));
    this.#manager.retry();
  }

  #progress({ percent = 0, downloadedBytes, totalBytes }: UpdateEvent): void {
    this.bar_update.progress = percent;
    this.text_tip.text = '正在更新最新资源.';
    this.text_filenum.text = '';
    this.text_filesize.text = `(${kilobytes(downloadedBytes)} / ${kilobytes(totalBytes)})`;
  }

  #failed(message: string): void {
    this.#rest();
    this.text_tip.text = `Update failed. ${message}`;
    if (this.#retried) this.startGame();
    else this.retry();
  }

  /** After the restart, files are searched in the new folders first. */
  #apply(message: string): void {
    this.#rest();
    this.text_tip.text = `Update finished. ${message}`;
    const own = `${this.#folder}/`;
    const inside = (path: string) => staysInside(`${path}/`.startsWith(own) ? path.slice(own.length) : path);
    updates.searchPaths = [...this.#manager!.searchPaths.filter(inside), ...updates.searchPaths];
    storage.set('HotUpdateSearchPaths', JSON.stringify(updates.searchPaths));
    this.text_tip.text = '更新完成，准备重启.';
    wallTime.after(0.5, () => device.restart());
  }

  #verify({ path, md5, compressed }: UpdateFile, digest: string): boolean {
    if (digest !== md5 || !staysInside(path)) return false;
    this.text_tip.text = `Verification passed : ${path}${compressed ? '' : ` (${digest})`}`;
    return true;
  }

  #listen(listener: (event: UpdateEvent) => void): void {
    this.#manager!.onEvent = listener;
    this.#waiting = true;
  }

  #rest(): void {
    if (this.#manager) this.#manager.onEvent = null;
    this.#waiting = false;
  }

  #end(text: string): void {
    this.#rest();
    this.text_tip.text = text;
    this.startGame();
  }
}

/** Negative when B is newer. From here on the client reports A, the installed version. */
function compareVersions(a: string, b: string): number {
  const config = configEnum.getGameConfig();
  if (config) config.version = a;
  const [mine, other] = [a, b].map((version) => version.split('.').map((part) => Number.parseInt(part, 10)));
  const differs = mine.findIndex((part, i) => part !== (other[i] ?? 0));
  if (differs >= 0) return mine[differs] - (other[differs] ?? 0);
  return other.length > mine.length ? -1 : 0;
}
