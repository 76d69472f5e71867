import { diamondGoods, itemRow } from './balance/goods';
import { table } from './balance/table';

export default table({ int: 'index itemId itemNum maxTime sort needLevel discount once', string: 'title desc' }, () =>
  diamondGoods.map(({ id, count, daily, level }, i) => ({
    index: i + 1,
    itemId: id,
    itemNum: count,
    title: itemRow(id).name,
    desc: itemRow(id).instruction,
    maxTime: daily ?? 1,
    sort: i + 1,
    needLevel: level,
    discount: 100,
    once: daily ? 0 : 1,
  })),
);
