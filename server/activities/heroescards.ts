import type { Activity } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { calledBy } from '#server/activitykinds/herocards';

/** Heroes on the cards, and how often each turns up. */
const heroes = [
  [10031, 10],
  [10032, 10],
  [10035, 8],
  [10036, 8],
  [10040, 5],
];

const ID = 3201;
const cases: Activity['cases'] = Object.fromEntries(
  heroes.map(([petId, weight], i) => [i + 1, { id: i + 1, petId, weight }]),
);

export default {
  control: {
    activity: ID,
    tp: 32,
    indexType: 232,
    needLevel: 10,
    indexType2: 2,
    modeltype: 2,
    indexTypeIcon2: 'three-friends@gold',
    activity_name: '六合寻侠',
    desc: '六张卡片相同，侠士即刻来投',
    activity_icon: 'plate/three-friends@6',
  },
  days: 7,
  every: 28,
  cases,
  left(role) {
    const hero = calledBy(deeds.get(role, ID).cards ?? {}, cases);
    return hero ? [[hero, 1]] : [];
  },
} satisfies Activity;
