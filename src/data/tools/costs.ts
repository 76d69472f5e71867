export interface Cost {
  itemId: number;
  need: number;
  /** What is usually paid with, where there is too little of it. */
  insteadOf?: number;
}

/** Pairs of cost columns, with 1, 2 ... in place of "#" in their names; what isn't above 0 on both sides is left out. */
export function costs(row: object | null | undefined, id: string, need: string, count: number): Cost[] {
  const cells = (row ?? {}) as Record<string, number>;
  const list: Cost[] = [];
  for (let n = 1; n <= count; n++) {
    const cost = { itemId: cells[id.replace('#', `${n}`)], need: cells[need.replace('#', `${n}`)] };
    if (cost.itemId > 0 && cost.need > 0) list.push(cost);
  }
  return list;
}
