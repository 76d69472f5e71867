import { collectpage } from '#activity/share/collectpage';
import { sdkmanager } from '#channel/sdkmanager';
import { UI_EVT } from '#data/events/eventdef';

/** Puts the game on the phone's desktop. */
export class activity603 extends collectpage {
  protected override readonly done = UI_EVT.UI_ADDDESK_CALLBACK;

  protected override act(): void {
    sdkmanager.instance.collectGame(1);
  }
}
