import type { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import { fieldTypes, nested, node, type Place, part, sprite } from '#engine/prefab';
import { rowOf } from '#modes/formation/result/ends';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import { c_faceicon } from '#ui/icons/c_faceicon';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateFoe, type latemodel } from '#ui/skeletons/latemodel';

/** Who speaks for a side: a player's portrait, or the face of a foe. */
export class leaderface extends basecomponent {
  node_face!: Node;
  node_foe!: Node;
  node_figure!: Node;
  #model: latemodel | undefined;

  show(leader: soldiercfg): void {
    const { gear, role } = leader;
    this.node_face.active = !!gear;
    this.node_foe.active = !gear;
    if (gear) {
      const icon = this.node_face.getComponent(c_faceicon)!;
      icon.setData(role?.baseInfo.face, !role, role?.baseInfo.roleID, undefined, role?.baseInfo.frame);
      icon.setIconTouchEnabled(false);
      return;
    }
    const { spineCode } = rowOf(leader);
    this.#model ??= lateFoe(this.node_figure);
    this.node_figure.scale = spineCode.startsWith('boss') ? 0.62 : 1.9;
    this.#model.show(spineCode);
  }
}

fieldTypes.leader = leaderface;

/** The corners of a circle, for a picture that ends at its ring. */
export const circle = (radius: number) =>
  Array.from({ length: 28 }, (_, i) => {
    const angle = (i / 28) * 2 * Math.PI;
    return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) };
  });

/** Named `leader_...` it is bound; 100 wide. */
export const leaderFace = (name: string, place: Place): Node =>
  node(
    name,
    { ...place, with: part(leaderface) },
    nested('node_face', faceicon, { scale: 0.92 }),
    node(
      'node_foe',
      {},
      sprite('', 'ui/disc/6', { size: [98, 98] }),
      node('', { with: part(Clip, { shape: circle(44) }) }, node('node_figure', { at: [14, -62] })),
    ),
  );
