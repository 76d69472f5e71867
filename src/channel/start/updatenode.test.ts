import { beforeEach, expect, test, vi } from 'vitest';
import { updatenode } from '#channel/start/updatenode';
import prefab from '#channel/start/updatenode.prefab';
import { engine, play } from '#engine/engine';
import { device } from '#engine/platform/device';
import { storage } from '#engine/platform/storage';
import { type UpdateEvent, type UpdateManager, updates } from '#engine/platform/updatemanager';
import { instantiate, node } from '#engine/prefab';
import { configEnum } from '#startup/urlconfig';

/** Stands in for the native manager: the test sends the events and reads the calls. */
class FakeUpdateManager implements UpdateManager {
  compare: UpdateManager['compare'] = () => 0;
  verify: UpdateManager['verify'] = () => true;
  onEvent: UpdateManager['onEvent'] = null;
  totalBytes = 0;
  readonly calls: ('check' | 'update' | 'retry')[] = [];

  constructor(
    readonly searchPaths: readonly string[] = [],
    readonly hasManifest = true,
  ) {}

  loadManifest(): boolean {
    return this.hasManifest;
  }
  check(): void {
    this.calls.push('check');
  }
  update(): void {
    this.calls.push('update');
  }
  retry(): void {
    this.calls.push('retry');
  }
  send(event: UpdateEvent): void {
    this.onEvent?.(event);
  }
}

const restart = vi.spyOn(device, 'restart').mockImplementation(() => {});
const goOn = vi.fn();

function open(manager = new FakeUpdateManager()) {
  updates.create = () => manager;
  updates.writablePath = '/data/';
  updates.searchPaths = ['assets'];
  const panel = engine.scene!.add(instantiate(prefab)).getComponent(updatenode)!;
  panel.setCallBack(goOn);
  panel.run();
  return { manager, panel };
}

beforeEach(() => {
  device.native = true;
  goOn.mockClear();
  restart.mockClear();
  storage.remove('HotUpdateSearchPaths');
  engine.run(node('scene'));
});

test('nothing to update, or no way to know: the game goes on', () => {
  open(new FakeUpdateManager([], false));
  expect(goOn).toHaveBeenCalledTimes(1);
  for (const code of ['noManifest', 'downloadFailed', 'parseFailed', 'upToDate'] as const) {
    goOn.mockClear();
    const { manager, panel } = open();
    expect(goOn).not.toHaveBeenCalled();
    manager.send({ code });
    expect([goOn.mock.calls.length, panel.valid, manager.onEvent]).toEqual([1, false, null]);
  }
});

test('a finished update is looked for first after the restart', () => {
  const folder = '/data/tornwake-remote-asset';
  const { manager, panel } = open(new FakeUpdateManager([folder, `${folder}/src`, '../outside', '/etc', `${folder}2`]));
  manager.totalBytes = 10240;
  manager.send({ code: 'newVersion' });
  manager.send({ code: 'progress', percent: 0.2, downloadedBytes: 2050, totalBytes: 10240 });
  expect([panel.text_filesize.text, panel.bar_update.progress]).toEqual(['(3kb / 10kb)', 0.2]);
  manager.send({ code: 'finished' });
  expect(JSON.parse(storage.get('HotUpdateSearchPaths')!)).toEqual([folder, `${folder}/src`, 'assets']);
  expect(manager.calls).toEqual(['check', 'update']);
  play(0.4);
  expect(restart).not.toHaveBeenCalled();
  play(0.2);
  expect([restart.mock.calls.length, goOn.mock.calls.length]).toEqual([1, 0]);
});

test('failed files are tried once more, then the game goes on as installed', () => {
  const { manager } = open();
  manager.send({ code: 'newVersion' });
  manager.send({ code: 'failed' });
  expect([manager.calls.at(-1), goOn.mock.calls.length]).toEqual(['retry', 0]);
  manager.send({ code: 'failed' });
  expect([goOn.mock.calls.length, storage.get('HotUpdateSearchPaths')]).toEqual([1, null]);
});

test('a file must have its digest and stay in the storage folder', () => {
  const { manager } = open();
  const accepted = (path: string, digest = 'ab') =>
    manager.verify({ path, md5: 'ab', compressed: false, size: 1 }, digest);
  expect(accepted('src/main.js')).toBe(true);
  expect(accepted('src/..hidden')).toBe(true);
  const refused = ['../main.js', 'src/../../x', '/etc/x', 'C:\\x', 'src\\..\\..\\x', 'file:x'];
  expect(refused.filter((path) => accepted(path))).toEqual([]);
  expect(accepted('src/main.js', 'cd')).toBe(false);
});

test('versions are compared part by part; the installed one is reported from then on', () => {
  const { manager } = open();
  const cases = [
    ['1.0.3', '1.0.10', -7],
    ['1.0', '1.0.0', -1],
    ['1.1.0', '1.1.0', 0],
    ['1.2', '1.1.9', 1],
  ] as const;
  for (const [a, b, difference] of cases) expect(manager.compare(a, b)).toBe(difference);
  expect(configEnum.getGameVer()).toBe('1.2');
});
