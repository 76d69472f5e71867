import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';
import { textWidth } from '#engine/text/metrics';
import { easings } from '#engine/time/easing';

/** All characters that are ever shown. */
const LETTERS = '0123456789+暴击闪避';
const SIZE = 46;
const OUTLINE = 6;
/** Between a word and its number, px. */
const AIR = 8;
const INK = 0x14202c;
/** The seconds in which a text leaps up, and in which it fades at its end. */
const RISE = 0.26;
const FADE = 0.18;
const HEIGHT = 44;
/** px from the middle that are seen on every screen. */
const EDGE = 336;

export interface Amount {
  readonly tint: number;
  readonly scale: number;
  readonly seconds: number;
}

export interface Flying {
  text: string;
  width: number;
  readonly x: number;
  readonly y: number;
  readonly style: Amount;
  age: number;
}

/** Damage and healing over the heads, large enough to be read in passing. */
export class amounts {
  readonly #letters: ReadonlyMap<string, readonly [inner: Stamp, outer: Stamp, width: number]>;
  #flying: Flying[] = [];

  constructor(sheet: Sheet) {
    const letters = [...LETTERS].map((letter) => {
      const width = textWidth(letter, 'text', true, SIZE) + (letter === '击' ? AIR : 0);
      return [letter, [sheet.letter(letter, SIZE), sheet.letter(letter, SIZE, OUTLINE), width]] as const;
    });
    this.#letters = new Map(letters);
  }

  /** Shows a text that rises; the result is for `rewrite`. */
  rise(text: string, x: number, y: number, style: Amount): Flying {
    const width = this.#widthOf(text);
    const room = Math.max(0, EDGE - (width * style.scale) / 2);
    const one = { text, width, x: Math.max(-room, Math.min(x, room)), y, style, age: 0 };
    this.#flying.push(one);
    return one;
  }

  /** Changes a text while it is seen, and shows it as long as a new one; returns false if it is gone. */
  rewrite(one: Flying, text: string): boolean {
    if (one.age >= one.style.seconds) return false;
    one.text = text;
    one.width = this.#widthOf(text);
    one.age = Math.min(one.age, 0.6 * RISE);
    return true;
  }

  #widthOf(text: string): number {
    return [...text].reduce((sum, letter) => sum + this.#letters.get(letter)![2], 0);
  }

  clear(): void {
    this.#flying = [];
  }

  draw(swarm: Swarm, dt: number): void {
    let kept = 0;
    for (const one of this.#flying) {
      one.age += dt;
      if (one.age >= one.style.seconds) continue;
      this.#flying[kept++] = one;
      this.#write(swarm, one, 1, INK);
      this.#write(swarm, one, 0, one.style.tint);
    }
    this.#flying.length = kept;
  }

  #write(swarm: Swarm, { text, width, x, y, style, age }: Flying, layer: 0 | 1, tint: number): void {
    const up = easings.backOut(Math.min(age / RISE, 1));
    const scale = style.scale * (0.6 + 0.4 * up);
    const alpha = Math.min(1, (style.seconds - age) / FADE);
    let at = x - (width * scale) / 2;
    for (const letter of text) {
      const known = this.#letters.get(letter)!;
      const step = known[2] * scale;
      swarm.put(known[layer], at + step / 2, y + HEIGHT * up, scale, scale, 0, tint, alpha);
      at += step;
    }
  }
}
