/** Figure and size of a monster; `bodies.ts` has them all by `code`. */
export interface EnemyBody {
  /** Folder and name of its skeleton, `model/<model>`. */
  readonly model: string;
  /** px of the circle that others touch. */
  readonly radius: number;
}
