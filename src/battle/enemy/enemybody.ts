/** What a monster is made of, by its `code`: `bodies.ts` holds them all. */
export interface EnemyBody {
  /** Folder and name of its skeleton, `model/<model>`. */
  readonly model: string;
  /** Of the circle that others touch. */
  readonly radius: number;
}
