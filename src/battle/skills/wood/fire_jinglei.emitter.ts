import { storm } from '#battle/skills/wood/storm';

/** Lightning for up to twelve foes. */
export default storm(10);
