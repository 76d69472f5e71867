import type { Sight } from '#engine/engine';
import type { Atlas } from '#engine/render/atlas';
import { idle } from '#engine/render/pictures';
import type { Region } from '#engine/render/region';
import { isEmoji } from '#engine/text/characters';
import type { FontFamily, FontLetters } from '#engine/text/textlayout';

const FONTS: Record<FontFamily, string> = {
  text: '"Tornwake Text","PingFang SC","Noto Sans CJK SC","Microsoft YaHei",sans-serif',
  title: '"Tornwake Title","Tornwake Text","PingFang SC","Noto Sans CJK SC","Microsoft YaHei",serif',
};

/** A letter, drawn in white and tinted when it is shown. Its box is relative to the pen on the base line, y down. */
export interface Glyph {
  readonly region: Region;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  /** Emoji have colours of their own. */
  readonly isColoured: boolean;
}

/** The letters of one font, size and outline. */
export class Letters {
  readonly #glyphs = new Map<string, Glyph | undefined>();

  constructor(
    readonly atlas: Atlas,
    readonly resolution: number,
    /** The CSS font for a size in pixels. */
    readonly font: (size: number) => string,
    readonly size: number,
    /** Width of the line around the letters in pixels; 0 for the letters themselves. */
    readonly stroke: number,
  ) {}

  /** Nothing for a character without a drawing. */
  get(char: string): Glyph | undefined {
    let glyph = this.#glyphs.get(char);
    if (glyph ? glyph.region.isGone : !this.#glyphs.has(char)) {
      glyph = char.trim() ? this.#draw(char) : undefined;
      this.#glyphs.set(char, glyph);
    }
    if (glyph) glyph.region.isUsed = true;
    return glyph;
  }

  /** Letters that aren't in `known` are drawn again: so far they came from a fallback font. */
  forget(known: string): void {
    for (const char of this.#glyphs.keys()) if (!known.includes(char)) this.#glyphs.delete(char);
  }

  #draw(char: string): Glyph | undefined {
    const isColoured = isEmoji(char);
    // An outline applies to letters, not to emoji.
    if (isColoured && this.stroke) return undefined;
    let font = this.font(this.size);
    ruler.font = font;
    // Emoji are wider than letters, so they are drawn smaller.
    if (isColoured) ruler.font = font = this.font(this.size * Math.min(1, this.size / ruler.measureText(char).width));
    const box = ruler.measureText(char);
    const edge = Math.ceil(this.stroke) + 1;
    const left = Math.ceil(box.actualBoundingBoxLeft) + edge;
    const above = Math.ceil(box.actualBoundingBoxAscent) + edge;
    const width = left + Math.ceil(box.actualBoundingBoxRight) + edge;
    const height = above + Math.ceil(box.actualBoundingBoxDescent) + edge;
    const region = this.atlas.add(width, height, (context, x, y) => {
      context.font = font;
      // The colour of emoji in fonts that have no colours.
      context.fillStyle = context.strokeStyle = isColoured ? '#8a6a3c' : '#fff';
      context.lineJoin = 'round';
      context.lineWidth = this.stroke * 2;
      if (this.stroke) context.strokeText(char, x + left, y + above);
      context.fillText(char, x + left, y + above);
    });
    const unit = 1 / this.resolution;
    return { region, x: -left * unit, y: -above * unit, width: width * unit, height: height * unit, isColoured };
  }
}

/** Widest outline: a text from outside may ask for any width. */
const THICKEST = 16;

const ruler = document.createElement('canvas').getContext('2d')!;

/** Draws every letter once per size. All texts on the screen share these drawings. */
export class Glyphs {
  resolution = 1;
  /** Whether the fonts are loaded. */
  there = false;
  readonly #fonts = new Map<number, Letters>();

  constructor(readonly atlas: Atlas) {}

  letters(family: FontFamily, bold: boolean, size: number, outline: number): Letters {
    const line = Math.min(outline, THICKEST);
    const style = family === 'title' ? 0 : bold ? 1 : 2;
    const key = (size * 2 * THICKEST + line) * 3 + style;
    let letters = this.#fonts.get(key);
    if (!letters) {
      const font = (pixels: number) => `${style === 1 ? 700 : 400} ${pixels}px ${FONTS[family]}`;
      letters = new Letters(this.atlas, this.resolution, font, size * this.resolution, line * this.resolution);
      this.#fonts.set(key, letters);
    }
    return letters;
  }

  /** Draws letters before they are needed, a few at a time while the page is idle. */
  async prepare(looks: Sight['letters']): Promise<void> {
    for (const [look, text] of Object.entries(looks)) {
      const [family, weight, size, outline] = look.split(' ');
      for (let i = 0; i < text.length; i += 8) {
        do await idle();
        while (!this.there);
        const letters = this.letters(family as FontFamily, weight === '700', Number(size), Number(outline));
        for (const char of text.slice(i, i + 8)) letters.get(char);
      }
    }
  }

  /** For when more fonts are loaded; `known`: the letters that were there before. */
  forget(known: readonly FontLetters[]): void {
    for (const one of this.#fonts.values()) {
      const own = known.find(({ family, weight }) => one.font(0).startsWith(`${weight} 0px "${family}"`));
      one.forget(own?.letters ?? '');
    }
  }

  clear(): void {
    this.#fonts.clear();
  }
}
