/** Names of the heroes' camps, the first one's first. */
export const CAMPS = ['云山', '青莲', '赤焰'] as const;
