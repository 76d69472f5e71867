import { beforeEach, expect, test, vi } from 'vitest';
import { logoscene } from '#channel/start/logoscene';
import splash from '#channel/start/splash.scene';
import { type BundleFiles, bundles, loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { device } from '#engine/platform/device';
import { storage } from '#engine/platform/storage';
import { instantiate, node } from '#engine/prefab';
import { LanCode } from '#startup/lancfg';
import { lanmanager } from '#startup/lanmanager';
import { resmanager } from '#startup/resmanager';
import { configEnum } from '#startup/urlconfig';

const channel = configEnum.getGameConfig()!;
const restart = vi.spyOn(device, 'restart').mockImplementation(() => {});

function loginBundle(files: BundleFiles): void {
  bundles.define('login', files);
  resmanager.instance.init();
}

beforeEach(() => {
  restart.mockClear();
  storage.remove('lanCode');
  channel.lan = undefined;
  device.languageCode = 'zh-cn';
});

test('the login scene takes the place of the first one, whatever else fails to load', async () => {
  loginBundle({ '/assets/login/scene/loginscene.ts': async () => ({ default: () => node('loginscene') }) });
  bundles.define('res', {});
  channel.lan = [LanCode.en];
  engine.run(instantiate(splash));
  play(0.1);
  await loadsSettled();
  expect(engine.scene?.name).toBe('loginscene');
});

test('without a login scene the first one says so and offers a new start', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const load = () => Promise.reject(new Error('offline'));
  loginBundle({ '/assets/login/scene/loginscene.ts': load });
  const first = instantiate(splash);
  engine.run(first);
  play(0.1);
  await loadsSettled();
  const scene = first.getComponent(logoscene)!;
  expect([scene.node_fail.active, scene.text_fail.text]).toEqual([true, '资源加载失败，请检查网络']);
  scene.btn_retry.click();
  expect(restart).toHaveBeenCalledTimes(1);
});

test('the language: the stored one while offered, else the device’s, else the channel’s first', () => {
  const { zhcn, zhtw, en } = LanCode;
  const cases: [stored: LanCode | null, offered: LanCode[] | undefined, device: string, chosen: LanCode][] = [
    [null, undefined, 'en-us', zhcn],
    [en, undefined, 'en-us', zhcn],
    [en, [zhtw, en], 'zh-tw', en],
    [en, [zhtw], 'en-us', zhtw],
    [null, [en, zhtw], 'zh-tw', zhtw],
    [null, [en, zhtw], 'zh-cn', en],
    [null, [zhtw, en], 'en-gb', en],
  ];
  for (const [stored, offered, code, chosen] of cases) {
    storage.remove('lanCode');
    if (stored) storage.set('lanCode', stored);
    channel.lan = offered;
    device.languageCode = code;
    lanmanager.instance.init();
    expect([lanmanager.instance.lanCode, storage.get('lanCode')]).toEqual([chosen, chosen]);
  }
  lanmanager.instance.changeLan(en);
  expect(restart).not.toHaveBeenCalled();
  lanmanager.instance.changeLan(zhtw);
  expect([restart.mock.calls.length, storage.get('lanCode')]).toEqual([1, zhtw]);
});
