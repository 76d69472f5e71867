import type { Stamp } from '#engine/picture/sheet';
import { look } from '#engine/picture/sprite';
import type { Swarm } from '#engine/picture/swarm';
import { type Flipbook, type Stand, type Strip, standing } from '#engine/skeleton/flipbook';
import { figure } from '#modes/formation/view/figure';
import type { Spot } from '#modes/formation/view/spells';

const CINNABAR = 0xe2442c;
/** Seconds until a fallen foe is gone. */
const FALLEN = 0.55;
const [plain, white] = [look('none'), look('flash')];

/** A foe, or a beast beside its hero. */
export class foefigure extends figure {
  #rest = 'wait';
  #now = '';
  #strip: Strip;
  #time = Math.random() * 2;
  /** Seconds that the present gesture goes on, and since he has fallen. */
  #left = 0;
  #fallen = 0;
  readonly #stand: Stand = { ...standing };

  constructor(
    readonly book: Flipbook,
    readonly scale: number,
    /** The colour of the outline of elites and bosses. */
    readonly rim: number | undefined,
    home: Spot,
    way: 1 | -1,
    full: number,
  ) {
    super(home, way, full, book.height * scale);
    this.#strip = book.strip('wait');
  }

  get isGone(): boolean {
    return this.#fallen > FALLEN;
  }

  override act(animation: string, seconds: number): void {
    this.#left = seconds;
    this.#play(animation);
  }
  override rest(animation: string): void {
    this.#rest = animation;
  }

  #play(animation: string): void {
    if (animation === this.#now) return;
    this.#now = animation;
    this.#strip = this.book.strip(animation);
    this.#time = animation === this.#rest ? Math.random() : 0;
  }

  override step(dt: number): void {
    super.step(dt);
    this.#time += dt;
    this.#left -= dt;
    if (this.isFallen) {
      this.#fallen += dt;
      this.#play('fail');
    } else if (this.#left <= 0) this.#play(this.#rest);
  }

  draw(ground: Swarm, crowd: Swarm, shadow: Stamp | undefined): void {
    const { scale, way, thrown } = this;
    const stand = this.#stand;
    const fade = Math.max(0, this.#fallen / FALLEN - 0.6) / 0.4;
    if (!this.isFallen) ground.put(shadow, this.x, this.home.y, this.height / 150, this.height / 190);
    stand.x = this.x - 13 * way * thrown;
    stand.y = this.y;
    stand.scaleX = way * scale * (1 + 0.07 * thrown);
    stand.scaleY = scale * (1 - 0.12 * thrown);
    stand.angle = 6 * thrown;
    stand.look = this.isFlashing && !this.isFallen ? white : plain;
    stand.rim = this.isFallen ? undefined : this.isThreat ? CINNABAR : (this.#strip.rim ?? this.rim);
    stand.alpha = 1 - fade;
    this.book.draw(crowd, this.#strip, this.#time, this.#now === this.#rest, stand);
  }
}
