import { basemanager } from '#data/basemanager';
import { localstoragemanager } from '#data/localstoragemanager';
import { device } from '#engine/device';
import { stage } from '#engine/stage';

export class gamemanager extends basemanager {
  static readonly instance = new gamemanager();

  /** Speed of everything that the stage drives. */
  get timeScale(): number {
    return stage.speed;
  }
  set timeScale(value: number) {
    stage.speed = value || 1;
  }

  vibrate(milliseconds?: number): void {
    if (localstoragemanager.instance.getItem('isCloseFightShake') === '1') return;
    device.vibrate(milliseconds || 200);
  }
}
