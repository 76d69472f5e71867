import { type Note, pitch, type Score, score, type Tone } from '#engine/sounds/score';
import { battleSounds } from './battle';

/** Notes of the scale one after another. */
const run = (tone: Tone, steps: number[], gap: number, seconds: number, volume = 0.3): Note[] =>
  steps.map((step, i) => ({ at: i * gap, seconds, pitch: pitch(step), volume, tone }));

const slide = (at: number, seconds: number, from: number, to: number, volume: number, tone: Tone = 'noise'): Note => ({
  at,
  seconds,
  pitch: from,
  to,
  volume,
  tone,
});

const later = (delay: number, notes: Note[]) => notes.map((note) => ({ ...note, at: note.at + delay }));

/** The first pattern that fits the clip's name; the last ones are for names that nobody has thought of. */
const interfaceSounds: [RegExp, () => Note[]][] = [
  [/^dianji1$|niuyinxiao/, () => run('wood', [7], 0, 0.09, 0.4)],
  [/^dianji/, () => run('wood', [5], 0, 0.09, 0.4)],
  [/^jinruyouxi/, () => run('pluck', [0, 4, 7], 0.06, 0.6)],
  [/dakai$|huadong/, () => [slide(0, 0.16, 500, 1800, 0.14), ...run('wood', [5], 0, 0.08, 0.2)]],
  [/guanbi$/, () => [slide(0, 0.14, 1500, 450, 0.12), ...run('wood', [2], 0, 0.08, 0.2)]],
  [/warning|tishiyinxiao|gonggao/, () => run('pluck', [3, 1], 0.11, 0.3, 0.32)],
  [/shibai/, () => run('flute', [5, 3, 2, 0], 0.28, 0.5, 0.2)],
  [
    /shengli|tongguan/,
    () => [...run('drum', [-5, -5, -5], 0.16, 0.4, 0.5), ...later(0.1, run('bell', [2, 5, 7, 10], 0.14, 1.1, 0.28))],
  ],
  [/coins|lingqu|huodewupin|reward|trip/, () => run('bell', [7, 9, 10, 12], 0.055, 0.5, 0.2)],
  [
    /zhaomu|10lian|danchou|getpet/,
    () => [slide(0, 0.5, 300, 2600, 0.12), ...later(0.3, run('bell', [5, 7, 10, 12, 15], 0.07, 0.9, 0.22))],
  ],
  [/lunpan|stopturn|shuzi/, () => run('wood', [6, 8, 6, 8], 0.07, 0.07, 0.3)],
  [/fight|zhengzhan/, () => run('drum', [-5, -3, -5], 0.13, 0.5, 0.5)],
  [/^lock$|fenjie/, () => [...run('wood', [0, -2], 0.07, 0.1, 0.4), slide(0.05, 0.2, 2200, 700, 0.12)]],
  [/./, () => run('bell', [2, 5, 7, 9, 12], 0.06, 0.8, 0.22)],
];

/** Every other name keeps a sound of its own. */
function number(name: string): number {
  let sum = 3;
  for (let i = 0; i < name.length; i++) sum = (sum * 31 + name.charCodeAt(i)) % 9973;
  return sum;
}

function strike(name: string): Note[] {
  const kind = number(name);
  const low = 140 + (kind % 5) * 35;
  return [
    slide(0, 0.14 + (kind % 3) * 0.05, 2600 - (kind % 7) * 240, 500, 0.22),
    slide(0.02, 0.16, low * 1.8, low, 0.34, 'drum'),
  ];
}

/** How a school strikes, 1 metal to 5 earth: under the hit's own sound, so only a colour. */
const schoolHits: (() => Note[])[] = [
  () => run('bell', [16], 0, 0.12, 0.07),
  () => run('wood', [9], 0, 0.09, 0.14),
  () => [slide(0, 0.12, 900, 2400, 0.05), ...run('pluck', [12], 0.02, 0.12, 0.07)],
  () => [slide(0, 0.2, 1500, 220, 0.1)],
  () => [slide(0, 0.16, 150, 70, 0.2, 'drum')],
];

/** Skills fire all the time: a soft breath each, `hit1` to `hit5` for their schools, `chime1` to `chime5` when picked. */
function skill(name: string): Note[] {
  const [, kind, school] = /^(hit|chime)([1-5])$/.exec(name) ?? [];
  if (kind === 'hit') return schoolHits[Number(school) - 1]();
  if (kind === 'chime')
    return run('bell', [Number(school) + 1, Number(school) + 3, Number(school) + 6], 0.07, 0.9, 0.22);
  const own = number(name);
  const from = 700 + (own % 7) * 260;
  return [
    slide(0, 0.1 + (own % 4) * 0.03, from, from * (own % 2 ? 0.4 : 1.9), 0.07),
    ...run(own % 3 ? 'pluck' : 'wood', [2 + (own % 8)], 0.01, 0.1, 0.05),
  ];
}

/** A short phrase, 1.2 s long. */
function voice(name: string): Note[] {
  const kind = number(name);
  const melody = [5 + (kind % 3), 7 + (kind % 2), 5 + (kind % 5), 8 - (kind % 4), 6 + (kind % 3), 5];
  return run('flute', melody, 0.188, 0.26, 0.22);
}

const folders: Record<string, (name: string) => Note[]> = {
  ui: (name) => interfaceSounds.find(([pattern]) => pattern.test(name))![1](),
  skill,
  monster: strike,
  pet: voice,
  battle: (name) => battleSounds[name](),
};

const has = (folder: string, name: string) =>
  Object.hasOwn(folders, folder) && (folder !== 'battle' || Object.hasOwn(battleSounds, name));

export const effectScore = (folder: string, name: string): Score | undefined =>
  has(folder, name) ? score(...folders[folder](name.toLowerCase())) : undefined;
