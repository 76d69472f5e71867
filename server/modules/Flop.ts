import { commondefine } from '#data/commondefine';
import type { FloorRecord } from '#net/link/protocol';
import { activityOf } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import type { Goods, Role } from '#server/base/role';
import { anyOf, demand, price } from '#server/base/rules';
import type { ServerModule } from '#server/modules/module';

/** The tower, the floor on which a role stands there, and what the role did on it. */
function standOf(role: Role, id: number) {
  const tower = activityOf(role, id, commondefine.ACTIVITY_TP.Blessing);
  const stand = { ...(deeds.get(role, id) as Required<FloorRecord>), actId: id };
  return { tower, stand, floor: tower.extras![stand.level] };
}

export default {
  requests: {
    query: (role, id) => standOf(role, id).stand,

    choose(role, id, item, num) {
      const { stand, floor } = standOf(role, id);
      demand(!Object.keys(stand.choice).length, 'flop_cannot_choose');
      const option = floor.selectItem1.indexOf(item);
      demand(num > 0 && num === floor.selectNum1[option], 'flop_cannot_choose');
      const choice = { [item]: num };
      deeds.change(role, id, { choice });
      return { actId: id, choice };
    },

    /** What lies under a card is drawn when it is turned. */
    flop(role, id, position) {
      const { tower, stand, floor } = standOf(role, id);
      const { choice, flopped } = stand;
      const [jackpot] = Object.entries(choice).map(([item, num]): Goods => [Number(item), num]);
      demand(jackpot, 'flop_cannot');
      const goods = [jackpot, ...price(floor, 'fixItem#', 'fixNum#')];
      demand(position >= 1 && position <= goods.length && !(position in flopped), 'flop_cannot');
      role.pay([[tower.cases.cost_item_id.value, floor.costNum]]);
      const turned = anyOf([...goods.keys()].filter((one) => !Object.values(flopped).includes(one)));
      deeds.change(role, id, { flopped: { ...flopped, [position]: turned } });
      return { position, dropData: role.give([goods[turned]]), isJackpot: turned === 0 ? 1 : 0 };
    },

    /** Above the last floor the first one begins anew. */
    next(role, id) {
      const { tower, stand } = standOf(role, id);
      demand(Object.values(stand.flopped).includes(0), 'flop_cannot_next');
      const level = stand.level + 1 in tower.extras! ? stand.level + 1 : 1;
      deeds.change(role, id, { level, choice: {}, flopped: {} });
      return standOf(role, id).stand;
    },
  },
} satisfies ServerModule<'Flop'>;
