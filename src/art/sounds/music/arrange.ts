import type { Place } from '#art/sounds/music/places';
import type { Verse } from '#art/sounds/music/tunes';
import { type Line, pitch, read } from '#art/sounds/notation';
import type { Heat, Music, Note, Tone } from '#engine/sounds/score';

const BEATS = 4;
/** Bars of a verse. */
const BARS = 8;

/** Plays in some verses and at some heats, otherwise always. */
export interface Player {
  volume: number;
  /** `x` for each verse in which it plays; the pattern repeats. */
  verses?: string;
  heat?: readonly Heat[];
}

/** A player of the tune. */
export interface Part extends Player {
  /** An instrument, or one of the place's two soloists. */
  by: 'lead' | 'answer' | Tone;
  way?: keyof typeof ways;
  octave?: number;
}

/** Notes that are plucked over the root of a bar, or beats of a drum; the bars are played in turn. */
export interface Pattern extends Player {
  bars: readonly string[];
}

/** A piece of music. Figures, drums and drone that it leaves out come from the place where it is played. */
export interface Piece {
  /** Beats a minute. */
  tempo: number;
  /** Makes all pieces equally loud. */
  volume: number;
  tune: readonly Verse[];
  parts: readonly Part[];
  /** Intervals above the root, spread over the bar: 5 is the fifth, 8 the octave, 10 the third above it. */
  figures?: readonly Pattern[];
  /** Sixteen letters of `drums` per bar, with `.` for a rest. */
  drums?: readonly Pattern[];
  /** Volume of low strings that play all the time. */
  drone?: number;
}

/** Variations of a tune that fit together: all of them can be played at once. */
const ways = {
  plain: (line: Line): Line => line,
  /** Only the notes on the first and third beat, held until the next one. */
  bones: (line: Line): Line => {
    const kept = line.filter(([beat]) => beat % 2 === 0);
    return kept.map(([beat, step], i) => [beat, step, Math.min(BEATS, (kept[i + 1]?.[0] ?? beat + 3) - beat)]);
  },
  /** Long notes are ornamented with their neighbour on the scale. */
  flowers: (line: Line): Line =>
    line.flatMap(([beat, step, beats], i): Line => {
      if (beats < 1) return [[beat, step, beats]];
      const next = line[i + 1]?.[1] ?? step;
      const neighbour = step + (next < step ? -1 : 1);
      const [at, length] = beats < 2 ? [beats / 2, beats / 2] : [0.5, 0.25];
      const touched: Line = [
        [beat, step, at],
        [beat + at, neighbour, length],
      ];
      return beats < 2 ? touched : [...touched, [beat + 0.75, step, beats - 0.75]];
    }),
  /** Each note is repeated quickly. */
  rolled: (line: Line): Line =>
    line.flatMap(([beat, step, beats]) =>
      Array.from({ length: Math.ceil(beats * 4) }, (_, i) => [beat + i / 4, step, 0.25] as const),
    ),
};

/** Large drum, hand drum, clapper, cymbal. */
const drums: Record<string, Omit<Note, 'at'>> = {
  D: { tone: 'drum', pitch: 125, seconds: 0.8, volume: 1.1 },
  d: { tone: 'drum', pitch: 150, seconds: 0.6, volume: 0.6 },
  H: { tone: 'hand', pitch: 290, seconds: 0.35, volume: 1 },
  h: { tone: 'hand', pitch: 360, seconds: 0.25, volume: 0.55 },
  k: { tone: 'wood', pitch: 900, seconds: 0.15, volume: 0.5 },
  c: { tone: 'cymbal', pitch: 1500, seconds: 1.2, volume: 0.45 },
};

/** The place of a step within its octave. */
const toneOf = (step: number) => ((step % 5) + 5) % 5;

/** The step at an interval above a root. If the scale doesn't have that tone, its neighbour is used. */
function above(root: number, interval: number): number {
  const octave = Math.floor((interval - 1) / 7);
  const third = toneOf(root) === 2 || toneOf(root) === 4 ? 1 : 2;
  return root + 5 * octave + { 1: 0, 3: third, 5: 3 }[interval - 7 * octave]!;
}

/** Whether two tones clash: neighbours on the scale do, also in other octaves. */
const rubs = (a: number, b: number) => [2, 10].includes(Math.round(12 * Math.log2(pitch(a) / pitch(b)) + 48) % 12);

/** The root of each bar. If it clashes with the main beats, because the tune was moved, another one is used. */
function rootsOf({ tune, ground }: Verse, mode: number): number[] {
  const line = read(tune);
  return read(ground).map(([bar, written]) => {
    const main = line.filter(([at]) => at % 2 === 0 && Math.floor(at / BEATS) === bar).map(([, step]) => step + mode);
    const roots = [0, 2, -2, 1, -1].map((other) => written + mode + other);
    return roots.find((root) => !main.some((step) => rubs(step, root))) ?? roots[0];
  });
}

/** A piece in the style of a place, beginning with the verse `first`. */
export function arrange(piece: Piece, place: Place, first = 0): Music {
  const { tune, parts, figures = place.figures, drums: beaten = place.drums ?? [], drone = place.drone } = piece;
  const beat = 60 / (piece.tempo * (piece.figures ? 1 : place.tempo));
  /** The tone on which the tune comes to rest. */
  const home = place.mode + toneOf(read(tune[0].ground).at(-1)![1]);

  function arrangeVerse(verse: Verse, number: number): Note[][] {
    const bars: Note[][] = Array.from({ length: BARS }, () => []);

    /** Adds a note at a beat of the verse. Time and volume vary a little, as if people played. */
    function put(at: number, note: Omit<Note, 'at'>, { volume, heat }: Player): void {
      const bar = Math.floor(at / BEATS);
      bars[bar].push({
        ...{ ...note, heat, at: (at - BEATS * bar) * beat + 0.01 * Math.random() },
        volume: piece.volume * volume * note.volume * (0.92 + 0.16 * Math.random()),
      });
    }

    function playTune(part: Part): void {
      const { by, way = 'plain', octave = 0 } = part;
      const tone = by === 'lead' || by === 'answer' ? place[by] : by;
      const moved = place.mode + 5 * (octave || (place.high?.includes(tone) ? 1 : 0));
      let before: readonly [end: number, step: number] = [-1, 0];
      // Bells ring long: the notes in between would blur.
      for (const [at, written, beats] of ways[tone === 'bell' ? 'bones' : way](read(verse.tune))) {
        const step = written + moved;
        const isHeld = tone === 'flute' || tone === 'bow';
        // A bow slides from the note before, a flute a little into its long notes.
        const slides = (tone === 'bow' && before[0] === at) || (tone === 'flute' && beats >= 1.5);
        const from = tone === 'bow' ? pitch(before[1]) : pitch(step) * 0.97;
        // Each half of a verse is loudest in its middle.
        const swell = 0.82 + 0.22 * Math.sin((2 * Math.PI * (at % 16)) / 32);
        const note = {
          ...{ tone, pitch: pitch(step), from: slides ? from : undefined },
          seconds: isHeld ? beats * beat * 0.97 : way === 'rolled' ? 0.5 : Math.max(1.6, beats * beat + 0.8),
          volume: swell * (at % BEATS === 0 ? 1.08 : 1),
        };
        put(at, note, part);
        before = [at + beats, step];
      }
    }

    function playFigure(figure: Pattern): void {
      for (const [bar, root] of rootsOf(verse, place.mode).entries()) {
        const steps = figure.bars[bar % figure.bars.length].split(' ');
        for (const [i, interval] of steps.entries()) {
          if (interval === '.') continue;
          const volume = i === 0 ? 1.25 : i % 2 ? 0.8 : 1;
          const note = {
            tone: 'pluck',
            seconds: 2.2,
            pitch: pitch(above(root - 5, Number(interval))),
            volume,
          } as const;
          put((bar + i / steps.length) * BEATS, note, figure);
        }
      }
    }

    function playDrums(pattern: Pattern): void {
      for (let bar = 0; bar < BARS; bar++)
        for (const [i, letter] of [...pattern.bars[bar % pattern.bars.length]].entries())
          if (letter !== '.') put((bar + i / 16) * BEATS, drums[letter], pattern);
    }

    const plays = ({ verses = 'x' }: Player) => verses[number % verses.length] === 'x';
    parts.filter(plays).forEach(playTune);
    figures.filter(plays).forEach(playFigure);
    beaten.filter(plays).forEach(playDrums);
    for (let bar = 0; drone && bar < BARS; bar += 2)
      for (const interval of [1, 5]) {
        const note = { tone: 'drone', seconds: 2 * BEATS * beat, pitch: pitch(above(home - 10, interval)) } as const;
        put(bar * BEATS, { ...note, volume: 1 }, { volume: drone });
      }
    return bars;
  }

  return {
    bar: BEATS * beat,
    *bars() {
      for (let number = first; ; number++) yield* arrangeVerse(tune[number % tune.length], number);
    },
  };
}
