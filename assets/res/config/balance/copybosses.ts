// The formation copy: five bosses at ten difficulties each, who use special skills at certain blows.
import { range } from './table';

export const maps = range(5);

/** The special skills of these bosses; the fight knows them by their index here. */
export const counted = [
  { name: '重击', code: 'hammer-drop', descr: '这一击的伤害翻倍。' },
  { name: '夺气', code: 'magic-swirl', descr: '夺走对手的全部怒气。' },
  { name: '回元', code: 'healing', descr: '恢复自身百分之四的生命。' },
  { name: '绝杀', code: 'skull-crack', descr: '这一击的伤害变为九倍，须在此之前取胜。' },
] as const;

/** The row of `activeskill` for each of them. */
export const skillOf = (map: number, place: number) => 5_314_001 + 100 * map + 10 * place;

/** Numbers of the blows that use them, at the first and at the last difficulty. */
const firstBlows = [4, 10, 19, 25];
const lastBlows = [
  [4, 10, 19, 25],
  [5, 11, 17, 25],
  [2, 9, 13, 23],
  [3, 8, 18, 25],
  [4, 7, 15, 24],
];
export const blowsOf = (map: number, difficulty: number): number[] =>
  firstBlows.map((blow, i) => Math.round(blow + ((lastBlows[map - 1][i] - blow) * (difficulty - 1)) / 9));
