export interface Cost {
  itemId: number;
  need: number;
}

/** Cost columns `<id>1`, `<id>2` ... with their counts; pairs that aren't both above 0 are left out. */
export function costs(row: object | null | undefined, id: string, need: string, count: number): Cost[] {
  const cells = (row ?? {}) as Record<string, number>;
  const list: Cost[] = [];
  for (let n = 1; n <= count; n++) {
    const cost = { itemId: cells[id.replace('#', `${n}`)], need: cells[need.replace('#', `${n}`)] };
    if (cost.itemId > 0 && cost.need > 0) list.push(cost);
  }
  return list;
}
