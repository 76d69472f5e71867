/** The price of each purchase from the `timeMin`th to the `timeMax`th; `timeMax` 0: no end. */
export interface PriceStep {
  timeMin: number;
  timeMax: number;
  diamond: number;
}

/** The sum for the next `count` purchases; undefined if one of them has no price, so that it can't be bought. */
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
