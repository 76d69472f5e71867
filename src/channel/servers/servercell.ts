import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { logindata } from '#net/account/logindata';
import type { GameServerEntry } from '#net/account/loginreplies';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showState } from './serverstate';

/** A game server with the player's role on it. */
export class servercell extends basecomponent {
  btn_server!: Button;
  text_sername!: Label;
  text_userName!: Label;
  img_role!: Sprite;
  node_state!: Node;
  node_new!: Node;

  fill(server: GameServerEntry, choose: () => void): void {
    const role = logindata.instance.getRole_list()[server.gameID];
    this.text_sername.text = `${text(204012, server.gameID)}  ${server.name}`;
    this.text_userName.text = role ? text(102043, role.level) : '';
    this.img_role.active = !!role;
    this.node_new.active = server.isNewState === 1;
    showState(this.node_state, server);
    this.onPress(this.btn_server, choose);
  }
}
