import { commondefine, FASHION_TYPE } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
import { Progress } from '#server/base/progress';
import type { Goods } from '#server/base/role';
import { demand, demandOpen, price, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { activate, fashionRow, fashions, isActive, wear } from '#server/growth/fashions';
import type { ServerModule } from '#server/modules/module';

const OPEN = 140003;

const bonds = new Progress<Record<number, number>>(
  () => ({}),
  (role, active) => role.push('Fashion', 'onUpdateFashionSuitDB', active),
);

export default {
  load: {
    onSetFashionDB: (role) => Object.values(fashions.of(role)),
    onSetFashionSuitDB: bonds.of,
  },

  gives: {
    /** A second one turns into the item that raises its stars. */
    [commondefine.T_FASHION](role, id, count) {
      const { costItem } = fashionRow(id);
      const isNew = !isActive(role, id);
      if (isNew) activate(role, id);
      role.give([[costItem, isNew ? count - 1 : count]]);
    },
  },

  shows(role) {
    const worn = Object.values(fashions.of(role)).filter(({ isUse }) => isUse);
    return { fashion: worn.map(({ fashionId }) => fashionId) };
  },

  /** One more with every sixth level: a look for each part of the hero, then weapons, the plain ones first. */
  outfit(role) {
    const { level } = role.record;
    const place = ({ type1, quality }: Row<'fashion'>) => 10 * quality + (type1 === FASHION_TYPE.WEAPON ? 9 : type1);
    const all = rows('fashion').filter((row) => !row.activeType);
    all.sort((a, b) => place(a) - place(b) || b.type2 - a.type2);
    for (const { ID } of all.slice(0, Math.max(0, Math.round((level - 13) / 6)))) {
      activate(role, ID);
      fashions.change(role, ID, { star: Math.min(9, Math.floor(level / 12) + 1) });
      wear(role, ID);
    }
  },

  requests: {
    activeFashion(role, id: number) {
      demandOpen(role, OPEN);
      const { costItem, costNum } = fashionRow(id);
      demand(!isActive(role, id), 'insufficient_conditions');
      role.pay([[costItem, costNum]]);
      activate(role, id);
      return {};
    },

    /** A bond of fashions that are all active. */
    activeSuit(role, id: number) {
      const row = rowOf('fashionreason', { ID: id }, 'common_game_praram');
      const members = ([1, 2, 3, 4] as const).map((n) => row[`needFashionId${n}`]).filter((one) => one > 0);
      demand(!bonds.of(role)[id] && members.every((one) => isActive(role, one)), 'insufficient_conditions');
      bonds.change(role, { [id]: 1 });
      return {};
    },

    /** Paid with the fashion's own item or the general one, as the player wishes. */
    fashionStar(role, id: number, item: number) {
      const star = fashions.get(role, id).star + 1;
      const row = rowOf('fashionstar', { fashionID: id, starLv: star }, 'insufficient_conditions');
      const prices: Goods[] = [...price(row, 'costItem#', 'costNum#'), [row.generalItem, row.generalNum]];
      const chosen = prices.find(([one]) => one === item);
      demand(chosen, 'common_game_praram');
      role.pay([chosen]);
      fashions.change(role, id, { star });
      return {};
    },

    useFashion(role, id: number) {
      fashions.get(role, id);
      wear(role, id);
      return {};
    },

    takeOff(role, id: number) {
      fashions.get(role, id);
      fashions.change(role, id, { isUse: 0 });
      return {};
    },
  },
} satisfies ServerModule<'Fashion'>;
