/**
 * What a value is where nobody tells it: 0, '' or false, a list with the shape of its elements, or a record with those of
 * its fields. One with a "?" may be missing; "*" stands for all that the record has.
 */
export type Shape = 0 | '' | false | readonly [Shape?] | { readonly [field: string]: Shape };

/** Servers leave out what is 0 or empty, and number the entries of some lists: gives the value as its type has it. */
export function complete(value: unknown, shape?: Shape): unknown {
  if (typeof shape !== 'object') return value ?? shape;
  const told = value ?? {};
  if (typeof told !== 'object') return told;
  if (Array.isArray(shape)) return Object.values(told).map((one) => one && complete(one, shape[0]));
  const record: Record<string, unknown> = { ...told };
  for (const [name, inner] of Object.entries(shape)) {
    for (const field of name === '*' ? Object.keys(record) : [name.replace('?', '')]) {
      const isPromised = field === name;
      if (isPromised || record[field]) record[field] = complete(record[field], inner);
    }
  }
  return record;
}
