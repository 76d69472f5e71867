/**
 * Default of a value that the server leaves out: 0, '' or false, a list with the shape of its elements, or a record
 * with the shapes of its fields. A field with "?" is optional; "*" stands for all fields that the record has.
 */
export type Shape = 0 | '' | false | readonly [Shape?] | { readonly [field: string]: Shape };

/**
 * Converts a value from the server to its shape. Servers leave out what is 0 or empty, send some numbers as text and
 * some lists as records with numbers as keys, and leave empty entries in lists of records.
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
      // An optional field is only converted if it has a value.
      if (field === name || record[field]) record[field] = complete(record[field], inner);
    }
  }
  return record;
}
