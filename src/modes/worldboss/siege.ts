import { EQUIP_WEAPON_TYPE, SEX_TYPE } from '#data/commondefine';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { fieldTypes, label, node, type Place, part, sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { hero, ON_FOOT, rolemodel } from '#main/rolemodel/rolemodel';
import type { WorldBossHit } from '#net/link/protocol';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import type { spinebase } from '#ui/skeletons/spinebase';
import { spinemanager } from '#ui/skeletons/spinemanager';

/** The boss's size, compared with that in battle. */
const SIZE = 3;
const GESTURE = 1;
const ROBES = 192_002;
/** Where they stand, and how large they are. */
const HEROES = [
  [-290, 28, 0.3],
  [-234, 6, 0.34],
  [-176, 32, 0.3],
  [-118, 2, 0.36],
] as const;
/** Seconds from one blow to the next, and until it lands. */
const BEAT = 1.9;
const LAND = 0.2;

/** The boss fills the place, and heroes at his feet strike him one after another, as players really did. */
export class siege extends basecomponent {
  node_boss!: Node;
  node_heroes!: Node;
  /** Called with each blow as it is shown. */
  struck: (hit: WorldBossHit) => void = () => {};
  #boss: spinebase | undefined;
  #hits: readonly WorldBossHit[] = [];
  #next = 0;
  #isAwake = true;

  override onLoad(): void {
    super.onLoad();
    for (const [i, one] of this.node_heroes.parts(rolemodel).entries()) {
      const sex = i % 3 ? SEX_TYPE.BOY : SEX_TYPE.GIRL;
      one.setData(ON_FOOT, sex, EQUIP_WEAPON_TYPE.TYPE_1, [ROBES + ((i + 1) % 4)]);
    }
    spinemanager.instance.createBoss('torch', (made) => {
      if (!made || !this.valid) return;
      this.#boss = this.node_boss.add(made);
      made.scaleX = -SIZE;
      made.scaleY = SIZE;
      this.#breathe();
    });
    this.schedule(() => this.#strike(), BEAT);
  }

  /** While the boss sleeps he is a shadow, and no heroes are there. */
  show(isAwake: boolean, hits: readonly WorldBossHit[]): void {
    this.#hits = hits;
    if (isAwake === this.#isAwake) return;
    this.#isAwake = this.node_heroes.active = isAwake;
    this.#breathe();
  }

  #breathe(): void {
    const skeleton = this.#boss?.getSkeleton();
    if (!skeleton) return;
    skeleton.play(0, 'wait', true);
    skeleton.paused = !this.#isAwake;
    skeleton.effect = this.#isAwake ? 'none' : 'far';
    skeleton.color = this.#isAwake ? 0xffffff : colour.night;
  }

  #strike(): void {
    if (!this.#isAwake || !this.#hits.length) return;
    const hit = this.#hits[this.#next % this.#hits.length];
    const one = this.node_heroes.children[this.#next++ % HEROES.length];
    one.getComponent(rolemodel)!.setAnimation(GESTURE, 'atk', false);
    this.struck(hit);
    this.once(() => this.#fly(one, hit.damage), LAND);
  }

  #fly(from: Node, damage: number): void {
    const at = [from.x + 90, from.y + 150] as const;
    const number = this.node.add(
      label('', commontool.instance.intToString(damage), {
        ...{ at, scale: 0.4, fontSize: 50, bold: true, color: colour.straw, outline: { color: colour.ink, width: 6 } },
      }),
    );
    tween(number)
      .to(0.18, { scale: 1 }, { ease: 'backOut' })
      .delay(0.5)
      .to(0.5, { y: at[1] + 90, opacity: 0 })
      .call(() => number.destroy())
      .start();
  }
}

fieldTypes.siege = siege;

/** Named `siege_...` it fills the field of the same name; its middle lies on the shore. */
export const siegeOf = (name: string, place: Place = {}): Node =>
  node(
    name,
    { ...place, with: part(siege) },
    sprite('', 'effect/shadow', { at: [40, 92], size: [660, 90] }),
    node('node_boss', { at: [26, 96] }),
    node('node_heroes', {}, ...HEROES.map(([x, y, scale]) => hero('', { at: [x, y], scale }))),
  );
