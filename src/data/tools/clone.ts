/** A deep copy: lists and plain records inside are copied, too; everything else is shared. */
export function clone<T>(value: T): T {
  if (!value || typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.map(inner) as T;
  const copy = Object.create(Object.getPrototypeOf(value));
  for (const key of Object.keys(value)) copy[key] = inner(value[key as keyof T]);
  return copy;
}

function inner<T>(value: T): T {
  if (!value || typeof value !== 'object') return value;
  const kind = Object.getPrototypeOf(value);
  return Array.isArray(value) || kind === Object.prototype || kind === null ? clone(value) : value;
}
