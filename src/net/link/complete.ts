/**
 * What a value is where nobody tells it: 0, '' or false, a list with the shape of its elements, or a record with those of
 * its fields. One with a "?" may be missing; "*" stands for all that the record has.
 */
export type Shape = 0 | '' | false | readonly [Shape?] | { readonly [field: string]: Shape };

/**
 * Gives a value as its type has it. Servers leave out what is 0 or empty, write some numbers as text, number the entries of
 * some lists, and leave empty places in lists of records.
 */
export function complete(value: unknown, shape?: Shape): unknown {
  if (shape === 0 && typeof value === 'string') return Number(value) || 0;
  if (typeof shape !== 'object') return value ?? shape;
  const told = value ?? {};
  if (typeof told !== 'object') return told;
  if (Array.isArray(shape)) {
    const list = Object.values(told);
    return shape.length ? list.filter(Boolean).map((one) => complete(one, shape[0])) : list;
  }
  const record: Record<string, unknown> = { ...told };
  for (const [name, inner] of Object.entries(shape)) {
    for (const field of name === '*' ? Object.keys(record) : [name.replace('?', '')]) {
      // What may be missing counts once it is there.
      if (field === name || record[field]) record[field] = complete(record[field], inner);
    }
  }
  return record;
}
