import type { Node } from '#engine/node';
import { fieldTypes, nested, node, type Place, part, sprite } from '#engine/prefab';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { ownLine } from '#main/ranking/ownline';
import type { arenaplayer } from '#modes/duels/arenaplayer';
import { arenaPlayer, arenaplayercell } from '#modes/duels/arenaplayercell';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The opponents whom the player may challenge, as figures around his own: three behind, two at his sides. */
export class rivalstage extends basecomponent {
  node_above!: Node;
  node_below!: Node;
  player_self!: arenaplayercell;

  show(
    above: readonly arenaplayer[],
    below: readonly arenaplayer[],
    own: Pick<arenaplayer, 'rank' | 'score'>,
    challenge: (rival: arenaplayer) => void,
  ): void {
    this.#seat(this.node_above, above, challenge);
    this.#seat(this.node_below, below, challenge);
    const worn = { weapon: features.weaponType(), fashion: features.fashion() };
    this.player_self.setData({ ...ownLine(), sex: playerdata.instance.getSex(), ...worn, ...own });
  }

  #seat({ children }: Node, rivals: readonly arenaplayer[], challenge: (rival: arenaplayer) => void): void {
    for (const [i, place] of children.entries()) {
      const rival = rivals[i];
      place.active = !!rival;
      if (rival) place.getComponent(arenaplayercell)!.setData(rival, () => challenge(rival));
    }
  }
}

fieldTypes.rivals = rivalstage;

/** Named `rivals_...` it fills the field of the same name. */
export const rivalStage = (name: string, place: Place = {}): Node =>
  nested(
    name,
    () =>
      node(
        'rivalstage',
        { with: part(rivalstage) },
        node(
          'node_above',
          {},
          arenaPlayer('player', 'above', [0, 112]),
          arenaPlayer('player', 'above', [-232, 76]),
          arenaPlayer('player', 'above', [232, 76]),
        ),
        node(
          'node_below',
          {},
          arenaPlayer('player', 'below', [-236, -366]),
          arenaPlayer('player', 'below', [236, -366]),
        ),
        sprite('', 'effect/pillar', { at: [0, -272], size: [230, 300], color: colour.straw, opacity: 60 }),
        arenaPlayer('player_self', 'own', [0, -392]),
      ),
    place,
  );
