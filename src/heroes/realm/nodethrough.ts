import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { petmanager } from '#heroes/hero/petmanager';
import { changesBy } from '#heroes/power/changes';
import { coolingCost, coolingLeft, secondsFor, timeText } from '#heroes/realm/cooling';
import { Server } from '#net/link/csdefmanager';
import type { changelist } from '#ui/attributes/changelist';
import { caption } from '#ui/blocks';
import type { costlist } from '#ui/growth/costlist';
import { spendOn } from '#ui/growth/spend';
import type { c_icon } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';

const { PET_THROUGH, PET_RECOVER } = NET_EVT;
const percent = (share: number) => `${(share / 100).toFixed(2)}%`;

/** The tribulation between two stages: its chance, which a talisman raises, or the wait after a failed one. */
export class nodethrough extends basecomponent {
  node_through!: Node;
  node_throughfail!: Node;
  lv_changes!: changelist;
  costs_recover!: costlist;
  txt_percent!: Label;
  txt_showtime!: Label;
  txt_showfailtime!: Label;
  icon_help!: c_icon;
  btn_break!: Button;
  btn_lv_1!: Button;
  btn_lv_2!: Button;
  node_eft!: Node;
  /** Place of the chosen talisman in the row's list, -1 for none. */
  #chosen = -1;

  override onLoad(): void {
    super.onLoad();
    spendOn(this.btn_break, { costs: () => [], send: () => this.#try() });
    spendOn(this.btn_lv_1, {
      costs: () => [coolingCost(1)],
      send: () => Server.Pet.recover(1, 0),
    });
    this.onPress(this.btn_lv_2, () => tipsmanager.instance.showTip('prefab/actor/usecditemtips'));
    caption(this.btn_lv_2, `-${Math.floor(secondsFor(2) / 60)}${text(410012)}`);
    this.icon_help.enableIconClick(() =>
      tipsmanager.instance.showTip('prefab/actor/usethoughtitemtips', (index: number) => this.#choose(index)),
    );
    new lateeffect(this.node_eft, 'ui_button_5').show(true);
    for (const event of [PET_THROUGH, PET_RECOVER]) this.addEvt(event, () => this.#choose(-1));
    this.redrawSoon();
    this.schedule(() => this.node_throughfail.active && this.redraw(), 1);
  }

  override redraw(): void {
    const left = coolingLeft();
    this.node_through.active = !left;
    this.node_throughfail.active = left > 0;
    if (left) this.#showWait(left);
    else this.#showChance();
  }

  /** Choosing the same talisman again removes it. */
  #choose(index: number): void {
    this.#chosen = index === this.#chosen ? -1 : index;
    this.redrawSoon();
  }

  get #row() {
    return clientdb.instance.getThoughInfoByLv(petmanager.instance.getOnePosPet()!.throughLv + 1);
  }

  #try(): boolean {
    const item = this.#row?.successItem[this.#chosen];
    return Server.Pet.through(petmanager.instance.getOnePosPet()!.getID(), item ? [item] : []);
  }

  #showChance(): void {
    const row = this.#row;
    if (!row) return;
    const { grown, throughFailPercent } = petmanager.instance.getOnePosPet()!;
    const help = row.successPer[this.#chosen] ?? 0;
    const chance = percent(row.Per + throughFailPercent + help);
    this.lv_changes.showChanges(changesBy(row, grown.thoughLvAttr));
    this.txt_percent.text = text(410011) + chance + (help ? `( +${percent(help)} )` : '');
    this.txt_showtime.text = text(410009) + timeText(row.recoveryTime);
    if (help) this.icon_help.setItemId(row.successItem[this.#chosen]);
    else this.icon_help.showAdd();
  }

  #showWait(left: number): void {
    this.txt_showfailtime.text = timeText(left);
    this.costs_recover.show([coolingCost(1), { ...coolingCost(2), need: 1 }]);
  }
}
