import prefab from '#assets/res/prefab/gather/role';
import type { baseentity } from '#battle/entity/baseentity';
import type { role } from '#battle/role/role';
import { ROLE_ANIM_DEF, ROLE_STATUS } from '#data/commondefine';
import type { Node } from '#engine/node';
import { ProgressBar } from '#engine/picture/progressbar';
import { instantiate } from '#engine/prefab';
import { rolemodel } from '#main/rolemodel/rolemodel';

/** Seconds of a swing of the sword; blows that come sooner share it. */
const SWING = 0.46;
/** Seconds of the white flash of a hurt hero. */
const FLASH = 0.12;
const { WAIT, RUN, FAIL } = ROLE_ANIM_DEF;

/** A hero on the battle's ground, above everybody else: nobody loses sight of it. */
class Figure {
  readonly #model: rolemodel;
  readonly #life: ProgressBar;
  #animation = '';
  #flash = 0;
  #swing = 0;

  constructor(
    readonly hero: role,
    readonly node: Node,
  ) {
    this.#model = node.find('role_model')!.getComponent(rolemodel)!;
    this.#life = node.find('bar_hp')!.getComponent(ProgressBar)!;
    this.#model.showPlayer();
  }

  hurt(): void {
    this.#flash = FLASH;
    this.#model.customMaterial = 'flash';
  }

  attack(): void {
    if (this.#swing > 0) return;
    this.#swing = SWING;
    this.#model.setAnimation(1, 'atk', false);
  }

  step(dt: number): void {
    const { hero, node } = this;
    this.#swing -= dt;
    node.setPosition(hero.x, hero.y);
    this.#model.node.scaleX = hero.orient * Math.abs(this.#model.node.scaleY);
    this.#life.progress = hero.attrPart.curHp / hero.attrPart.hp;
    this.#life.active = !hero.isDead();
    const animation = hero.isDead() ? FAIL : hero.status === ROLE_STATUS.RUN ? RUN : WAIT;
    if (animation !== this.#animation) this.#model.setAnimation(0, animation, animation !== FAIL);
    this.#animation = animation;
    if (this.#flash <= 0) return;
    this.#flash -= dt;
    if (this.#flash <= 0) this.#model.customMaterial = 'none';
  }
}

export class heroes {
  readonly #figures = new Map<baseentity, Figure>();

  constructor(readonly layer: Node) {}

  add(hero: role): void {
    this.#figures.set(hero, new Figure(hero, this.layer.add(instantiate(prefab))));
  }

  hurt(hero: baseentity): void {
    this.#figures.get(hero)?.hurt();
  }

  attack(hero: baseentity): void {
    this.#figures.get(hero)?.attack();
  }

  step(dt: number): void {
    for (const figure of this.#figures.values()) figure.step(dt);
  }
}
