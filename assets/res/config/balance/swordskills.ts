// Skills for formation battles that the hero learns from the stars of his own weapon.

/**
 * The first strike (`type` 1) or first art (2) of a fight does `more` percent more damage. That makes the hero stronger
 * by about 2 %.
 */
const skill = (star: number, type: 1 | 2, name: string, code: string, words: string, more: number) => ({
  ...{ id: 100_010 + star, star, type, name, code },
  ...{ descr: `${words}${more}%`, more },
});

/** A later one takes the place of an earlier one of its type. */
export const swordSkills = [
  skill(1, 1, '叩问心门', 'sword-in-stone@jade', '每战首次出手伤害提高', 50),
  skill(3, 2, '照见本心', 'sword-altar@jade', '每战首次绝技伤害提高', 30),
  skill(5, 1, '问心无愧', 'winged-sword@gold', '每战首次出手伤害改为提高', 100),
];

/** How much more the first strike (1) or art (2) does at a star, in ten-thousandths. */
export const raiseAt = (star: number, type: 1 | 2): number =>
  100 * (swordSkills.findLast((one) => one.type === type && one.star <= star)?.more ?? 0);
