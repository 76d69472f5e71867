/** Ids of the interface texts with the camps' names, from camp 1 on. */
export const CAMPS = [203_926, 203_927, 203_928] as const;
