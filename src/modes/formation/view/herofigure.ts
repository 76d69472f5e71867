import { ROLE_ANIM_DEF } from '#data/commondefine';
import type { Node } from '#engine/node';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { figure } from '#modes/formation/view/figure';
import type { Spot } from '#modes/formation/view/spells';
import type { RoleDetail } from '#net/link/protocol';
import { playerOf } from '#ui/people/player';

const [WHITE, GOLD] = [0xfffdf0, 0xffd45e];
/** Height of a hero at scale 1. */
const HEIGHT = 380;

/** The player's hero, or another player's. */
export class herofigure extends figure {
  readonly #model: rolemodel;
  #animation = '';

  constructor(
    readonly node: Node,
    /** Another player's record. */
    role: RoleDetail | undefined,
    scale: number,
    home: Spot,
    way: 1 | -1,
    full: number,
  ) {
    super(home, way, full, HEIGHT * scale);
    this.#model = node.getComponent(rolemodel)!;
    node.scaleX = way * scale;
    node.scaleY = scale;
    if (role) {
      const { level, sex, weapon, fashion } = playerOf({ ...role.baseInfo, ...role });
      this.#model.setData(level, sex, weapon, fashion);
    } else this.#model.showPlayer();
    this.shine(false);
  }

  /** `isGolden`: during his art, or when his rage fills at once. */
  shine(isGolden: boolean): void {
    this.#model.rim = isGolden ? GOLD : WHITE;
  }

  override act(animation: string): void {
    this.#model.setAnimation(1, animation, false);
  }
  override rest(animation: string): void {
    if (animation === this.#animation) return;
    this.#animation = animation;
    this.#model.setAnimation(0, animation, animation !== ROLE_ANIM_DEF.FAIL);
  }

  override step(dt: number): void {
    super.step(dt);
    if (this.isFallen) this.rest(ROLE_ANIM_DEF.FAIL);
    this.node.setPosition(this.x - 10 * this.way * this.thrown, this.y);
    const material = this.isFlashing && !this.isFallen ? 'flash' : 'none';
    if (this.#model.customMaterial !== material) this.#model.customMaterial = material;
  }
}
