/** A tune: when each note begins, its step on the scale and how long it lasts, in beats. */
export type Line = readonly (readonly [beat: number, step: number, beats: number])[];

const TONES = ['1', '2', '3', '5', '6'];
const HALFTONES = [0, 2, 4, 7, 9];

/** Hertz of a step on the five tones, upwards from the D above middle C. All music and sounds keep to them. */
export function pitch(step: number): number {
  const octave = Math.floor(step / 5);
  return 293.66 * 2 ** (octave + HALFTONES[step - octave * 5] / 12);
}

/** Halftones by which all these pitches, in hertz, can be shifted together and still be among the five tones. */
export function moves(pitches: readonly number[]): number[] {
  const tones = pitches.map((hertz) => Math.round(12 * Math.log2(hertz / pitch(0))) + 120);
  return [-3, -2, 0, 2, 3].filter((move) => tones.every((tone) => HALFTONES.includes((tone + move) % 12)));
}

/**
 * Reads numbered notation, with the five tones 1 2 3 5 6 and 0 for a rest: `5` lasts a beat, `5_` half of one, `5=` a
 * quarter, `5.` half as long again, and each `-` behind it adds a beat. `5'` is an octave higher, `5,` lower.
 */
export function read(text: string): Line {
  const line: [beat: number, step: number, beats: number][] = [];
  let beat = 0;
  let isRest = true;
  for (const [word, tone, octaves, shorter, dot] of text.matchAll(/([0-356]|-)([',]*)([_=]*)(\.?)/g)) {
    if (word === '-') {
      if (!isRest) line.at(-1)![2]++;
      beat++;
      continue;
    }
    const beats = ({ _: 0.5, '=': 0.25 }[shorter] ?? 1) * (dot ? 1.5 : 1);
    const octave = octaves.split("'").length - octaves.split(',').length;
    isRest = tone === '0';
    if (!isRest) line.push([beat, TONES.indexOf(tone) + 5 * octave, beats]);
    beat += beats;
  }
  return line;
}
