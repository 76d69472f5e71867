import { battleSounds } from '#art/sounds/battle';
import { interfaceSounds } from '#art/sounds/interface';
import { musicFor } from '#art/sounds/music/music';
import { moves, pitch } from '#art/sounds/notation';
import { air, play, thud } from '#art/sounds/strokes';
import type { Music, Note, Score, Tone } from '#engine/sounds/score';

/** A number for a name: names without a sound of their own always get the same one. */
function number(name: string): number {
  let sum = 3;
  for (const letter of name) sum = (sum * 31 + letter.charCodeAt(0)) % 9973;
  return sum;
}

function strike(name: string): Note[] {
  const kind = number(name);
  const low = 140 + (kind % 5) * 35;
  return [...air(2600 - (kind % 7) * 240, 500, 0.14 + (kind % 3) * 0.05, 0.9), ...thud(low * 1.8, low, 0.16, 1.1)];
}

/** Added softly to the sound of a hit, by the skill's school: 1 metal to 5 earth. */
const schoolHits = [
  play('chime', "2''", 0.1, 0.12, 0.25),
  play('wood', "6'", 0.1, 0.09, 0.5),
  [...air(900, 2400, 0.12, 0.25), ...play('pluck', "3''", 0.1, 0.14, 0.3, 0.02)],
  air(1500, 220, 0.2, 0.5),
  thud(150, 70, 0.16, 0.7),
];

/** Skills fire all the time, so each is soft. `hit1` to `hit5`: their schools; `chime1` to `chime5`: one was picked. */
function skill(name: string): Note[] {
  const [, kind, school] = /^(hit|chime)([1-5])$/.exec(name) ?? [];
  if (kind === 'hit') return schoolHits[Number(school) - 1];
  if (kind === 'chime')
    return [0, 2, 5].map((above, i) => ({
      ...{ at: i * 0.07, seconds: 0.9, pitch: pitch(Number(school) + 1 + above), volume: 0.26 },
      tone: i < 2 ? 'pluck' : 'chime',
    }));
  const own = number(name);
  const from = 700 + (own % 7) * 260;
  const tone = own % 3 ? 'pluck' : 'wood';
  return [
    ...air(from, from * (own % 2 ? 0.4 : 1.9), 0.1 + (own % 4) * 0.03, 0.32),
    { at: 0.01, seconds: 0.12, pitch: pitch(2 + (own % 8)), volume: 0.2, tone },
  ];
}

/** A short phrase, 1.2 s long. */
function voice(name: string): Note[] {
  const kind = number(name);
  const melody = [5 + (kind % 3), 7 + (kind % 2), 5 + (kind % 5), 8 - (kind % 4), 6 + (kind % 3), 5];
  return melody.map((step, i) => ({ at: i * 0.188, seconds: 0.26, pitch: pitch(step), volume: 0.4, tone: 'flute' }));
}

/** Seconds; shorter sounds may repeat often, so their pitch varies. */
const OFTEN = 0.75;
/** Tones without a clear pitch: they fit at any speed. */
const BLOWS: ReadonlySet<Tone> = new Set(['noise', 'drum', 'hand', 'wood', 'cymbal']);
const NEARLY = [0.92, 0.96, 1, 1.04, 1.08];

/** A short sound lasts until its last note is over. */
function short(notes: readonly Note[] | undefined): Score | undefined {
  if (!notes) return undefined;
  const seconds = Math.max(...notes.map(({ at, seconds }) => at + seconds));
  if (seconds > OFTEN) return { seconds, notes };
  const tones = notes.filter(({ tone }) => !BLOWS.has(tone)).map(({ pitch }) => pitch);
  return { seconds, notes, speeds: tones.length ? moves(tones).map((halftones) => 2 ** (halftones / 12)) : NEARLY };
}

const folders: Record<string, (name: string) => Music | Score | undefined> = {
  scene: musicFor,
  ui: (name) => short(interfaceSounds[name]),
  battle: (name) => short(battleSounds[name]),
  skill: (name) => short(skill(name)),
  monster: (name) => short(strike(name)),
  pet: (name) => short(voice(name)),
};

/** The sound of `audio/<folder>/<name>`. */
export const soundFor = (folder: string, name: string): Music | Score | undefined => folders[folder]?.(name);
