import type { baseentity } from '#battle/entity/baseentity';
import * as ailments from '#battle/scene/auras/ailments';
import type { Aura, AuraMaker } from '#battle/scene/auras/aura';
import * as boons from '#battle/scene/auras/boons';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { Sheet } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

export const makers: Readonly<Record<string, AuraMaker>> = { ...ailments, ...boons };

/** Half the width of a small foe, px. */
const SMALL = 30;

/** One picture of a row of `battleres`. */
interface Piece {
  readonly aura: Aura;
  /** Where, in shares of the bearer's width and height. */
  readonly at: readonly number[];
  readonly scale: number;
  /** Before the bearer, not behind it. */
  readonly isTop: boolean;
  /** Seconds until it comes: what lasts waits for what begins. */
  readonly delay: number;
}

/** What makes something last. */
type Cause = { readonly valid: boolean } | undefined;

interface Shown {
  readonly piece: Piece;
  cause: Cause;
  age: number;
}

const isOver = ({ piece: { aura }, cause, age }: Shown) => (aura.seconds ? age >= aura.seconds : !cause?.valid);

/** What buffs show on one fighter. */
export class Worn {
  readonly #shown: Shown[] = [];
  /** The colour that the bearer takes on, if any. */
  tint: number | undefined;
  isStill = false;

  constructor(readonly bearer: baseentity) {}

  /** What is there already goes on; what only begins something begins anew. */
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

  /** False: nothing is left. */
  step(dt: number): boolean {
    const shown = this.#shown;
    this.tint = undefined;
    this.isStill = false;
    let kept = 0;
    for (const one of shown) {
      one.age += dt;
      if (isOver(one)) continue;
      shown[kept++] = one;
      const { tint, isStill = false } = one.piece.aura;
      this.tint = tint ?? this.tint;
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

/** The table `battleres`: what buffs show on their bearers. */
export class auras {
  readonly #rows: ReadonlyMap<number, readonly Piece[]>;
  readonly #worn = new Map<baseentity, Worn>();

  constructor(sheet: Sheet) {
    const known = new Map(Object.entries(makers).map(([name, make]) => [name, make(sheet)]));
    this.#rows = new Map(clientdb.instance.rows('battleres').map((row) => [row.ID, piecesOf(row, known)]));
  }

  of(bearer: baseentity): Worn | undefined {
    return this.#worn.get(bearer);
  }

  show(bearer: baseentity, id: number, cause: Cause): void {
    const pieces = this.#rows.get(id);
    if (!pieces?.length) return;
    let worn = this.#worn.get(bearer);
    if (!worn) {
      worn = new Worn(bearer);
      this.#worn.set(bearer, worn);
    }
    worn.add(pieces, cause);
  }

  clear(bearer: baseentity, id: number, cause: Cause): void {
    this.#worn.get(bearer)?.remove(this.#rows.get(id) ?? [], cause);
  }

  step(dt: number): void {
    for (const [bearer, worn] of this.#worn) if (!worn.step(dt) || !bearer.valid) this.#worn.delete(bearer);
  }
}

function piecesOf(row: Row<'battleres'>, known: ReadonlyMap<string, Aura>): Piece[] {
  return (['topEft', 'btmEft'] as const).flatMap((side) => {
    const first = known.get(row[`${side}BeginRes`]);
    const lasting = known.get(row[`${side}Res`]);
    const piece = (aura: Aura, at: number[], scale: number, delay: number): Piece => ({
      ...{ aura, at, scale: scale || 1, delay },
      isTop: side === 'topEft',
    });
    return [
      ...(first ? [piece(first, row[`${side}Beginxy`], row[`${side}BeginScale`], 0)] : []),
      ...(lasting ? [piece(lasting, row[`${side}xy`], row[`${side}Scale`], first?.seconds ?? 0)] : []),
    ];
  });
}
