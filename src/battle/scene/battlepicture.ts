import { bullet } from '#battle/bullet/bullet';
import { enemy } from '#battle/enemy/enemy';
import type { baseentity } from '#battle/entity/baseentity';
import { role } from '#battle/role/role';
import { drops } from '#battle/scene/drops';
import { foes } from '#battle/scene/foes';
import { ground } from '#battle/scene/ground';
import { heroes } from '#battle/scene/heroes';
import { numbers } from '#battle/scene/numbers';
import { shots } from '#battle/scene/shots';
import { sparks } from '#battle/scene/sparks';
import { warnings } from '#battle/scene/warnings';
import { eftsystem } from '#battle/world/eftsystem';
import type { gathercomponent } from '#battle/world/gathercomponent';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { GATHER_LABEL_TYPE } from '#battle/world/gatherdefine';
import type { Node } from '#engine/node';
import type { Sheet } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';
import type { Flipbook } from '#engine/skeleton/flipbook';
import { audiomanager } from '#ui/sound/audiomanager';

/** From the ground up. Between crowd and air lies a veil that keeps the horde quiet. */
export interface Layers {
  /** The map's tiles. */
  readonly land: Swarm;
  /** Ground skills, blows to come, drops, shadows. */
  readonly marks: Swarm;
  readonly crowd: Swarm;
  /** What skills throw, and what it does. */
  readonly air: Swarm;
  readonly heroes: Node;
  readonly labels: Swarm;
}

/** Shows and sounds what happens in a battle. */
export class battlepicture extends eftsystem {
  readonly #ground: ground;
  readonly #warnings: warnings;
  readonly #drops: drops;
  readonly #foes: foes;
  readonly #shots: shots;
  readonly #sparks: sparks;
  readonly #heroes: heroes;
  readonly #numbers: numbers;
  readonly #splashes;

  constructor(
    { mapsystem, bulletsystem, itemsystem }: gathercontrol,
    readonly layers: Layers,
    sheet: Sheet,
    books: ReadonlyMap<string, Flipbook>,
  ) {
    super();
    this.#ground = new ground(mapsystem, layers.land.sheet);
    this.#warnings = new warnings(bulletsystem, sheet);
    this.#drops = new drops(itemsystem, sheet);
    this.#foes = new foes(sheet, books);
    this.#shots = new shots(sheet);
    this.#sparks = new sparks(sheet);
    this.#heroes = new heroes(layers.heroes);
    this.#numbers = new numbers(sheet);
    this.#splashes = [0, 1, 2].map((i) =>
      this.#sparks.plan(`splash/${i}`, { tint: 0x1b2838, life: 0.5, from: 0.5, to: 0.9, alpha: 0.7 }),
    );
  }

  /** After so many seconds of battle time. */
  draw(dt: number): void {
    const { land, marks, crowd, air, labels } = this.layers;
    for (const layer of [land, marks, crowd, air, labels]) layer.clear();
    this.#ground.draw(land);
    this.#shots.draw(marks, air, dt);
    this.#warnings.draw(marks);
    this.#drops.draw(marks, dt);
    this.#foes.draw(marks, crowd, dt);
    this.#sparks.draw(air, dt);
    this.#heroes.step(dt);
    this.#numbers.draw(labels, dt);
    for (const layer of [land, marks, crowd, air, labels]) layer.show();
  }

  // --- what the battle tells

  override come(thing: gathercomponent): void {
    if (thing instanceof enemy) this.#foes.add(thing);
    else if (thing instanceof bullet) this.#shots.add(thing);
    else if (thing instanceof role) this.#heroes.add(thing);
  }

  override flyLabel(entity: baseentity, style: GATHER_LABEL_TYPE, value: number): void {
    this.#numbers.fly(entity, style, value);
    if (style === GATHER_LABEL_TYPE.CURE) return;
    if (entity instanceof role) this.#heroes.hurt(entity);
    else this.#foes.hurt(entity);
  }

  override createDeadEft(x: number, y: number): void {
    const splash = this.#splashes[Math.floor(Math.random() * this.#splashes.length)];
    this.#sparks.add(splash, x, y + 16, 0, Math.random() * 360);
  }

  override playGatherEffect(path: string): void {
    audiomanager.instance.playGatherEffect(path);
  }
}
