import { NET_EVT } from '#data/events/eventdef';
import { requests } from '#data/requests';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Button } from '#engine/touch/button';
import { awardCenterCell, awardcentercell } from '#main/letters/awardcentercell';
import { inOrder, isWaiting } from '#main/letters/letter';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { LetterRecord } from '#net/link/protocol';
import { spendOn } from '#ui/growth/spend';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/awardcenter/awardcentertip': awardcentertip;
  }
}

const letters = () => playerdata.instance.getAwardCenterDB();

/** The servers' letters. Their gifts are taken one by one or all at once. */
export class awardcentertip extends basetip {
  lv_cell!: pxlistview;
  node_nothing!: Node;
  btn_get!: Button;
  btn_delete!: Button;

  override onLoad(): void {
    super.onLoad();
    this.lv_cell.cell = awardCenterCell;
    this.lv_cell.spacing = 10;
    // If the servers refuse a letter, it may no longer exist: the list is requested again.
    this.addEvt(NET_EVT.ERROR_CODE, (code) => {
      if (code.startsWith('awardcenter_')) Server.AwardCenter.getData();
    });
    this.#ask(this.btn_get, isWaiting, 204338, () => Server.AwardCenter.oneTakeAward());
    this.#ask(
      this.btn_delete,
      (letter) => !isWaiting(letter),
      204339,
      () => Server.AwardCenter.cleanAll(),
    );
    this.redraw();
    Server.AwardCenter.getData();
  }

  override redraw(): void {
    this.node_nothing.active = !letters().length;
    this.lv_cell.show(inOrder(letters()), awardcentercell, (cell, letter) => cell.setData(letter));
  }

  /** A button for all letters that match `isMeant`; if there are none, the player is told so. */
  #ask(button: Button, isMeant: (letter: LetterRecord) => boolean, refusal: number, send: () => boolean): void {
    const allowed = () => {
      const found = letters().some(isMeant);
      if (!found) tipsmanager.instance.refuse(text(refusal));
      return found;
    };
    // Sends nothing while one of these letters is being claimed by itself: the button waits for that answer.
    const ask = () => requests.use(...letters().filter(isMeant)) && send();
    spendOn(button, { allowed, costs: () => [], send: ask });
  }
}
