import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { Label } from '#engine/text/label';
import { TRIALS, towermanager } from '#modes/tower/towermanager';
import { Server } from '#net/link/csdefmanager';
import { colour } from '#ui/blocks';
import { showRedPoint } from '#ui/nodes/redpoint';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

const towers = towermanager.instance;

/** The four towers, how high the player stands in each, and when they are open. */
export class towermainview extends baseview {
  node_gates!: Node;
  override covers = true;
  /** The servers have told the teams for the realms' towers. */
  #isGetData = false;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.TOWER_QUERY, () => {
      this.#isGetData = true;
    });
    this.redraw();
    Server.Tower.query();
  }

  override redraw(): void {
    for (const { ID: type, openDesc } of clientdb.instance.rows('towertype')) {
      const gate = this.node_gates.find(`btn_${type}`)!;
      const isOpen = towers.isOpenToday(type);
      gate.find('img_tower')!.getComponent(Sprite)!.grey = !isOpen;
      const time = gate.find(`text_time_${type}`)!.getComponent(Label)!;
      time.text = openDesc;
      time.color = isOpen ? colour.cream : colour.loss;
      gate.find('text_floor')!.getComponent(Label)!.text = this.#standing(type);
      this.onPress(gate, () => this.#enter(type));
      showRedPoint(
        gate,
        [gate.width / 2 - 14, 108 - gate.height / 2],
        towers.isCanSweeps(type) || towers.isCanGetReward(type),
      );
    }
  }

  override updateRedPoint(): void {
    this.redrawSoon();
  }

  /** "第32层 · 差3层有奖" */
  #standing(type: number): string {
    const { floor } = towers.getTowerDB(type);
    const prize = towers.prizesLeft(type)[0];
    const height = text(203659, floor);
    if (!prize) return height;
    return prize.floor > floor ? `${height} · 差${prize.floor - floor}层有奖` : `${height} · 有奖可领`;
  }

  #enter(type: number): void {
    if (type === TRIALS || this.#isGetData) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TOWER, { type });
    else {
      tipsmanager.instance.flyMsg('正在加载数据，请稍候再试');
      Server.Tower.query();
    }
  }
}
