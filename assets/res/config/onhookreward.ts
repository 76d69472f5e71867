import { finds } from './balance/curves';
import { range, table } from './balance/table';

/** An hour of the idle chest, by chapter. */
export default table({ int: 'ID', intarray: 'itemId itemNum' }, () =>
  range(10).map((chapter) => {
    const there = finds.filter(({ from }) => chapter >= from);
    return {
      ID: chapter,
      itemId: there.map(({ item }) => item),
      itemNum: there.map(({ from, count, more }) => count + more * (chapter - from)),
    };
  }),
);
