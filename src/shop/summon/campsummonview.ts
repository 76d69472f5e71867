import { clientdb } from '#data/tables/clientdb';
import type { Setting } from '#data/tables/rows';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import type { drawbutton } from '#shop/draws/drawbutton';
import { showCards } from '#shop/summon/cardrow';
import { camp, oddsOf, pools } from '#shop/summon/pools';
import { showChances } from '#ui/goods/showchances';
import type { herogate } from '#ui/growth/herogate';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { baseview } from '#ui/views/baseview';

/** Summons heroes of the camp that the player chooses. */
export class campsummonview extends baseview {
  override covers = true;
  gate_hero!: herogate;
  node_item!: Node;
  node_camp!: Node;
  text_rewardTitle!: Label;
  btn_odds!: Button;
  draw_one!: drawbutton;
  draw_ten!: drawbutton;

  override onLoad(): void {
    super.onLoad();
    this.text_rewardTitle.text = text(203845);
    for (const [i, place] of this.node_camp.children.entries()) this.onPress(place, () => this.#choose(i + 1));
    this.onPress(this.btn_odds, () => showChances(SYS_VIEW_ENUM.CAMP_SUMMON, oddsOf('senior', camp.chosen)));
    for (const item of this.node_item.children) bob(item);
    this.draw_one.setData(pools.senior);
    this.draw_ten.setData(pools.senior);
    this.#choose(1);
  }

  #choose(chosen: number): void {
    const db = clientdb.instance;
    const shown = `draw_senior_drop_showid_camp${chosen}` as Setting;
    const things = db.getCtrlCfgValueByName(shown).split(';').map(Number);
    this.gate_hero.show(db.find('pet', { soulItem: things[0] })?.drawCode ?? '', chosen > camp.chosen ? 1 : -1);
    camp.chosen = chosen;
    for (const [i, place] of this.node_camp.children.entries()) place.find('imgsel')!.active = i + 1 === chosen;
    showCards(this.node_item, things);
  }
}

/** Moves a node up and down for ever, beginning at a random moment. */
function bob(thing: Node): void {
  const { y } = thing;
  tween(thing)
    .delay(Math.random())
    .call(() =>
      tween(thing)
        .to(1, { y: y + 12 })
        .to(1, { y })
        .forever()
        .start(),
    )
    .start();
}
