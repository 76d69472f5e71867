import type { baseentity } from '#battle/entity/baseentity';
import type { Aura } from '#battle/scene/auras/aura';
import type { Swarm } from '#engine/picture/swarm';

/** Half the width of a small foe, px. */
const SMALL = 30;

/** One picture of a row of `battleres`. */
export interface Piece {
  readonly aura: Aura;
  /** Where, in shares of the bearer's width and height. */
  readonly at: readonly number[];
  readonly scale: number;
  /** In front of the bearer, not behind it. */
  readonly isTop: boolean;
  /** Seconds until it appears: a lasting picture waits for the one before it. */
  readonly delay: number;
}

/** A lasting picture is shown as long as its cause is valid. */
export type Cause = { readonly valid: boolean } | undefined;

interface Shown {
  readonly piece: Piece;
  cause: Cause;
  age: number;
}

const isOver = ({ piece: { aura }, cause, age }: Shown) => (aura.seconds ? age >= aura.seconds : !cause?.valid);

/** What buffs show on one fighter. */
export class worn {
  readonly #shown: Shown[] = [];
  /** The colours that the bearer and the line around it take on, if any. */
  tint: number | undefined;
  rim: number | undefined;
  isStill = false;

  constructor(readonly bearer: baseentity) {}

  /** A lasting picture that is already there goes on; one with `seconds` starts again. */
  add(pieces: readonly Piece[], cause: Cause): void {
    for (const piece of pieces) {
      const old = this.#shown.find((one) => one.piece === piece);
      if (!old) this.#shown.push({ piece, cause, age: -piece.delay });
      else Object.assign(old, { cause, age: piece.aura.seconds ? 0 : old.age });
    }
  }

  remove(pieces: readonly Piece[], cause: Cause): void {
    for (const one of this.#shown) if (one.cause === cause && pieces.includes(one.piece)) one.cause = undefined;
  }

  /** Returns false when nothing is left. */
  step(dt: number): boolean {
    const shown = this.#shown;
    this.tint = this.rim = undefined;
    this.isStill = false;
    let kept = 0;
    for (const one of shown) {
      one.age += dt;
      if (isOver(one)) continue;
      shown[kept++] = one;
      const { tint, rim, isStill = false } = one.piece.aura;
      this.tint = tint ?? this.tint;
      this.rim = rim ?? this.rim;
      this.isStill ||= isStill;
    }
    shown.length = kept;
    return kept > 0;
  }

  draw(swarm: Swarm, isTop: boolean): void {
    const { bearer } = this;
    const { x, y, width, height, radius } = bearer;
    for (const { piece, age } of this.#shown) {
      const { aura, at, scale } = piece;
      if (piece.isTop !== isTop || age < 0) continue;
      aura.draw(swarm, x + width * (at[0] - 0.5), y + height * at[1], (scale * radius) / SMALL, age, bearer);
    }
  }
}
