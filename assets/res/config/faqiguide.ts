import { groupOf, guides, instruments } from './balance/instruments';
import { numbered, table } from './balance/table';

export default table({ int: 'id faqiID1..6', string: 'guideName' }, () =>
  guides.map((guideName, i) => {
    const id = 1001 + i;
    const members = instruments.filter((one) => groupOf(one) === id);
    return { id, guideName, ...numbered('faqiID', members, (one) => one.id) };
  }),
);
