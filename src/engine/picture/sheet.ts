import { type SpriteFrame, spriteFrame } from '#engine/picture/spriteframe';

/** A letter, drawn white; `outline` is the width of the line around it, 0 for the letter itself. */
export interface Letter {
  readonly char: string;
  readonly fontSize: number;
  readonly outline: number;
}

/** A picture or letter that a `Swarm` can draw any number of times. */
export class Stamp {
  constructor(
    readonly source: SpriteFrame | Letter,
    /** The largest scale at which it is shown. */
    readonly stretch: number,
  ) {}
}

/** Pictures that are shown together. They share textures of their own, until their owner calls `free`. */
export class Sheet {
  readonly stamps: Stamp[] = [];
  /** False while some of them are being decoded. */
  isReady = true;
  /** Frees the textures; set by the renderer. */
  free = (): void => {};
  readonly #known = new Map<string, Stamp>();

  /** `finest`: most pixels per unit of the design. A low value is enough for soft pictures, and saves textures. */
  constructor(readonly finest = Number.POSITIVE_INFINITY) {}

  /** Call it before the picture is needed: decoding takes a while. */
  picture(path: string, stretch = 1): Stamp | undefined {
    const frame = spriteFrame(path);
    return frame && this.#stamp(`${stretch} ${path}`, frame, stretch);
  }

  letter(char: string, fontSize: number, outline = 0): Stamp {
    return this.#stamp(`${char} ${fontSize} ${outline}`, { char, fontSize, outline }, 1);
  }

  #stamp(key: string, source: Stamp['source'], stretch: number): Stamp {
    let stamp = this.#known.get(key);
    if (!stamp) {
      stamp = new Stamp(source, stretch);
      this.#known.set(key, stamp);
      this.stamps.push(stamp);
    }
    return stamp;
  }
}
