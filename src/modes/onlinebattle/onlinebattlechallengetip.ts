import { text } from '#data/text';
import type { Button } from '#engine/touch/button';
import { challenge } from '#modes/duels/challenge';
import { seasons } from '#modes/duels/season';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { onlinebattlecell } from '#modes/onlinebattle/onlinebattlecell';
import { type OnlineRival, onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { Server } from '#net/link/csdefmanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { askForRole } from '#ui/people/askforrole';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { triesleft } from '#ui/tries/triesleft';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onlinebattle/onlinebattlechallengetip': onlinebattlechallengetip;
  }
}

const online = onlinebattlemanager.instance;

/** Opponents about as strong as the player, and his instruments, which he puts in order against theirs. */
export class onlinebattlechallengetip extends basetip {
  lv_cell!: pxlistview;
  tries_free!: triesleft;
  btn_refresh!: Button;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_refresh, this.renew);
    this.renew();
  }

  override renew(): void {
    online.forgetRivals();
    this.redrawSoon();
    Server.OnlineBattle.challengeList();
  }

  override redraw(): void {
    this.tries_free.show(online.tries);
    this.lv_cell.show(online.getChallengeList(), onlinebattlecell, (cell, rival) =>
      cell.setData(rival, () => this.#challenge(rival)),
    );
  }

  #challenge(rival: OnlineRival): void {
    // The season may have ended meanwhile.
    if (!seasons.online.isOn()) tipsmanager.instance.refuse(text(204129));
    else challenge(rival, online.getChallengeList(), online.tries, () => this.#begin(rival));
  }

  #begin(rival: OnlineRival): void {
    online.setChallengeInfo(rival);
    askForRole(
      this,
      rival.roleID,
      (role) => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleOnline, role),
      (roleID) => Server.OnlineBattle.queryRoleInfo(roleID),
    );
  }
}
