import { FASHION_TYPE } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import { fieldTypes, nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { playerdata } from '#main/player/playerdata';
import { hero, ON_FOOT, rolemodel } from '#main/rolemodel/rolemodel';
import { colour, heading, nightText } from '#ui/blocks';
import { lantern } from '#ui/growth/moongate';
import { recordOf } from '#ui/icons/recordof';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateBeast, type latemodel } from '#ui/skeletons/latemodel';

/** A hero of this level can wear everything. */
const GROWN = 200;

/** The hero or beast that presents a gift, in front of an evening sky. */
export class giver extends basecomponent {
  node_hero!: Node;
  node_beast!: Node;
  text_best!: Label;
  #beast!: latemodel;
  /** The object that is shown; 0: none yet. */
  #best: number | undefined = 0;

  override onLoad(): void {
    this.#beast = lateBeast(this.node_beast);
  }

  /** Shows the hero with the best object of a gift; he wears it if he can. */
  show(best: number | undefined): void {
    // Dressing him again would make him flicker.
    if (best === this.#best) return;
    this.#best = best;
    this.text_best.text = best ? (recordOf(best)?.getBase().name ?? '') : '';
    const model = this.node_hero.getComponent(rolemodel)!;
    model.setData(ON_FOOT, playerdata.instance.getSex(), 1, []);
    const worn = clientdb.instance.find('fashion', { costItem: best });
    // A mount needs room in front of its rider.
    this.node_hero.x = worn?.type1 === FASHION_TYPE.MOUNT ? 50 : 150;
    if (worn) model.updateFashionByType(worn.type1, worn.ID, GROWN);
  }

  /** Shows a beast instead of the hero. */
  showBeast({ name, code2 }: Row<'animalinfo'>): void {
    this.text_best.text = name;
    this.node_hero.active = false;
    this.#beast.show(code2);
  }
}

fieldTypes.giver = giver;

const [WIDTH, HEIGHT] = [640, 500];

/** 640 by 500; a node named `giver_...` fills the field of the same name. `words`: two lines of large text. */
export const giverWindow = (name: string, words: readonly [string, string], at: readonly [number, number]): Node =>
  nested(
    name,
    () =>
      node(
        'giver',
        { size: [WIDTH, HEIGHT], with: [part(giver), part(Clip)] },
        sprite('', 'ui/scene/login', { at: [126, -96], scale: 1.24 }),
        sprite('', 'effect/rays', { at: [150, 20], size: [800, 800], color: colour.straw, opacity: 130 }),
        lantern(-66, 226, 0.9),
        lantern(-278, 240, 0.6),
        hero('node_hero', { at: [150, -216], scale: 1.1 }),
        node('node_beast', { at: [112, -170], scale: 1.15 }),
        ...words.map((word, i) =>
          heading('', word, { at: [-290, 130 - 92 * i], anchor: [0, 0.5], fontSize: 84, color: colour.straw }),
        ),
        sprite('', 'ui/tag/7', { at: [-206, -42], size: [172, 44] }),
        nightText('text_best', '', { at: [-206, -41], size: [156, 34], fontSize: 27, bold: true }),
      ),
    { at },
  );
