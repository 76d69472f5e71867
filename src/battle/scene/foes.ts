import type { enemy } from '#battle/enemy/enemy';
import type { baseentity } from '#battle/entity/baseentity';
import { gathermanager } from '#battle/entry/gathermanager';
import type { auras } from '#battle/scene/auras/auras';
import type { worn } from '#battle/scene/auras/worn';
import { ENEMY_STATUS, ENEMY_TYPE } from '#data/commondefine';
import { lengthOf } from '#engine/angles';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import { look } from '#engine/picture/sprite';
import type { Swarm } from '#engine/picture/swarm';
import { type Flipbook, type Stand, type Strip, standing } from '#engine/skeleton/flipbook';

const { RUN, ATK, DIE, MISS } = ENEMY_STATUS;

/** Seconds of a recoil, and of its white flash. */
const RECOIL = 0.16;
const FLASH = 0.1;
/** Seconds between two recoils of an elite or a boss, whom many skills strike at once. */
const CALM = 0.3;
/** px a second at which the others fall around a fallen boss, and seconds that they lie. */
const WAVE = 700;
const FALLEN = 0.5;
/** Line around elites and bosses. */
const GOLD = 0xf0b04a;

const [plain, white, dyed] = [look('none'), look('flash'), look('far')];

/** How a monster is shown. */
class Figure {
  strip: Strip;
  animation = 'run';
  time = Math.random() * 2;
  /** Seconds of the recoil that are left; below 0, since it ended. */
  recoil = 0;
  /** Seconds until it falls with its boss. */
  fall = Number.POSITIVE_INFINITY;

  constructor(
    readonly monster: enemy,
    readonly book: Flipbook,
    readonly scale: number,
  ) {
    this.strip = book.strip(this.animation);
  }

  play(animation: string): void {
    if (animation === this.animation) return;
    this.animation = animation;
    this.strip = this.book.strip(animation);
    this.time = 0;
  }
}

/** The monsters, drawn from the furthest back to the nearest. */
export class foes {
  readonly #figures: Figure[] = [];
  readonly #byMonster = new Map<baseentity, Figure>();
  readonly #shadow: Stamp | undefined;
  #fallen: (monster: enemy) => void = () => {};
  readonly #stand: Stand = { ...standing };

  constructor(
    sheet: Sheet,
    /** By the code of their row. */
    readonly books: ReadonlyMap<string, Flipbook>,
    readonly auras: auras,
  ) {
    this.#shadow = sheet.picture('effect/shadow');
  }

  add(monster: enemy): void {
    const { row, body } = monster.data;
    const book = this.books.get(row.code);
    if (!book) return;
    const figure = new Figure(monster, book, monster.radius / body.radius);
    this.#figures.push(figure);
    this.#byMonster.set(monster, figure);
  }

  /** Flashes and is thrown back. */
  hurt(monster: baseentity): void {
    const figure = this.#byMonster.get(monster);
    if (!figure) return;
    const rested = figure.monster.rank > ENEMY_TYPE.小怪 ? -CALM : RECOIL - FLASH;
    if (figure.recoil < rested) figure.recoil = RECOIL;
  }

  /** All fall, the nearest to a point first. */
  fallFrom(x: number, y: number, fallen: (monster: enemy) => void): void {
    this.#fallen = fallen;
    for (const figure of this.#figures) figure.fall = lengthOf(figure.monster.x - x, figure.monster.y - y) / WAVE;
  }

  /** `passed`: seconds of battle time. After a victory it stands still, but monsters go on falling. */
  draw(ground: Swarm, crowd: Swarm, passed: number, dt: number): void {
    this.#sort();
    for (const figure of this.#figures) {
      const { monster } = figure;
      if (monster.isWaitCreate) continue;
      const isStanding = figure.fall > 0;
      figure.fall -= dt;
      if (isStanding && figure.fall <= 0) {
        figure.play('fail');
        if (monster.status !== DIE) this.#fallen(monster);
      }
      const its = monster.status === DIE ? undefined : this.auras.of(monster);
      if (!its?.isStill) figure.time += figure.fall > 0 ? passed : dt;
      figure.recoil -= dt;
      if (figure.fall < -FALLEN) continue;
      const width = monster.status === DIE || figure.fall <= 0 ? 0 : monster.radius / 40;
      ground.put(this.#shadow, monster.x, monster.y, width, width);
      its?.draw(crowd, false);
      this.#draw(crowd, figure, its);
      its?.draw(crowd, true);
    }
  }

  #draw(crowd: Swarm, figure: Figure, { tint, rim }: Partial<worn> = {}): void {
    const { monster, book, scale, recoil, strip } = figure;
    const { status, orient } = monster;
    const isFallen = status === DIE || figure.fall <= 0;
    if (isFallen) figure.play('fail');
    else if (status === ATK) figure.play(monster.isWindingUp ? 'windup' : 'atk');
    else figure.play(status === RUN || status === MISS ? 'run' : 'wait');
    const back = recoil > 0 ? Math.sin((recoil / RECOIL) * Math.PI) : 0;
    const stand = this.#stand;
    stand.x = monster.x - orient * 7 * back;
    stand.y = monster.y;
    stand.scaleX = orient * scale * (1 + 0.08 * back);
    stand.scaleY = scale * (1 - 0.14 * back);
    stand.angle = 5 * back;
    const isFlashing = recoil > RECOIL - FLASH && !isFallen && !gathermanager.instance.isCutModel;
    stand.look = isFlashing ? white : tint ? dyed : plain;
    stand.tint = tint ?? 0xffffff;
    stand.rim = rim ?? (monster.rank > ENEMY_TYPE.小怪 && !isFallen ? (strip.rim ?? GOLD) : undefined);
    book.draw(crowd, figure.strip, figure.time, status !== ATK && !isFallen, stand);
  }

  /** Removes monsters that are gone and sorts the rest; few change places from one frame to the next. */
  #sort(): void {
    const figures = this.#figures;
    let kept = 0;
    for (const one of figures) {
      if (!one.monster.valid) {
        this.#byMonster.delete(one.monster);
        continue;
      }
      let at = kept++;
      for (; at > 0 && figures[at - 1].monster.y < one.monster.y; at--) figures[at] = figures[at - 1];
      figures[at] = one;
    }
    figures.length = kept;
  }
}
