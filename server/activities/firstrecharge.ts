import { BEAST_CAGE, CHEST_KEY, GOLD, INSTRUMENT_LOT, SMALL_STAMINA_PILL } from '#data/goods';
import type { Activity } from '#server/activitykinds/calendar';
import { ASKED, recharged, recharges, recordOf } from '#server/activitykinds/firstrecharge';
import { rows } from '#server/activitykinds/goals';
import { demand, rowOf } from '#server/base/rules';

/** They contain nothing: buying one counts as a recharge of its price, which opens the gifts. */
const PACKS = [5300006, 5300030];
const DAYS = 3;

const single = { Display: 1, Recharge_number: ASKED.single, cost: PACKS[0] };
const accu = { Display: 2, Recharge_number: ASKED.accu, cost: PACKS[1] };

export default {
  control: {
    activity: 10501,
    tp: 105,
    indexType: 205,
    needLevel: 4,
    activity_name: '首充好礼',
    desc: '第一份心意，三日回礼',
    activity_icon: 'plate/gem-pendant@7',
    time_type: 0,
  },
  /** Until the role has taken all gifts. */
  isFor: (role) => recharges(role).single.length < DAYS || recharges(role).accu.length < DAYS,
  cases: rows([
    [{ ...single, number_day: 1 }, [CHEST_KEY, 1], [GOLD, 5000]],
    [{ ...single, number_day: 2 }, [BEAST_CAGE, 1], [GOLD, 10_000]],
    [{ ...single, number_day: 3 }, [SMALL_STAMINA_PILL, 1], [GOLD, 1000]],
    [{ ...accu, number_day: 1 }, [46202, 1], [GOLD, 1000]],
    [{ ...accu, number_day: 2 }, [INSTRUMENT_LOT, 2], [GOLD, 1000]],
    [{ ...accu, number_day: 3 }, [BEAST_CAGE, 1], [GOLD, 1000]],
  ]),

  sells(role, page, topupID) {
    demand(PACKS[page - 1] === topupID, 'topup_illegal_topupid');
    const kind = page === 1 ? 'single' : 'accu';
    demand(recordOf(role)[kind] < ASKED[kind], 'activity_package_exist');
    recharged(role, rowOf('topup_giftpack', { ID: topupID }, 'topup_illegal_topupid').cost);
    return [];
  },
} satisfies Activity;
