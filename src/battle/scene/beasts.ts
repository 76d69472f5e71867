import type { animal } from '#battle/role/animal';
import { ANIMAL_STATUS } from '#data/commondefine';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';
import { type Flipbook, type Stand, standing } from '#engine/skeleton/flipbook';

/** Scale of their figures, which are drawn for whole screens. */
export const BEAST_SCALE = 0.24;
/** Colour of the line around heroes' beasts. */
const JADE = 0x8fffdc;

/** The heroes' beasts, in front of the horde. */
export class beasts {
  readonly #beasts: { one: animal; book: Flipbook; time: number }[] = [];
  readonly #shadow: Stamp | undefined;
  readonly #stand: Stand = { ...standing, rim: JADE };

  constructor(
    sheet: Sheet,
    /** By their code. */
    readonly books: ReadonlyMap<string, Flipbook>,
  ) {
    this.#shadow = sheet.picture('effect/shadow');
  }

  add(one: animal): void {
    const book = this.books.get(one.record.code);
    if (book) this.#beasts.push({ one, book, time: 0 });
  }

  draw(ground: Swarm, crowd: Swarm, passed: number): void {
    for (const beast of this.#beasts) {
      const { one, book } = beast;
      if (one.isDead()) continue;
      beast.time += passed;
      ground.put(this.#shadow, one.x, one.y, 0.62);
      const stand = this.#stand;
      stand.x = one.x;
      stand.y = one.y;
      stand.scaleX = one.orient * BEAST_SCALE;
      stand.scaleY = BEAST_SCALE;
      book.draw(crowd, book.strip(one.status === ANIMAL_STATUS.WAIT ? 'wait' : 'run'), beast.time, true, stand);
    }
  }
}
