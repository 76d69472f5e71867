import { afterEach, expect, test, vi } from 'vitest';
import { basesdk } from '#channel/basesdk';
import { device } from '#engine/platform/device';
import { storage } from '#engine/platform/storage';
import { httpproxy } from '#net/account/httpproxy';
import { configEnum } from '#startup/urlconfig';

const { development } = device;

afterEach(() => {
  device.development = development;
  storage.remove('loginUrl');
  vi.restoreAllMocks();
});

test.each([
  [false, 'http://elsewhere/', 'https://own/'],
  [false, 'https://elsewhere/', 'https://elsewhere/'],
  [true, 'http://elsewhere/', 'http://elsewhere/'],
])('development %s: the stored or fetched login address %s leads to %s', (isDevelopment, address, used) => {
  vi.spyOn(httpproxy.instance, 'loginEnterFunc').mockImplementation(() => {});
  device.development = isDevelopment;
  storage.set('loginUrl', address);
  for (const isRomte of [false, true]) {
    vi.spyOn(configEnum, 'getGameConfig').mockReturnValue({ loginUrl: 'https://own/', isRomte });
    const sdk = new basesdk();
    sdk.request = (_url, take) => take({ svrUrl: address } as never);
    sdk.initData();
    sdk.checkIsRomte();
    expect(sdk.getURL()).toBe(used);
  }
});
