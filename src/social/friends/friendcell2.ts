import type { Node } from '#engine/node';
import { node, part } from '#engine/prefab';
import { friendLine } from '#social/friends/friendline';
import type { Friend } from '#social/friends/friendmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { playerRow, playerrow } from '#ui/people/playerrow';

/** A player whom the servers recommend; his portrait shows his card. */
export class friendcell2 extends basecomponent {
  node_player!: Node;

  /** Without `ask` he was asked already. */
  setData(player: Friend, ask?: () => void): void {
    const action = ask && { text: 111008, press: ask };
    this.node_player.getComponent(playerrow)!.setData({ ...friendLine(player), action });
  }
}

export const friendCell2 = (): Node =>
  node('friendcell2', { size: [648, 104], with: part(friendcell2) }, playerRow('node_player', { room: 'action' }));
