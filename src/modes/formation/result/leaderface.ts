import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, nested, node, type Place, part, sprite } from '#engine/prefab';
import { faceOf } from '#modes/formation/foes';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import { c_faceicon } from '#ui/icons/c_faceicon';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The face of a side: a player's portrait, or the head of a foe. */
export class leaderface extends basecomponent {
  node_player!: Node;
  node_foe!: Node;
  img_foe!: Sprite;

  /** A fallen leader is grey. */
  show(leader: soldiercfg, isFallen = false): void {
    const { gear, role } = leader;
    this.node_player.active = !!gear;
    this.node_foe.active = !gear;
    if (gear) {
      const icon = this.node_player.getComponent(c_faceicon)!;
      icon.setData(role?.baseInfo.face, !role, role?.baseInfo.roleID, undefined, role?.baseInfo.frame);
      icon.setIconTouchEnabled(false);
      icon.gray(isFallen);
    } else this.img_foe.picture = faceOf(leader);
  }
}

fieldTypes.leader = leaderface;

/** Named `leader_...` it fills the field of the same name; 100 wide. */
export const leaderFace = (name: string, place: Place): Node =>
  node(
    name,
    { ...place, with: part(leaderface) },
    nested('node_player', faceicon, { scale: 0.92 }),
    sprite('node_foe', 'ui/disc/6', { size: [98, 98] }, sprite('img_foe', '', { size: [90, 90] })),
  );
