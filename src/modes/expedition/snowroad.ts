import { rolls } from '#art/lands/pens';
import { ROLE_ANIM_DEF } from '#data/commondefine';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { fieldTypes, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { hero, rolemodel } from '#main/rolemodel/rolemodel';
import { expeditioncell, ledge } from '#modes/expedition/expeditioncell';
import { STAGES } from '#modes/expedition/expeditionmanager';
import { pictures } from '#modes/expedition/pictures';
import type { ExpeditionRecord } from '#net/link/protocol';
import { colour, heading } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Where the road meets the sky, and how far below that the next stage lies. */
const HORIZON = 420;
const REACH = 460;
/** Factors from one stage to the next one behind it: for its distance from the horizon, and for its size. */
const FURTHER = { way: 0.33, size: 0.62 };
const NEAR = 1.2;
/** The hall's size before its gate, and the part of it that is seen from the foot of the mountain. */
const HALL = { near: 1.5, far: 0.3 };
/** px from the middle to each of a stage's two groups of foes. */
const ASIDE = 138;
/** How far the hero stands behind the next stage, in stages. */
const BEHIND = 0.5;
/** How many stages ahead can be seen. */
const SIGHT = 6;

/** Something beside the road. */
interface Sight {
  readonly node: Node;
  /** Counted in stages. */
  at: number;
  readonly x: number;
}

/** The road to the hall on the summit, as the hero sees it. */
export class snowroad extends basecomponent {
  node_hall!: Node;
  node_sights!: Node;
  node_hero!: Node;
  node_stage!: Node;
  text_stage!: Label;
  #sights: Sight[] = [];
  #cells = new Map<string, expeditioncell>();
  /** The records that it was built from. */
  #shown: readonly unknown[] = [];
  #hero!: Sight;
  #at = 0;
  #goal = -1;

  override onLoad(): void {
    super.onLoad();
    this.#hero = { node: this.node_hero, at: 0, x: 0 };
    this.#model.showPlayer();
  }

  /** Builds the foes of all stages, the last stage first: nearer ones are drawn over it. */
  show({ barrier, barrierID }: Readonly<ExpeditionRecord>): void {
    const shown = [barrier, barrierID];
    if (shown.every((one, i) => one === this.#shown[i])) return;
    this.#shown = shown;
    this.node_sights.destroyChildren();
    this.#sights = [];
    this.#cells.clear();
    const roll = rolls(3);
    for (let stage = STAGES + SIGHT; stage > 0; stage--) {
      for (const side of [-1, 1]) this.#add(sprite('', pictures.fir), stage + roll(), side * (250 + 130 * roll()));
      const lines = Object.entries(barrier[stage] ?? {});
      lines.forEach(([order, line], i) => {
        const cell = this.#add(ledge(), stage, (2 * i - lines.length + 1) * ASIDE).getComponent(expeditioncell)!;
        cell.setData({ stage, order: Number(order), line });
        this.#cells.set(`${stage} ${order}`, cell);
      });
    }
    this.#sights.push(this.#hero);
    this.text_stage.text = text(120036, barrierID + 1);
    this.node_stage.active = barrierID < STAGES;
    if (barrierID < STAGES) this.#sights.push({ node: this.node_stage, at: barrierID + 1, x: 0 });
    this.lookFrom(this.#at);
  }

  /** The hero walks to the place behind which `passed` stages lie. */
  walkTo(passed: number, seconds: number): void {
    // Called again for the same place, he walks on.
    if (passed === this.#goal) return;
    this.#goal = passed;
    const at = passed + 1 - BEHIND;
    stopTweens(this.node);
    if (seconds) this.#model.setAnimation(0, ROLE_ANIM_DEF.RUN, true);
    tween(this.#hero, this.node)
      .to(seconds, { at }, { ease: 'sineInOut', onStep: () => this.lookFrom(this.#at) })
      .call(() => this.#model.setAnimation(0, ROLE_ANIM_DEF.WAIT, true))
      .start();
  }

  get #model(): rolemodel {
    return this.node_hero.find('hero')!.getComponent(rolemodel)!;
  }

  cellAt(stage: number, order: string): expeditioncell | undefined {
    return this.#cells.get(`${stage} ${order}`);
  }

  /** Draws the road as the hero sees it after `passed` stages. */
  lookFrom(passed: number): void {
    this.#at = passed;
    this.node_hall.scale = HALL.near * HALL.far ** (1 - passed / STAGES);
    for (const { node, at, x } of this.#sights) {
      const ahead = at - passed - 1;
      node.active = ahead > -1 && ahead < SIGHT;
      if (!node.active) continue;
      const scale = NEAR * FURTHER.size ** ahead;
      node.setPosition(x * scale, HORIZON - REACH * FURTHER.way ** ahead);
      node.scale = scale;
      node.opacity = 255 * Math.min(1, 3 * (ahead + 1), SIGHT - ahead);
    }
  }

  #add(made: Node, at: number, x: number): Node {
    this.node_sights.add(made);
    this.#sights.push({ node: made, at, x });
    return made;
  }
}

fieldTypes.road = snowroad;

export const snowRoad = (name: string): Node =>
  node(
    name,
    { with: part(snowroad) },
    sprite('node_hall', pictures.hall, { at: [0, HORIZON - 20], anchor: [0.5, 0.04] }),
    sprite('', pictures.slope, { at: [0, HORIZON], anchor: [0.5, 1] }),
    node('node_sights'),
    node(
      'node_stage',
      {},
      sprite('', 'ui/title/ribbon', { at: [0, 142], size: [200, 58] }),
      heading('text_stage', '', { at: [0, 143], fontSize: 29, color: colour.straw }),
    ),
    node('node_hero', {}, hero('hero', { scale: 0.42 })),
  );
