const between = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** Every attribute that a fighter has, in the order of all attribute maps; `effecttype` has their names. */
const attributeIDs = [1, 2, 3, 101, 201, 301, ...between(1001, 1044), 2001, 2002, 2003] as const;

/** Attribute ids by their names in attribute maps, `ATTR_<id>`. */
export const AttrIDEnum: Readonly<Record<string, number>> = Object.fromEntries(
  attributeIDs.map((id) => [`ATTR_${id}`, id]),
);

/** A value for each attribute, 0 where there is none. Rates are in ten-thousandths. */
export type AttributeMap = Record<string, number>;

/** Values by attribute id, as tables and server records have them. */
export type AttributesByID = Record<number, number>;

/** A map with the values of a row or server record that has them by id. */
export function initAttr(source: Readonly<AttributesByID> = {}): AttributeMap {
  return Object.fromEntries(attributeIDs.map((id) => [`ATTR_${id}`, source[id] || 0]));
}

/** The reverse of `initAttr`, without zeros. */
export function valuesByID(map: AttributeMap): AttributesByID {
  return Object.fromEntries(attributeIDs.map((id) => [id, map[`ATTR_${id}`]]).filter(([, value]) => value));
}

/** Ignores ids that are no attribute: tables use 0 for "no effect". */
export function setTypeAttr(map: AttributeMap, value: number, id: number): AttributeMap {
  const key = `ATTR_${id}`;
  if (key in map) map[key] += value;
  return map;
}

export function setTypeAttrByAttr(map: AttributeMap, byID: Readonly<AttributesByID>): AttributeMap {
  for (const [id, value] of Object.entries(byID)) setTypeAttr(map, value, Number(id));
  return map;
}

/** Adds up the values of each attribute. */
export function sumByID(...list: Readonly<AttributesByID>[]): AttributesByID {
  const sum: AttributesByID = {};
  for (const byID of list) for (const id in byID) sum[id] = (sum[id] ?? 0) + byID[id];
  return sum;
}

const numbers = ['', ...between(1, 10)];

/** What a row's effects add: columns like `effectType1` and `effectValue1`, or lists of both. */
export function effectsOf(row: object | null | undefined, type = 'effectType', value = 'effectValue'): AttributesByID {
  const cells = (row ?? {}) as Record<string, number | number[] | undefined>;
  const sum: AttributesByID = {};
  const add = (id: number, amount = 0) => {
    if (id) sum[id] = (sum[id] ?? 0) + amount;
  };
  for (const n of numbers) {
    const [types, values] = [cells[type + n], cells[value + n]];
    if (Array.isArray(types)) for (const [i, id] of types.entries()) add(id, (values as number[])[i]);
    else if (types) add(types, values as number);
  }
  return sum;
}

export function addAttr(target: AttributeMap, source: AttributeMap): AttributeMap {
  for (const key in target) target[key] += source[key];
  return target;
}
