export interface Cost {
  itemId: number;
  need: number;
  /** The usual means of payment, if this one replaces it because the player has too little of it. */
  insteadOf?: number;
}

/** Reads `count` pairs of cost columns; "#" in their names stands for 1, 2 ... Pairs with a 0 are left out. */
export function costs(row: object | null | undefined, id: string, need: string, count: number): Cost[] {
  const cells = (row ?? {}) as Record<string, number>;
  const list: Cost[] = [];
  for (let n = 1; n <= count; n++) {
    const cost = { itemId: cells[id.replace('#', `${n}`)], need: cells[need.replace('#', `${n}`)] };
    if (cost.itemId > 0 && cost.need > 0) list.push(cost);
  }
  return list;
}
