import { requests } from '#data/requests';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { features } from '#main/features';
import type { landscape } from '#main/landscape/landscape';
import { playerdata } from '#main/player/playerdata';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { stroller } from '#modes/territory/stroller';
import { territoryitem } from '#modes/territory/territoryitem';
import { type Building, isReady, territorymanager } from '#modes/territory/territorymanager';
import { Server } from '#net/link/csdefmanager';
import { showRedPoint } from '#ui/nodes/redpoint';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateBeast } from '#ui/skeletons/latemodel';
import { baseview } from '#ui/views/baseview';

/** The place of this chapter lies behind the island. */
const LAND = 6;

const territory = territorymanager.instance;
const tips = tipsmanager.instance;

/** The player's island, with the buildings that make materials while he is away. */
export class territoryview extends baseview {
  land_place!: landscape;
  node_items!: Node;
  node_walker!: Node;
  node_hero!: Node;
  node_beast!: Node;
  text_build!: Label;
  text_free!: Label;
  node_free!: Node;
  btn_1!: Button;
  btn_2!: Button;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    this.land_place.show(LAND);
    this.#letStroll();
    this.onPress(this.btn_1, () => tips.showTerritoryProduceTip());
    this.onPress(this.btn_2, () => {
      if (territory.isRedPoint()) this.#harvest(0);
      else tips.refuse(text(203895));
    });
    this.redrawSoon();
    Server.Territory.query();
  }

  override redraw(): void {
    const buildings = territory.getBuildings();
    buildings.forEach((building, i) => {
      const item = this.#items[i];
      item.show(building, () => this.redrawSoon());
      for (const place of [item.node, item.btn_reap]) this.onPress(place, () => this.#touch(building, item));
      this.onPress(item.btn_speed, () => this.#speed(building));
    });
    this.text_build.text = `${text(203893)}${buildings.filter(({ level }) => level).length}/${buildings.length}`;
    this.text_free.text = text(203894) + territory.speedUps.left();
    // Below this VIP level the player harvests one building at a time.
    const isQuick = playerdata.instance.getMyVipLevel() >= setting('territory_harvest_vip_lv');
    this.btn_2.node.active = isQuick;
    this.btn_1.node.x = isQuick ? -170 : 0;
    showRedPoint(this.btn_1.node, [118, 34], territory.isProduceTipRedpoint());
    showRedPoint(this.btn_2.node, [150, 40], territory.isRedPoint());
    showRedPoint(this.node_free, [126, 18], territory.speedUps.left() > 0);
  }

  get #items(): territoryitem[] {
    return this.node_items.parts(territoryitem);
  }

  #touch(building: Building, item: territoryitem): void {
    const { id, level, row } = building;
    const isLocked = row.lockLv > playerdata.instance.getLevel();
    if (isReady(building)) this.#harvest(id);
    else if (level) item.btn_speed.node.active = !item.btn_speed.node.active;
    else if (isLocked) tips.refuse(text(203891, row.lockLv));
    else tips.showTerritoryProduceTip();
  }

  /** 0: all that is ready. */
  #harvest(id: number): void {
    territory.getBuildings().forEach((building, i) => {
      if (isReady(building) && id === (id && building.id)) this.#items[i].squash();
    });
    Server.Territory.harvest(id);
  }

  #speed({ id }: Building): void {
    const { left, sale } = territory.speedUps;
    // A second press waits for the answer: the next one may not be free any more.
    const send = () => requests.use(left) && Server.Territory.speed(id);
    if (left() > 0) send();
    else if (sale.left() > 0) tips.showBuyTip({ ...sale, left: undefined, send });
    else tips.refuse(text(203737));
  }

  // --- the island

  #letStroll(): void {
    const hero = this.node_hero.getComponent(rolemodel)!;
    hero.showPlayer();
    this.node_walker.getComponent(stroller)!.act = (animation) => hero.setAnimation(0, animation, true);
    const beast = lateBeast(this.node_beast);
    beast.show(features.beasts().find(Boolean) ?? '');
    this.node_beast.getComponent(stroller)!.act = (animation) => beast.play(animation);
  }
}
