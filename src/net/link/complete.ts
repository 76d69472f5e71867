/**
 * What a field is where nobody tells it: 0, '' or false, a list with the shape of its elements, or a record. A record's
 * fields with a "?" may be missing; "*" stands for any.
 */
export type Shape = 0 | '' | false | readonly Shape[] | { readonly [field: string]: Shape };

/** Servers leave out what is 0 or empty, and number the entries of some lists: gives the value as its type has it. */
export function complete(value: unknown, shape: Shape): unknown {
  if (typeof shape !== 'object') return value ?? shape;
  const told = value ?? {};
  if (typeof told !== 'object') return told;
  const within = (one: unknown, inner?: Shape) => (one && inner !== undefined ? complete(one, inner) : one);
  if (Array.isArray(shape)) return Object.values(told).map((one) => within(one, shape[0]));
  const record: Record<string, unknown> = { ...told };
  for (const [name, inner] of Object.entries(shape)) {
    const field = name.replace(/\?$/, '');
    if (name === '*') for (const key of Object.keys(record)) record[key] = within(record[key], inner);
    else if (name === field) record[field] = complete(record[field], inner);
    else if (field in record) record[field] = within(record[field], inner);
  }
  return record;
}
