import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { ownLine } from '#main/ranking/ownline';
import { arenamanager } from '#modes/arena/arenamanager';
import { arenaplayercell } from '#modes/arena/arenaplayercell';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { Server } from '#net/link/csdefmanager';
import { askForRole } from '#ui/people/askforrole';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/arena/arenachallengetip': arenachallengetip;
  }
}

const arena = arenamanager.instance;
const { ARENA_GET_ARENA_DATA, ARENA_REFRESH } = NET_EVT;

/** On the stage: whom the player may challenge, and whom he can beat. */
export class arenachallengetip extends basetip {
  node_above!: Node;
  node_below!: Node;
  player_self!: arenaplayercell;
  text_own!: Label;
  text_free!: Label;
  btn_refresh!: Button;
  btn_return!: Button;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_return, () => this.hide());
    this.onPress(this.btn_refresh, () => Server.Arena.refresh());
    this.redrawOn(ARENA_GET_ARENA_DATA, ARENA_REFRESH);
    Server.Arena.getArenaData();
  }

  /** After a repaired link others may hold these places. */
  override renew(): void {
    Server.Arena.getArenaData();
  }

  override redraw(): void {
    const { rank } = arena.getRank();
    const players = arena.getArenaPlayers();
    this.text_own.text = rank ? text(121061, rank) : '';
    this.text_free.text = text(148005) + arena.getFreeBattle();
    for (const [row, isAbove] of [
      [this.node_above, true],
      [this.node_below, false],
    ] as const) {
      const side = players.filter((one) => one.rank < rank === isAbove);
      for (const [i, place] of row.children.entries()) {
        place.active = !!side[i];
        if (side[i]) place.getComponent(arenaplayercell)!.setData(side[i], () => this.#challenge(side[i].roleID));
      }
    }
    const sex = playerdata.instance.getSex();
    const own = { ...ownLine(), sex, weapon: features.weaponType(), fashion: features.fashion(), rank };
    this.player_self.setData(own);
  }

  #challenge(roleID: number): void {
    if (arena.getFreeBattle() < 1) {
      tipsmanager.instance.refuse(text(203903));
      return;
    }
    askForRole(this, roleID, (role) => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleArena, role));
  }
}
