import type { baseentity } from '#battle/entity/baseentity';
import type { role } from '#battle/role/role';
import prefab from '#battle/role/role.prefab';
import type { auras } from '#battle/scene/auras/auras';
import { ROLE_ANIM_DEF, ROLE_STATUS } from '#data/commondefine';
import type { Node } from '#engine/node';
import { ProgressBar } from '#engine/picture/progressbar';
import type { Swarm } from '#engine/picture/swarm';
import { instantiate } from '#engine/prefab';
import { Label } from '#engine/text/label';
import { rolemodel } from '#main/rolemodel/rolemodel';

/** Seconds of a swing of the sword; blows that come sooner share it. */
const SWING = 0.46;
/** The line around heroes, which tells them from everybody else. */
const WHITE = 0xfffdf0;
/** Seconds of the white flash of a hurt hero, and to the next one. */
const FLASH = 0.12;
const CALM = 0.3;
const { WAIT, RUN, FAIL } = ROLE_ANIM_DEF;

/** A hero, drawn above everybody else so that he can always be seen. */
class Figure {
  readonly #model: rolemodel;
  readonly #life: ProgressBar;
  readonly #arrow: Node;
  #animation = '';
  #flash = 0;
  #swing = 0;

  constructor(
    readonly hero: role,
    readonly node: Node,
  ) {
    this.#model = node.find('role_model')!.getComponent(rolemodel)!;
    this.#life = node.find('bar_hp')!.getComponent(ProgressBar)!;
    this.#arrow = node.find('node_arrow')!;
    this.#model.rim = WHITE;
    const { look, name = '' } = hero.record;
    if (look) this.#model.setData(...look);
    else this.#model.showPlayer();
    node.find('text_name')!.getComponent(Label)!.text = name;
  }

  /** At most one flash in `CALM` seconds: in a crowd he would flash all the time. */
  hurt(): void {
    if (this.#flash < -CALM) this.#flash = FLASH;
  }

  attack(): void {
    if (this.#swing > 0) return;
    this.#swing = SWING;
    this.#model.setAnimation(1, 'atk', false);
  }

  /** `isStone`: it can't move. */
  step(dt: number, isStone: boolean): void {
    const { hero, node } = this;
    this.#swing -= dt;
    node.setPosition(hero.x, hero.y);
    this.#model.node.scaleX = hero.orient * Math.abs(this.#model.node.scaleY);
    this.#life.progress = hero.attrPart.curHp / hero.attrPart.hp;
    this.#life.active = !hero.isDead();
    this.#arrow.active = hero.isOwn && !hero.isDead() && !hero.battle.state.result;
    this.#arrow.angle = hero.angle;
    const animation = hero.isDead() ? FAIL : hero.status === ROLE_STATUS.RUN && !hero.battle.state.result ? RUN : WAIT;
    if (animation !== this.#animation) this.#model.setAnimation(0, animation, animation !== FAIL);
    this.#animation = animation;
    const material = this.#flash > 0 ? 'flash' : isStone ? 'stone' : 'none';
    if (this.#model.customMaterial !== material) this.#model.customMaterial = material;
    this.#flash -= dt;
  }
}

export class heroes {
  readonly #figures = new Map<baseentity, Figure>();

  constructor(
    readonly layer: Node,
    readonly auras: auras,
  ) {}

  add(hero: role): void {
    this.#figures.set(hero, new Figure(hero, this.layer.add(instantiate(prefab))));
  }

  hurt(hero: baseentity): void {
    this.#figures.get(hero)?.hurt();
  }

  attack(hero: baseentity): void {
    this.#figures.get(hero)?.attack();
  }

  /** `behind` and `before`: the layers below and above the heroes. */
  step(dt: number, behind: Swarm, before: Swarm): void {
    for (const figure of this.#figures.values()) {
      const worn = figure.hero.isDead() ? undefined : this.auras.of(figure.hero);
      figure.step(dt, worn?.isStill === true);
      worn?.draw(behind, false);
      worn?.draw(before, true);
    }
  }
}
