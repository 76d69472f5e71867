import { Component } from '#engine/component';
import { Change } from '#engine/node';
import { type SpriteFrame, spriteFrame } from '#engine/picture/spriteframe';

/** An effect on a picture's or skeleton's colours. `far` fades them towards `color`, like distant things in haze. */
export type Effect = 'none' | 'grey' | 'flash' | 'stone' | 'far';

/** The numbers by which the shader in `render/batcher.ts` knows the effects. */
const LOOKS: Record<Effect, number> = { none: 0, grey: 2, flash: 4, stone: 6, far: 8 };
const LIGHT = 16;

/** The number of an effect for the shader and for swarms; `light` adds the picture to the colours behind it. */
export function look(effect: Effect, light = false): number {
  return LOOKS[effect] + (light ? LIGHT : 0);
}

export class Sprite extends Component {
  #frame: SpriteFrame | null = null;
  #sliced: boolean | undefined;
  #color = 0xffffff;
  #effect: Effect = 'none';
  /** The node takes the picture's size. */
  trimmed = true;

  get frame(): SpriteFrame | null {
    return this.#frame;
  }
  set frame(frame: SpriteFrame | null) {
    const isNew = frame !== this.#frame;
    this.#frame = frame;
    this.fit();
    if (isNew) this.node?.mark(Change.look);
  }

  /** Shows the picture of a path at once; an unknown path leaves the old picture. */
  set picture(path: string) {
    const frame = spriteFrame(path);
    if (frame) this.frame = frame;
  }

  /** Whether stretching keeps the size of the edges; by default if the picture has a `slice`. */
  get sliced(): boolean {
    return this.#sliced ?? this.#frame?.slice !== undefined;
  }
  set sliced(value: boolean) {
    this.#sliced = value;
    this.node?.mark(Change.look);
  }

  get color(): number {
    return this.#color;
  }
  set color(value: number) {
    if (value === this.#color) return;
    this.#color = value;
    this.node?.mark(Change.look);
  }

  get effect(): Effect {
    return this.#effect;
  }
  set effect(value: Effect) {
    if (value === this.#effect) return;
    this.#effect = value;
    this.node?.mark(Change.look);
  }
  get grey(): boolean {
    return this.#effect === 'grey';
  }
  set grey(value: boolean) {
    this.effect = value ? 'grey' : 'none';
  }

  override onAttach(): void {
    this.fit();
  }

  fit(): void {
    if (this.trimmed && this.#frame?.width) this.node?.setSize(this.#frame.width, this.#frame.height);
  }
}
