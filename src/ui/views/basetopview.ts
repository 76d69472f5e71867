import { commondefine } from '#data/commondefine';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { DIAMOND, STAMINA } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { fieldTypes } from '#engine/prefab';
import { Label } from '#engine/text/label';
import { textWidth } from '#engine/text/metrics';
import type { Button } from '#engine/touch/button';
import { addCounter, rewardsPending } from '#ui/goods/rewardflight';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showCountChange } from '#ui/nodes/countchange';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYSTEMS, type SystemRow } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { scenemanager } from '#ui/views/scenemanager';

/** Distance from the end of the title to the middle of the help button. */
const BESIDE = 32;

interface TopOptions {
  /** Instead of the system's name. */
  title?: string;
  hideHelp?: boolean;
  /** Id of another row of `help`, for pages with a help text of their own. */
  help?: number;
}

interface Counter {
  id: number;
  label: Label;
  shown: number;
}

/** The bar at the top of views and large popups: back button, title, help button, and up to three counters. */
export class basetopview extends basecomponent {
  btn_return!: Button;
  btn_help!: Button;
  text_title!: Label;
  node_item_1!: Node;
  node_item_2!: Node;
  node_item_3!: Node;
  #helpID = 0;
  #counters: Counter[] = [];
  #return: (() => void) | undefined;

  /** On the screen of a system it shows that system's title and help, unless the screen has called `setHelpCfg`. */
  override __preload(): void {
    if (this.#helpID) return;
    const screen = `/${this.node.parent!.name}`;
    const system = Object.values<SystemRow>(SYSTEMS).find(({ prefab }) => prefab?.endsWith(screen));
    if (system) this.setHelpCfg(system.id);
  }

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_return, this.onClickReturn);
    this.onPress(this.btn_help, this.onClickHelp);
    for (const news of [
      UI_EVT.BASE_TOP_VIEW_UPDATE,
      NET_EVT.ITEM_UPDATE_DATA,
      UI_EVT.PLAYER_UPDATE_MSG,
      UI_EVT.REWARDS_ARRIVED,
    ]) {
      this.addEvt(news, this.updateView);
    }
  }

  /** Shows title, help and counters of a system, from the table `help`; without a row only the system's name. */
  setHelpCfg(helpID: number, options: TopOptions = {}): void {
    this.#helpID = options.help ?? helpID;
    const rows = clientdb.instance.getData('help');
    const row = rows?.[helpID];
    const title = options.title || row?.sysName || systemmanager.instance.getSysByID(helpID)?.name;
    if (title) this.text_title.text = title;
    const { family, bold, fontSize, node } = this.text_title;
    const width = Math.min(node.width, textWidth(this.text_title.text, family, bold, fontSize));
    this.btn_help.node.x = node.x + width + BESIDE;
    this.btn_help.node.active = !!rows?.[this.#helpID]?.title && !options.hideHelp;
    this.#count(row);
  }

  /** Sets what the back button does instead of opening the last view, for popups. */
  setReturnClick(callback: (() => void) | undefined): void {
    this.#return = callback;
  }

  override redraw(): void {
    this.updateView();
  }

  updateView(): void {
    if (rewardsPending()) return;
    for (const counter of this.#counters) {
      const count = countOf(counter.id);
      showCountChange(counter.label, counter.shown, count);
      counter.shown = count;
    }
  }

  onClickHelp(): void {
    tipsmanager.instance.showHelpTip(this.#helpID);
  }

  onClickReturn(): void {
    if (this.#return) this.#return();
    else scenemanager.instance.returnToRecordPreview();
  }

  #count(row: Partial<Row<'help'>> = {}): void {
    const ids = [row.showItemID1, row.showItemID2, row.showItemID3].filter((id): id is number => !!id && id > 0);
    const end = commondefine.IS_IOS_CHECK ? ids.indexOf(DIAMOND) : -1;
    const shown = (end < 0 ? ids : ids.slice(0, end)).filter((id) => clientdb.instance.getDataByID(id)?.getBase());
    this.#counters = [];
    [this.node_item_1, this.node_item_2, this.node_item_3].forEach((node, i) => {
      const id = shown[i];
      node.active = id !== undefined;
      if (id === undefined) return;
      const label = node.find('number')!.getComponent(Label)!;
      const count = countOf(id);
      label.text = commontool.instance.intToString(count);
      replaceSpriteFrame(node.find('img'), uihelper.instance.getIconResByID(id));
      this.onPress(node, () => getMore(id));
      addCounter(node.find('img')!, id);
      this.#counters.push({ id, label, shown: count });
    });
  }
}

const countOf = (id: number) => clientdb.instance.getDataByID(id)?.getCount() ?? 0;

function getMore(id: number): void {
  if (id === STAMINA) tipsmanager.instance.showBuyAliveTip();
  else obtainmanager.instance.showObtainTip(id);
}

fieldTypes.top = basetopview;
