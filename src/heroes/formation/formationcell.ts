import { commondefine } from '#data/commondefine';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Control } from '#engine/touch/control';
import type { petdata } from '#heroes/hero/petdata';
import { playerdata } from '#main/player/playerdata';
import { hero, rolemodel } from '#main/rolemodel/rolemodel';
import { paperText } from '#ui/blocks';
import { starsOf } from '#ui/icons/starsof';
import { basecomponent } from '#ui/nodes/basecomponent';

const STARS = 5;
export const CELL = [186, 240] as const;

/** A hero of a team, to be moved. */
export class formationcell extends basecomponent {
  node_spine!: Node;
  node_stars!: Node;
  text_name!: Label;

  setData(pet: petdata): void {
    // Only the player's own hero can be in a team.
    const player = playerdata.instance;
    this.text_name.text = `${text(203847)}${player.getLevel()} ${player.getRoleName()}`;
    const { stars } = starsOf(pet, commondefine.T_PET);
    this.node_stars.children.forEach((star, i) => {
      star.active = i < stars;
    });
    this.node_spine.getComponent(rolemodel)!.showPlayer();
  }
}

export const formationCell = (): Node =>
  node(
    'formationcell',
    { size: CELL, with: [part(formationcell), new Control()] },
    sprite('', 'ui/row/chosen', { size: CELL }),
    hero('node_spine', { at: [0, -62], scale: 0.42 }),
    node(
      'node_stars',
      { at: [0, 100] },
      ...Array.from({ length: STARS }, (_, i) =>
        sprite('', 'ui/star/5', { at: [26 * (i - (STARS - 1) / 2), 0], size: [26, 26] }),
      ),
    ),
    paperText('text_name', '', { at: [0, -96], widest: 174, fontSize: 21, bold: true }),
  );
