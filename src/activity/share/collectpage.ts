import { sharepage } from '#activity/share/sharepage';
import { commondefine } from '#data/commondefine';
import { Server } from '#net/link/csdefmanager';

/**
 * Asks the player to save the game, as a favourite or on the phone's desktop. Once he has seen such a page, no sharing
 * activity has a red point until a reload.
 */
export abstract class collectpage extends sharepage {
  override onLoad(): void {
    super.onLoad();
    commondefine.IS_SHARE_VIEW = true;
  }

  protected override report(id: string): void {
    Server.ActivityDaily.h5Collector(id);
  }
  protected override claim(id: string): void {
    Server.ActivityDaily.h5CollectorReward(id);
  }
}
