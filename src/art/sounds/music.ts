import { dice } from '#art/paint';
import { type Note, pitch, type Score } from '#engine/sounds/score';

interface Piece {
  seed: number;
  /** Beats a minute. */
  tempo: number;
  drums?: boolean;
  /** Moves the whole piece along the scale. */
  low?: number;
}

const pieces: Record<string, Piece> = {
  dengluyinyue: { seed: 11, tempo: 60 },
  jinjichang: { seed: 23, tempo: 72 },
  caoyuan: { seed: 37, tempo: 92, drums: true },
  zhandou: { seed: 41, tempo: 104, drums: true, low: -1 },
};

const BARS = 4;
const BEATS = 4;

/** A plucked tune over low open fifths: phrases A A B A, each a walk on the five tones that comes home. */
export function musicScore(name: string): Score {
  const { seed, tempo, drums, low = 0 } = pieces[name] ?? { seed: 50 + name.length * 7, tempo: 96, drums: true };
  const roll = dice(seed);
  for (let i = 0; i < 5; i++) roll();
  const beat = 60 / tempo;
  const phrase = () => {
    const notes: [beat: number, step: number, beats: number][] = [];
    let step = 5;
    for (let at = 0; at < BARS * BEATS; ) {
      const home = at >= BARS * BEATS - BEATS;
      const beats = home ? BEATS : roll() < 0.3 ? 0.5 : roll() < 0.65 ? 1 : 2;
      step = home ? 5 : Math.max(2, Math.min(11, step + Math.round((roll() - 0.5) * 4.4)));
      if (home || roll() > 0.12) notes.push([at, step, beats]);
      at += beats;
    }
    return notes;
  };
  const a = phrase();
  const b = phrase();
  const notes: Note[] = [];
  const put = (tone: Note['tone'], at: number, step: number, beats: number, volume: number) =>
    notes.push({ tone, at: at * beat, seconds: beats * beat, pitch: pitch(step + low), volume });
  [a, a, b, a].forEach((part, section) => {
    const start = section * BARS * BEATS;
    for (const [at, step, beats] of part) {
      put('pluck', start + at, step, Math.max(2, beats), 0.17);
      if (section === 3 && beats >= 1) put('bell', start + at + 0.5, step + 5, 1.5, 0.035);
    }
    for (let bar = 0; bar < BARS; bar++) {
      const at = start + bar * BEATS;
      const root = [-5, -2, -4, -5][bar];
      put('pluck', at, root, 4, 0.16);
      put('pluck', at + 1.5, root + 3, 3, 0.08);
      put('flute', at, root + 5, 4, 0.035);
      if (!drums) continue;
      put('drum', at, -8, 1, 0.3);
      put('drum', at + 2, -8, 1, 0.2);
      put('drum', at + 2.5, -6, 0.5, 0.13);
      for (const off of [1, 3]) put('wood', at + off, 3, 0.15, 0.05);
    }
  });
  return { seconds: 4 * BARS * BEATS * beat, notes };
}
