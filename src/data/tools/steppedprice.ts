/** What each of certain purchases costs: from the `timeMin`th to the `timeMax`th, 0: without end. */
export interface PriceStep {
  timeMin: number;
  timeMax: number;
  diamond: number;
}

/** What the next purchases cost together; undefined if one of them has no price: it can't be bought. */
export function steppedPrice(steps: readonly PriceStep[], bought: number, count = 1): number | undefined {
  let [sum, priced] = [0, 0];
  for (const { timeMin, timeMax, diamond } of steps) {
    const last = Math.min(bought + count, timeMax || Number.POSITIVE_INFINITY);
    const covered = Math.max(0, last - Math.max(bought, timeMin - 1));
    sum += covered * diamond;
    priced += covered;
  }
  return priced === count ? sum : undefined;
}
