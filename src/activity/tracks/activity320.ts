import { type Step, trackpage } from '#activity/tracks/trackpage';
import { Server } from '#net/link/csdefmanager';
import { goBy } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import type { Tracks } from '#ui/rewards/trackrow';

/** Steps whose paid reward waits come first, those that are done last. */
const ORDER = [1, 0, 2];

/** Missions in steps, each with a higher goal than the last. */
export class activity320 extends trackpage {
  protected override entries(): Tracks[] {
    const rank = (step: Step) => ORDER[this.stageOf(step)];
    return this.rows
      .sort((a, b) => rank(a) - rank(b) || a.number_1 - b.number_1)
      .map((step) => ({
        ...this.mission(step, 'condNum'),
        lead: leaf('目标', step.condNum),
        go: goBy(this.extras[1]?.pageid),
        claim: () => Server.ActivityDaily.takeSerialMission(this.viewInfo.activity, step.number_1),
      }));
  }
}
