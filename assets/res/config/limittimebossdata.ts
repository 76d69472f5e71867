import { range, table } from './balance/table';

/** Only the number of rows counts: it is the highest level of foes in the limit battle. */
export default table({ int: 'ID' }, () => range(200).map((ID) => ({ ID })));
