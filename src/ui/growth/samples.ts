import { FORGE_STONE, GOLD } from '#data/goods';
import { instantiate, node, part, sprite } from '#engine/prefab';
import { gameTime } from '#engine/time/scheduler';
import type { Button } from '#engine/touch/button';
import { changeList, type changelist } from '#ui/attributes/changelist';
import { footButtons, largeGoldButton, largeJadeButton, paperTitle } from '#ui/blocks';
import { costList, type costlist } from '#ui/growth/costlist';
import { GATE, moonGate } from '#ui/growth/moongate';
import { growing, type pedestal } from '#ui/growth/pedestal';
import { spendOn } from '#ui/growth/spend';
import { layOut, type Samples } from '#ui/sampling';
import { basepagecontent } from '#ui/views/basepagecontent';
import { tabView, tabview } from '#ui/views/tabview';

/** A sword that is upgraded at every press, without a server. The player lacks stones for ten upgrades at once. */
class growthsample extends tabview {
  pedestal_sword!: pedestal;

  override onLoad(): void {
    super.onLoad();
    this.top_bar.setHelpCfg(3100);
    this.tabs_pages.setTabClickFunc(() => {});
    this.tabs_pages.setTabTitleList(['强化', '升品', '镶嵌', '铸魂', '升星']);
    this.tabs_pages.node.x = 0;
    this.tabs_pages.gotoTab(0);
    this.node_pages.add(instantiate(page)).getComponent(growthpage)!.updatePage(this.pedestal_sword);
  }
}

class growthpage extends basepagecontent {
  lv_attributes!: changelist;
  costs_step!: costlist;
  btn_once!: Button;
  btn_ten!: Button;
  #level = 36;

  override updatePage(sword: pedestal): void {
    this.#show();
    const grow = () => {
      this.#level++;
      this.#show(true);
      sword.grow();
    };
    const send = () => {
      gameTime.after(0.2, grow);
      return true;
    };
    spendOn(this.btn_once, { costs: () => this.#costs().slice(0, 1), send });
    spendOn(this.btn_ten, { costs: () => this.#costs(), send });
  }

  #costs() {
    return [
      { itemId: GOLD, need: 100 * this.#level },
      { itemId: FORGE_STONE, need: 1e7 },
    ];
  }

  #show(grew = false): void {
    const at = (level: number) => ({ 1: 510 * level, 2: 79 * level, 3: 26 * level, 1003: 35 * level });
    this.lv_attributes.showChanges(this.getAttrList(at(this.#level), at(this.#level + 1)), grew);
    this.costs_step.show(this.#costs());
  }
}

const page = () =>
  node(
    'growthpage',
    { with: part(growthpage) },
    paperTitle('text_attributes', '强化属性', { at: [0, -112] }),
    changeList('lv_attributes', { at: [0, -238] }),
    paperTitle('text_costs', '材料消耗', { at: [0, -370] }),
    costList('costs_step', { at: [0, -438] }),
    footButtons(
      'node_buttons',
      { at: [0, -560] },
      largeJadeButton('btn_once', '强化1次'),
      largeGoldButton('btn_ten', '强化10次'),
    ),
  );

const view = () =>
  tabView(
    'growthview',
    part(growthsample),
    moonGate('battle'),
    growing('pedestal_sword', { at: GATE }, sprite('', 'portrait/broadsword@steel', { size: [286, 286], angle: 45 })),
  );

export default { growthview: () => layOut(instantiate(view)) } satisfies Samples;
