import { sharepage } from '#activity/share/sharepage';
import { sdkmanager } from '#channel/sdkmanager';
import { UI_EVT } from '#data/events/eventdef';
import { Server } from '#net/link/csdefmanager';

/** Shares the game. */
export class activity600 extends sharepage {
  protected override readonly done = UI_EVT.UI_SHARE_CALLBACK;

  protected override act(): void {
    sdkmanager.instance.sdkShare();
  }
  protected override report(id: string): void {
    Server.ActivityDaily.h5Share(id);
  }
  protected override claim(id: string): void {
    Server.ActivityDaily.h5ShareReward(id);
  }
}
