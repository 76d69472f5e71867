import { activitypage } from '#activity/hub/activitypage';
import { activitymamanager } from '#activity/running/activitymamanager';
import { kindOf } from '#activity/running/kinds';
import { isActivityPrizeByActID } from '#activity/running/waits';
import { commondefine } from '#data/commondefine';
import { CITY_MSG, NET_EVT, UI_EVT } from '#data/events/eventdef';
import type { EventName } from '#data/events/eventmanager';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { instantiate } from '#engine/prefab';
import { Label } from '#engine/text/label';
import type { ScrollView } from '#engine/touch/scrollview';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import { AssetType } from '#startup/resmanager';
import { CActivityIcon } from '#ui/icons/kinds/c_activityicon';
import activityIcon from '#ui/icons/kinds/c_activityicon.prefab';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import type { basetopview } from '#ui/views/basetopview';
import { baseview } from '#ui/views/baseview';

/** The group to open, and the activity that is chosen at first. */
interface HubParams {
  jumpParam?: readonly number[];
  indexType?: number;
  pageIdx?: number;
  activity?: number;
  bianhao?: number;
  tp?: number;
}

const { Welfare, Recharge, Theme, Share } = commondefine.ACTIVITY_INDEXTYPE;
/** Seconds without an answer until a text asks the player to wait. */
const WAIT = 0.3;
const activities = activitymamanager.instance;

const TITLES: Readonly<Record<number, string>> = {
  [Welfare]: '福利',
  [Recharge]: '充值',
  [Theme]: '主题',
  [Share]: '分享',
};

const roundsOf = (list: readonly ActivityControlRecord[]): string =>
  list.map(({ activity, podium_deadline }) => `${activity} until ${podium_deadline}`).join();

/** The activities of a group: a tab each, and the page of the one that is chosen. */
export class activityview extends baseview {
  top_bar!: basetopview;
  img_top!: Sprite;
  node_types!: Node;
  sv_icons!: ScrollView;
  panel_content!: Node;
  text_wait!: Label;
  override covers = true;
  #params: HubParams = {};
  #list: readonly ActivityControlRecord[] = [];
  #icons: CActivityIcon[] = [];
  #current = 0;
  /** By their indexes in the list; null while a page is loading. */
  #pages = new Map<number, activitypage | null>();

  override receive(params: HubParams): void {
    this.#params = params;
    this.top_bar.setHelpCfg(SYS_VIEW_ENUM.DAILY_ACTIVITY, { title: TITLES[this.#group] });
  }

  override start(): void {
    const { queryActivityConfig, queryDailyDB } = Server.ActivityDaily;
    const load = () => this.#ask(queryDailyDB, NET_EVT.ACTIVITY_QUERY_DAILYDB, () => this.#build());
    if (activities.needRefreshQueryActivityConfig()) {
      this.#ask(queryActivityConfig, NET_EVT.ACTIVITY_QUERY_ACTIVITY_CONFIG, load);
    } else load();
    this.once(() => {
      if (this.text_wait.valid) this.text_wait.active = true;
    }, WAIT);
  }

  /** Calls `go` after the answer. If none comes, it goes on with the data that is there. */
  #ask(send: () => boolean, answer: EventName, go: () => void): void {
    const ends = [answer, NET_EVT.ERROR_CODE, UI_EVT.LOAD_ENTER_GAME];
    const next = () => {
      for (const end of ends) this.removeEvt(end);
      go();
    };
    for (const end of ends) this.addEvt(end, next);
    if (!send()) next();
  }

  get #group(): number {
    const { jumpParam, indexType, pageIdx } = this.#params;
    return jumpParam?.[0] || indexType || pageIdx || Welfare;
  }

  get #running(): ActivityControlRecord[] {
    return activities
      .getActivityConfigByIndexType(this.#group)
      .filter(({ VIPlevel }) => VIPlevel !== undefined)
      .sort((a, b) => a.bianhao - b.bianhao);
  }

  #build(): void {
    this.text_wait.node.destroy();
    this.redrawOn(CITY_MSG.RED_POINT);
    this.#fill();
  }

  /** Makes a tab for each running activity. */
  #fill(): void {
    const { activity: id, bianhao, tp } = this.#params;
    const isMeant = (one: ActivityControlRecord) =>
      id ? one.activity === id : bianhao ? one.bianhao === bianhao : one.tp === tp;
    this.#list = this.#running;
    this.#current = Math.max(0, this.#list.findIndex(isMeant));
    this.#icons = this.#list.map((activity, index) => {
      const icon = this.sv_icons.content.add(instantiate(activityIcon)).getComponent(CActivityIcon)!;
      icon.setData(index, activity);
      icon.setDelegate(this);
      uihelper.instance.addRedPoint(icon.node, { x: 50, y: 46 });
      return icon;
    });
    this.sv_icons.content.getComponent(Layout)!.apply();
    this.sv_icons.scrollToShare({ x: this.#current / Math.max(1, this.#list.length - 1) });
    this.#show();
  }

  /** Builds the tabs anew when rounds have ended or begun. The chosen activity stays chosen if it still runs. */
  #renew(): void {
    const chosen = this.#list[this.#current];
    if (chosen) this.#params = { activity: chosen.activity, indexType: this.#group };
    for (const page of this.#pages.values()) page?.node.destroy();
    for (const icon of this.#icons) icon.node.destroy();
    this.#pages = new Map();
    this.#fill();
  }

  /** Updates the red points before the open page, so that an error in the page doesn't affect them. */
  override redraw(): void {
    // The first answers haven't come yet.
    if (this.text_wait.valid) return;
    if (roundsOf(this.#running) !== roundsOf(this.#list)) this.#renew();
    this.#list.forEach(({ tp, activity }, index) => {
      this.#icons[index].node.store.redPoint!.active = isActivityPrizeByActID(tp, activity);
    });
    this.#pages.get(this.#current)?.updateView();
  }

  onIndexChanged(index: number): void {
    if (index === this.#current) return;
    this.#current = index;
    this.#show();
  }

  #show(): void {
    const activity = this.#list[this.#current];
    if (!activity) return;
    this.#showHead(activity);
    for (const [index, icon] of this.#icons.entries()) icon.showSelEft(index === this.#current);
    for (const [index, page] of this.#pages) if (page) page.active = index === this.#current;
    if (this.#pages.has(this.#current)) this.#pages.get(this.#current)?.updateView();
    else this.#load(activity, this.#current);
  }

  #showHead({ picture_resources: picture, modeltype, activity_name, desc }: ActivityControlRecord): void {
    if (picture) this.img_top.picture = `ui2/${picture === '0' ? 'activity/activity_1001' : picture}`;
    this.node_types.children.forEach((head, i) => {
      head.active = i + 1 === modeltype;
      head.find('text_name')!.getComponent(Label)!.text = activity_name;
      head.find('text_desc')!.getComponent(Label)!.text = desc;
    });
  }

  #load(activity: ActivityControlRecord, index: number): void {
    const name = kindOf(activity.tp)?.page;
    if (!name) {
      console.warn(`activity ${activity.activity}: no feature has a page for the kind ${activity.tp}`);
      return;
    }
    const pages = this.#pages;
    pages.set(index, null);
    this.loadResource(AssetType.Prefab, `prefab/activity/${name}`, (_, asset) => {
      if (pages !== this.#pages) return;
      if (!asset) {
        pages.delete(index);
        return;
      }
      const page = this.panel_content.add(instantiate(asset)).getComponent(activitypage)!;
      pages.set(index, page);
      page.setViewInfo(activity);
      page.updateView();
      page.active = index === this.#current;
    });
  }
}
