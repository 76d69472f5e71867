import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { requests } from '#data/requests';
import type { Node } from '#engine/node';
import { petmanager } from '#heroes/hero/petmanager';
import { EXCHANGE, type ownleads } from '#modes/onlinebattle/leads';
import { copyOf, keysOf, onlinebattlemanager, TEAMS, teamOf } from '#modes/onlinebattle/onlinebattlemanager';
import { onlinebattleteamcell } from '#modes/onlinebattle/onlinebattleteamcell';
import { refusePlace } from '#modes/onlinebattle/teamplace';
import { Server } from '#net/link/csdefmanager';
import type { Formation } from '#net/link/protocol';
import { dragToSwap } from '#ui/nodes/dragswap';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onlinebattle/onlinebattleteamtip': onlinebattleteamtip;
  }
}

const online = onlinebattlemanager.instance;
const tips = tipsmanager.instance;

/** The three teams of the online battle: who stands where, and what leads each bout. They are saved when it closes. */
export class onlinebattleteamtip extends basetip {
  node_cells!: Node;
  leads_own!: ownleads;
  /** The player works on a copy, until the servers have taken it. */
  readonly #formation: Formation = copyOf(online.getFormationDB());
  #chosen: number | undefined;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    // Only the first press saves: a second one closes it even if no answer comes.
    this.frame!.setCloseFunction(() => {
      Server.OnlineBattle.justFormation(this.#formation);
      Server.OnlineBattle.query();
    });
    this.addEvt(NET_EVT.OB_JUST_FORMATION, () => {
      // The servers may send nothing but this answer.
      online.setFormationDB(this.#formation);
      this.hide();
    });
    this.redrawOn(UI_EVT.OB_UPDATE_FORMATION);
    const icons = this.#cells.flatMap((cell) => cell.getIcons().map(({ node }) => node));
    dragToSwap(icons, { isFree: (i) => this.#isFree(i + 1), swap: (i, other) => this.#move(i + 1, other + 1) });
  }

  get #cells(): onlinebattleteamcell[] {
    return this.node_cells.parts(onlinebattleteamcell);
  }

  override redraw(): void {
    for (const [i, cell] of this.#cells.entries()) {
      const team = TEAMS[i];
      cell.setData(
        team,
        this.#formation,
        (key) => this.#press(key),
        () => this.#sort(team),
      );
      cell.showSort(this.#chosen, team);
    }
  }

  #isFree(key: number): boolean {
    return online.isOpen(key) || this.#formation[key].petID > 0;
  }

  /** No hero fights twice in a team: a change that would lead to it is ignored. */
  #change(change: (formation: Formation) => void): void {
    const next = structuredClone(this.#formation);
    change(next);
    const isDoubled = TEAMS.some((team) => {
      const heroes = keysOf(team).flatMap((key) => next[key].petID || []);
      return new Set(heroes).size < heroes.length;
    });
    if (!isDoubled) Object.assign(this.#formation, next);
    this.redraw();
  }

  #move(one: number, other: number): void {
    this.#change((formation) => {
      const { petID } = formation[one];
      formation[one].petID = formation[other].petID;
      formation[other].petID = petID;
    });
  }

  /** A touch on an empty place moves the hero there; a touch on the hero shows what he wears. */
  #press(key: number): void {
    if (this.#formation[key].petID > 0) {
      tips.showSetTeamInfoTip(this.#formation, { index: teamOf(key) }, SYS_VIEW_ENUM.ARENA_ONLINE);
      return;
    }
    if (!online.isOpen(key)) {
      refusePlace(key);
      return;
    }
    const hero = petmanager.instance.getOnePosPet()!.getID();
    this.#change((formation) => {
      for (const one of keysOf(teamOf(key))) if (formation[one].petID === hero) formation[one].petID = 0;
      formation[key].petID = hero;
    });
    tips.flyMsg('主角换到此位；武将在场外助战');
  }

  /** Two teams change places, one after the other, and with them what leads their bouts. */
  #sort(team: number): void {
    const chosen = this.#chosen;
    if (chosen && !requests.use(EXCHANGE)) return;
    this.#chosen = chosen ? undefined : team;
    if (!chosen) {
      this.redraw();
      return;
    }
    this.leads_own.swapBouts(chosen - 1, team - 1);
    const keys = keysOf(team);
    this.#change((formation) => {
      for (const [i, key] of keysOf(chosen).entries()) online.changePetTeamDB(formation, key, keys[i]);
    });
  }
}
