import type { baseentity } from '#battle/entity/baseentity';
import * as ailments from '#battle/scene/auras/ailments';
import type { Aura, AuraMaker } from '#battle/scene/auras/aura';
import * as boons from '#battle/scene/auras/boons';
import { type Cause, type Piece, worn } from '#battle/scene/auras/worn';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { Sheet } from '#engine/picture/sheet';

export const makers: Readonly<Record<string, AuraMaker>> = { ...ailments, ...boons };

/** The table `battleres`: what buffs show on their bearers. */
export class auras {
  readonly #rows: ReadonlyMap<number, readonly Piece[]>;
  readonly #worn = new Map<baseentity, worn>();

  constructor(sheet: Sheet) {
    const known = new Map(Object.entries(makers).map(([name, make]) => [name, make(sheet)]));
    this.#rows = new Map(clientdb.instance.rows('battleres').map((row) => [row.ID, piecesOf(row, known)]));
  }

  of(bearer: baseentity): worn | undefined {
    return this.#worn.get(bearer);
  }

  show(bearer: baseentity, id: number, cause: Cause): void {
    const pieces = this.#rows.get(id);
    if (!pieces?.length) return;
    const known = this.#worn.get(bearer) ?? new worn(bearer);
    this.#worn.set(bearer, known);
    known.add(pieces, cause);
  }

  clear(bearer: baseentity, id: number, cause: Cause): void {
    this.#worn.get(bearer)?.remove(this.#rows.get(id) ?? [], cause);
  }

  step(dt: number): void {
    for (const [bearer, its] of this.#worn) if (!its.step(dt) || !bearer.valid) this.#worn.delete(bearer);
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
