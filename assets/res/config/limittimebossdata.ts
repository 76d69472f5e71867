import { range, table } from './balance/table';

/** Only their number counts: no foe of the limit battle has a higher level. */
export default table({ int: 'ID' }, () => range(200).map((ID) => ({ ID })));
