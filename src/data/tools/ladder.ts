/** The rows of these levels, up to the first that is missing: servers may send any level. */
export function ladder<Row>(
  rows: { readonly [level: number]: Row | undefined } | null | undefined,
  from: number,
  to: number,
): Row[] {
  const found: Row[] = [];
  for (let level = from; level <= to; level++) {
    const row = rows?.[level];
    if (!row) break;
    found.push(row);
  }
  return found;
}
