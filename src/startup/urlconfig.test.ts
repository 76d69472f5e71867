import { expect, test, vi } from 'vitest';

/** A new run of the client. */
async function start() {
  vi.resetModules();
  const { configEnum } = await import('#startup/urlconfig');
  const { storage } = await import('#engine/platform/storage');
  const { device } = await import('#engine/platform/device');
  const { bridge } = await import('#engine/platform/bridge');
  return { configEnum, storage, device, bridge };
}

test('developers choose their channel and log in by the account panel', async () => {
  const { configEnum, storage } = await start();
  vi.spyOn(configEnum, 'isAllowChangeUrl').mockReturnValue(true);
  expect([configEnum.getChannel(), configEnum.getGameVer()]).toEqual([10001, '1.0.0']);
  storage.set('trwk_channel', '10007');
  expect(configEnum.getGameConfig()).toMatchObject({ login_type: 0, name: 'Velmora-安卓-0.1正式服-Tornwake' });
  storage.set('trwk_channel', 'x');
  expect(configEnum.getGameConfig()).toBeUndefined();
});

test('the native app names its channel, once a run', async () => {
  const answers = ['', '10006', 'never asked'];
  for (const channel of [10001, 10006]) {
    const { configEnum, device, bridge } = await start();
    device.native = device.android = true;
    bridge.call = (className) => (className === 'CommonBridge' ? answers.shift()! : 'of the app itself');
    expect([configEnum.getChannel(), configEnum.getChannel()]).toEqual([channel, channel]);
  }
  expect(answers).toEqual(['never asked']);
});

test('login addresses are settings of the build', async () => {
  vi.stubEnv('VITE_LOGIN_URL', 'http://127.0.0.1:7301/');
  vi.stubEnv('VITE_LOGIN_URL_10004', 'https://login.example/');
  const channels = (await start()).configEnum.getGameConfigList();
  expect([channels[10001]?.loginUrl, channels[10004]?.loginUrl]).toEqual([
    'http://127.0.0.1:7301/',
    'https://login.example/',
  ]);
});
