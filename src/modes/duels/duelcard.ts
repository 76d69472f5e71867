import { button } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { hero, ON_FOOT, rolemodel } from '#main/rolemodel/rolemodel';
import { colour, heading, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { type clock, clockPill } from '#ui/rewards/clock';
import redpoint from '#ui/systems/c_redpoint.prefab';

/** Sex, weapon, robe, and where they stand. */
type Duellist = readonly [sex: number, weapon: number, robe: number, x: number];

export interface DuelCard {
  /** Number of its system. */
  readonly system: number;
  readonly title: number;
  readonly picture: string;
  readonly duellists: readonly Duellist[];
}

const [LEFT, FLOOR] = [-308, -112];
/** Those who stand right of this x face left, so that nobody turns his back on the others. */
const MIDDLE = 190;

/** A window into the place of a battle against players: who fights there, and how far the player has come. */
export class duelcard extends basecomponent {
  img_place!: Sprite;
  node_people!: Node;
  text_rank!: Label;
  text_power!: Label;
  clock_season!: clock;
  node_lock!: Node;
  text_lock!: Label;
  duellists: readonly Duellist[] = [];

  override onLoad(): void {
    super.onLoad();
    for (const [i, [sex, weapon, robe]] of this.duellists.entries()) {
      this.node_people.children[i].getComponent(rolemodel)!.setData(ON_FOOT, sex, weapon, [robe]);
    }
  }

  /** `lock` says when it opens; it is empty once it is open. */
  show(lock: string, rank: string, power: string, season?: () => string): void {
    this.img_place.grey = !!lock;
    this.node_people.active = !lock;
    this.node_lock.active = !!lock;
    this.text_lock.text = lock;
    this.text_rank.text = lock ? '' : rank;
    this.text_power.text = lock ? '' : power;
    this.clock_season.node.active = !lock && !!season?.();
    if (season) this.clock_season.show(season);
  }
}

export const duelCard = ({ system, title, picture, duellists }: DuelCard): Node =>
  button(
    `btn_${system}`,
    { size: [676, 300], with: part(duelcard, { duellists }) },
    sprite('img_place', picture),
    node(
      'node_people',
      {},
      ...duellists.map(([, , , x]) => {
        const one = hero('', { at: [x, FLOOR], scale: 0.78 });
        if (x > MIDDLE) one.scaleX *= -1;
        return one;
      }),
    ),
    heading('', title, { at: [LEFT, 92], anchor: [0, 0.5], fontSize: 48, color: colour.straw }),
    nightText('text_rank', '', { at: [LEFT, 32], anchor: [0, 0.5], fontSize: 28, bold: true }),
    nightText('text_power', '', { at: [LEFT, -8], anchor: [0, 0.5], fontSize: 25 }),
    clockPill('clock_season', { at: [LEFT + 170, -102], width: 346 }),
    node(
      'node_lock',
      { at: [LEFT, 28], active: false },
      sprite('', 'ui/mark/lock', { at: [16, 1], size: [34, 34] }),
      nightText('text_lock', '', { at: [42, 0], anchor: [0, 0.5], fontSize: 26, bold: true }),
    ),
    nested('c_redpoint', redpoint, { at: [322, 134], active: false }),
  );
