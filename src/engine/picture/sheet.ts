import { type SpriteFrame, spriteFrame } from '#engine/picture/spriteframe';

/** A letter, drawn white; `outline` is the width of the line around it, 0 for the letter itself. */
export interface Letter {
  readonly char: string;
  readonly fontSize: number;
  readonly outline: number;
}

/** A picture or letter that swarms put wherever they want. */
export class Stamp {
  constructor(
    readonly source: SpriteFrame | Letter,
    /** The largest stretch that it is shown in. */
    readonly stretch: number,
  ) {}
}

/** Pictures that are seen together share textures of their own, until their owner frees them. */
export class Sheet {
  readonly stamps: Stamp[] = [];
  /** False while some of them are on their way to the screen. */
  isReady = true;
  /** Gives the room back; the drawing floor fills this in. */
  free = (): void => {};
  readonly #known = new Map<string, Stamp>();

  /** `finest`: pixels for one of the design at most, whatever the screen has; what is soft anyway keeps to one page. */
  constructor(readonly finest = Number.POSITIVE_INFINITY) {}

  /** Asked for in time, it costs no frame later. */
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
