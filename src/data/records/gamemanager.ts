import { basemanager } from '#data/records/basemanager';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { engine } from '#engine/engine';
import { device } from '#engine/platform/device';

export class gamemanager extends basemanager {
  static readonly instance = new gamemanager();

  /** Speed of the game: 1 is normal, 2 is twice as fast. */
  get timeScale(): number {
    return engine.speed;
  }
  set timeScale(value: number) {
    engine.speed = value || 1;
  }

  vibrate(milliseconds?: number): void {
    if (localstoragemanager.instance.getItem('isCloseFightShake') === '1') return;
    device.vibrate(milliseconds || 200);
  }
}
