import { MOST, visitsAt } from '#activity/merchant/visits';
import { DIAMOND } from '#data/goods';
import type { MysteryRecord } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { anyOf, demand, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';

const offerOf = (ID: number) => rowOf('activitymystery', { ID }, 'common_game_config');

/** A random offer for the hero's level, with other goods than the last one. */
function anyOffer({ record: { level } }: Role, last?: number): number {
  const item = last && offerOf(last).rewardItem;
  const offers = rows('activitymystery').filter(({ minLv, maxLv }) => level >= minLv && level <= maxLv);
  return anyOf(
    offers.filter(({ rewardItem }) => rewardItem !== item),
    ({ eventChance }) => eventChance,
  ).ID;
}

const visits = new Progress<MysteryRecord>(
  (role) => ({ refreshTime: role.world.now(), number: 1, eventID: anyOffer(role) }),
  (role, record) => role.push('Mystery', 'onUpdateMysteryDB', record),
);

const waiting = (role: Role) => visitsAt(role.world.now(), visits.of(role));

/** The merchant leaves and will come with something else. */
function end(role: Role): void {
  const { refreshTime, number } = waiting(role);
  visits.change(role, { refreshTime, number: number - 1, eventID: anyOffer(role, visits.of(role).eventID) });
}

const demandVisit = (role: Role) => demand(waiting(role).number > 0, 'insufficient_conditions');

export default {
  load: { onSetMysteryDB: visits.of },

  outfit: (role) => visits.change(role, { number: MOST, eventID: anyOffer(role) }),

  requests: {
    query(role) {
      demandVisit(role);
      return {};
    },

    reward(role, eventID: number) {
      demandVisit(role);
      demand(eventID === visits.of(role).eventID, 'common_game_praram');
      const { rewardItem, rewardNum, discountedPrice } = offerOf(eventID);
      role.pay([[DIAMOND, discountedPrice]]);
      end(role);
      return { dropData: role.give([[rewardItem, rewardNum]]) };
    },

    skip(role) {
      demandVisit(role);
      end(role);
      return {};
    },
  },
} satisfies ServerModule<'Mystery'>;
