import { DIAMOND } from '#data/goods';
import type { Activity } from '#server/activitykinds/calendar';
import { rows } from '#server/activitykinds/goals';
import { CARD_DAYS, CARDS, closeCardDays, fillCard, takeFromCard } from '#server/activitykinds/monthcards';
import type { Role } from '#server/base/role';

/** The page of one of the cards. */
export function card(id: keyof typeof CARDS, control: Activity['control']) {
  const { cost, daily } = CARDS[id];
  return {
    control: { indexType: 102, needLevel: 4, VIPlevel: 1, time_type: 0, ...control },
    cases: { [id]: { desc: daily, itemId: DIAMOND, cost } },
    extras: rows(Array.from({ length: CARD_DAYS }, (_, i) => [{ type: id, day: i + 1 }, [DIAMOND, daily]])),
    paid: (role, _, yuan) => fillCard(role, id, yuan),
    newDay: (role) => closeCardDays(role, id, control.activity_name),
    requests: {
      takeMonthCardAward(role: Role) {
        takeFromCard(role, id);
        return { dropData: role.give([[DIAMOND, daily]]) };
      },
    },
  } satisfies Activity;
}

export default card(1, {
  activity: 11901,
  tp: 19,
  bianhao: 4,
  activity_name: '月卡',
  desc: '一月三十日，日日有结晶',
  activity_icon: 'activity/activity_2019',
  picture_resources: 'activity/activity_1019',
});
