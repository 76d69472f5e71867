/** Names of the heroes' camps, the first one's first: numbers of interface texts. */
export const CAMPS = [203_926, 203_927, 203_928] as const;
