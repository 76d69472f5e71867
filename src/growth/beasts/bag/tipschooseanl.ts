import { clientdb } from '#data/tables/clientdb';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { animaldata } from '#growth/beasts/animaldata';
import { animalmanager } from '#growth/beasts/animalmanager';
import { beastchoice } from '#growth/beasts/bag/beastchoice';
import { Server } from '#net/link/csdefmanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/animals/tipschooseanl': tipschooseanl;
  }
}

/** Chooses the beast left (1) or right (2) of the hero. */
export class tipschooseanl extends basetip {
  lv_item!: pxlistview;
  txt_skill!: Label;
  btn_choose!: Button;
  btn_down!: Button;
  #pos = 0;
  #chosen: animaldata | undefined;

  override onLoad(): void {
    super.onLoad();
    const send = (request: (id: number) => boolean) => () => {
      request(this.#chosen!.baseID);
      this.hide();
    };
    this.onPress(
      this.btn_choose,
      send((id) => Server.Animal.formation(id, this.#pos)),
    );
    this.onPress(
      this.btn_down,
      send((id) => Server.Animal.downformation(id, 0)),
    );
  }

  override receive({ pos }: { pos: number }): void {
    this.#pos = pos;
    this.redraw();
  }

  override redraw(): void {
    const free = animalmanager.instance.animalList.filter(
      (beast) => beast.isActive && (!beast.pos || beast.pos === this.#pos),
    );
    const chosen = free.find((beast) => beast === this.#chosen) ?? free.find((beast) => beast.pos) ?? free[0];
    this.#choose(free, chosen);
  }

  #choose(free: readonly animaldata[], chosen: animaldata | undefined): void {
    this.#chosen = chosen;
    this.btn_choose.active = !!chosen && !chosen.pos;
    this.btn_down.active = !!chosen?.pos;
    this.txt_skill.text = chosen ? clientdb.instance.getData('skill')![chosen.curSkillId].desc : '';
    this.lv_item.show(free, beastchoice, ({ icon_beast: icon, txt_name: name }, beast) => {
      icon.setSvrData(beast);
      icon.showOnPos(beast.pos > 0);
      icon.setChecked(beast === chosen);
      icon.enableIconClick(() => this.#choose(free, beast));
      name.text = beast.name;
    });
  }
}
