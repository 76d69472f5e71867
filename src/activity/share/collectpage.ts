import { sharepage } from '#activity/share/sharepage';
import { commondefine } from '#data/commondefine';
import { Server } from '#net/link/csdefmanager';

/** Keeps the game at hand. Whoever has seen such a page is not reminded again in this run. */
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
