import { CITY_MSG } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import { guildmanager } from '#social/guild/guildmanager';
import { basetip } from '#ui/popups/basetip';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/guild/guildinfotip': guildinfotip;
  }
}

const MEMBERS = 0;
const APPLICATIONS = 2;

/** The guild's hall: members, events and applications. Each page asks the servers when it is opened. */
export class guildinfotip extends basetip {
  tabs_pages!: c_uitablist;
  node_members!: Node;
  node_notes!: Node;
  node_applications!: Node;

  override onLoad(): void {
    super.onLoad();
    this.tabs_pages.setTabTitleList([116019, 116018, 125050]);
    this.tabs_pages.setTabClickFunc((index) => this.showListByType(index));
    this.tabs_pages.gotoTab(MEMBERS);
    this.redrawOn(CITY_MSG.RED_POINT);
  }

  showListByType(index: number): void {
    const pages = [this.node_members, this.node_notes, this.node_applications];
    for (const [i, page] of pages.entries()) page.active = i === index;
  }

  override redraw(): void {
    this.tabs_pages.redPointActive(APPLICATIONS, guildmanager.instance.isAllianceApplyAvaliable());
  }
}
