import { trackpage } from '#activity/tracks/trackpage';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import { leaf } from '#ui/rewards/leads';
import type { Tracks } from '#ui/rewards/trackrow';
import { scenemanager } from '#ui/views/scenemanager';

/** Pays for how far the player comes in a trial. */
export class activity33 extends trackpage {
  btn_go!: Button;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_go, () => scenemanager.instance.changeViewBySysID(this.extras[1]?.pageid));
  }

  protected override entries(): Tracks[] {
    return this.rows
      .sort((a, b) => a.number_1 - b.number_1)
      .map((step) => ({
        ...this.mission(step, 'itemNum'),
        lead: leaf('目标', step.itemNum),
        claim: () => Server.ActivityDaily.takeConditionMapFund(this.viewInfo.activity, step.number_1),
      }));
  }
}
