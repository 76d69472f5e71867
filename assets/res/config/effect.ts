import { buffs, effectID } from './balance/buffs';
import { table } from './balance/table';

interface Row {
  effectID: number;
  kind: number;
  params: readonly (number | string)[];
}

const rows = () =>
  buffs.flatMap(({ id, levels }) =>
    levels.flatMap((effects, i) =>
      effects.map(([kind, ...params], place): Row => ({ effectID: effectID(id, i + 1, place), kind, params })),
    ),
  );

/** The column of the tenth parameter is `param20`. */
const cells = (params: Row['params']) =>
  Object.fromEntries(params.map((param, i) => [`param${i < 9 ? i + 1 : 20}`, String(param)]));

/** A row for each kind, and after it those of its effects. */
export default table({ int: 'effectID groupID', string: 'param1..9 param20' }, () => {
  const all = rows();
  return [...new Set(all.map(({ kind }) => kind))].flatMap((groupID) => [
    { groupID },
    ...all.filter(({ kind }) => kind === groupID).map(({ effectID, params }) => ({ effectID, ...cells(params) })),
  ]);
});
