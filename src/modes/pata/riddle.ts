import type { Row } from '#data/tables/tables';

/** Somebody or something on a floor; its power is 0 once it is beaten or taken. */
export interface Figure {
  readonly kind: 'chest' | 'monster';
  /** A row of `patamonster`. */
  readonly id: number;
  power: number;
}

export type Outcome = 'rests' | 'takes' | 'wins' | 'loses';

const figures = (kind: Figure['kind'], ids: readonly number[], powers: readonly number[]): Figure[] =>
  ids.map((id, i) => ({ kind, id, power: powers[i] }));

/** Two towers: chests in the hero's own, monsters in the other. Each victory adds the loser's power to his. */
export class riddle {
  power: number;
  /** From the ground up; in his own tower the hero lives below the chests. */
  readonly chests: readonly Figure[];
  monsters: readonly Figure[];
  /** The figure on whose floor the hero stands; undefined on his own floor. */
  #at: Figure | undefined;

  constructor(row: Row<'patamapdata'>) {
    this.power = row.monsterPower1;
    this.chests = figures('chest', row.monsterID2, row.monsterPower2);
    this.monsters = figures('monster', row.monsterID3, row.monsterpower3);
  }

  get at(): Figure | undefined {
    return this.#at;
  }
  get isSolved(): boolean {
    return this.monsters.every(({ power }) => !power);
  }

  /** When the hero leaves a beaten floor for `to`, it falls in and is returned; the last two floors stay. */
  leave(to: Figure | undefined): Figure | undefined {
    const from = this.#at;
    if (from?.kind !== 'monster' || this.monsters.length < 3 || (to?.kind === 'monster' && !to.power)) return;
    this.monsters = this.monsters.filter((one) => one !== from);
    this.#at = undefined;
    return from;
  }

  /** The outcome when the hero gets to his own floor, a chest or a monster. A monster of equal power wins. */
  meet(to: Figure | undefined): Outcome {
    if (to?.kind === 'monster' && to.power >= this.power) return 'loses';
    const gain = to?.power ?? 0;
    this.#at = to;
    if (!to || !gain) return 'rests';
    this.power += gain;
    to.power = 0;
    return to.kind === 'chest' ? 'takes' : 'wins';
  }
}
