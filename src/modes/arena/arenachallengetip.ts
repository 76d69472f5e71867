import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { arenamanager } from '#modes/arena/arenamanager';
import { challenge } from '#modes/duels/challenge';
import type { rivalstage } from '#modes/duels/rivalstage';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { Server } from '#net/link/csdefmanager';
import { askForRole } from '#ui/people/askforrole';
import { basetip } from '#ui/popups/basetip';
import type { triesleft } from '#ui/tries/triesleft';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/arena/arenachallengetip': arenachallengetip;
  }
}

const arena = arenamanager.instance;

/** The stage with the opponents whom the player may challenge, and his odds against each. */
export class arenachallengetip extends basetip {
  rivals_all!: rivalstage;
  text_own!: Label;
  tries_free!: triesleft;
  btn_refresh!: Button;
  btn_return!: Button;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_return, () => this.hide());
    this.onPress(this.btn_refresh, () => this.#replace(Server.Arena.refresh));
    this.renew();
  }

  /** While the link was down, others may have taken these places. */
  override renew(): void {
    this.#replace(Server.Arena.getArenaData);
  }

  #replace(send: () => boolean): void {
    arena.forgetRivals();
    this.redrawSoon();
    send();
  }

  override redraw(): void {
    const { rank } = arena.getRank();
    const players = arena.getArenaPlayers();
    this.text_own.text = rank ? text(121061, rank) : '';
    this.tries_free.show(arena.tries);
    const above = players.filter((one) => one.rank < arena.place);
    const below = players.filter((one) => one.rank > arena.place);
    this.rivals_all.show(above, below, { rank }, (rival) =>
      challenge(rival, players, arena.tries, () => this.#begin(rival.roleID)),
    );
  }

  #begin(roleID: number): void {
    askForRole(this, roleID, (role) => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleArena, role));
  }
}
