import { type ServerTab, serverTabs } from '#channel/serverchoice';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import { type GameServerEntry, KServerState } from '#net/account/loginreplies';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { tipframe } from '#ui/popups/tipframe';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { choicecell } from './choicecell';
import { servercell } from './servercell';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/login/serverlist': serverlist;
  }
}

interface Params {
  selTitleIdx?: number;
  selSvrID: number;
  func?: (tab: number, server: number) => void;
}

/** All game servers by tabs. */
export class serverlist extends basetip {
  lv_title_content!: pxlistview;
  lv_item_content!: pxlistview;
  text_none!: Label;
  #tabs: ServerTab[] = [];
  #shown = 0;
  #choose: Params['func'];

  override receive({ selTitleIdx = 0, selSvrID, func }: Params): void {
    this.#tabs = serverTabs();
    this.#choose = func;
    // When closed by its button, it opens on the same tab the next time.
    const frame = this.node.find('tip_frame')!.getComponent(tipframe)!;
    frame.setCloseFunction(() => this.#end(selSvrID));
    this.#show(selTitleIdx);
  }

  #show(tab: number): void {
    this.#shown = tab;
    this.lv_title_content.show(this.#tabs, choicecell, (cell, { title }, i) =>
      cell.fill(title, i === tab, () => {
        if (i !== tab) this.#show(i);
      }),
    );
    const { servers } = this.#tabs[tab];
    this.text_none.active = !servers.length;
    this.lv_item_content.scrollToTop();
    this.lv_item_content.show(servers, servercell, (cell, server) => cell.fill(server, () => this.#press(server)));
  }

  #press({ state, gameID }: GameServerEntry): void {
    if (state === KServerState.Maintain) tipsmanager.instance.flyMsg(text(100033));
    else this.#end(gameID);
  }

  #end(server: number): void {
    this.#choose?.(this.#shown, server);
    this.hide();
  }
}
