// Activities that reward players once for telling others about the game.
import { DIAMOND } from '#data/goods';
import type { Activity } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { rows } from '#server/activitykinds/goals';
import type { Role } from '#server/base/role';
import { demand, price } from '#server/base/rules';

type Claim = 'h5Share' | 'h5Collector';

/** `claim`: the request that reports it; with "Reward" added, the request for the reward. */
export function sharing(control: Activity['control'], claim: Claim): Activity {
  const { activity: id } = control;
  const cases = rows([[{}, [DIAMOND, 50]]]);
  return {
    control: { indexType: 132, picture_resources: 'activity/activity_1600', time_type: 0, ...control },
    cases,
    // Without a record the client shows no red point.
    fresh: () => undefined,
    requests: {
      [claim]: (role: Role) => {
        if (!deeds.of(role)[id]) deeds.put(role, id, { count: 1, get_flag: 0 });
        return {};
      },
      [`${claim}Reward`]: (role: Role) => {
        const record = deeds.of(role)[id];
        demand(record, 'activity_mission_not_completed');
        demand(!record.get_flag, 'activity_login_gift_dup');
        deeds.change(role, id, { get_flag: 1 });
        return { dropData: role.give(price(cases[1], 'rewardid#', 'reward_number#')) };
      },
    } as Activity['requests'],
  };
}
