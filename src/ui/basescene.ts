import { resmanager } from '#startup/resmanager';
import { basecomponent } from '#ui/basecomponent';

/** Base of the scenes' components: while one runs, assets that nobody uses any more are freed. */
export class basescene extends basecomponent {
  override onLoad(): void {
    super.onLoad();
    this.schedule((elapsed) => resmanager.instance.checkRemoveCacheSchedule(elapsed), 0.5);
  }
}
