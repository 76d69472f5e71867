import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import { friendcell2 } from '#social/friends/friendcell2';
import { type Friend, friendmanager } from '#social/friends/friendmanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/friend/friendrecommend': friendrecommend;
  }
}

/** Seconds between two questions for recommendations. */
const PAUSE = 10;
const friends = friendmanager.instance;

/** Players who might become friends. */
export class friendrecommend extends basetip {
  text_cd!: Label;
  btn_refresh!: Button;
  lv_players!: pxlistview;
  /** The players who were asked: their buttons are gone at once, before any answer. */
  readonly #asked = new Set<number>();

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_refresh, this.#query);
    this.redrawSoon();
    this.schedule(() => this.#count(), 1);
    this.#query();
  }

  override redraw(): void {
    this.lv_players.show(friends.getRecommendList(), friendcell2, (cell, player) =>
      cell.setData(player, this.#asked.has(player.ID) ? undefined : () => this.#ask(player)),
    );
  }

  #query(): void {
    if (friends.getTimeCD() >= PAUSE && Server.Friend.recommend()) friends.setRecommendTime();
    this.#count();
  }

  #count(): void {
    const left = PAUSE - friends.getTimeCD();
    this.btn_refresh.node.active = left <= 0;
    this.text_cd.node.active = left > 0;
    this.text_cd.text = text(111041, left) + text(204279);
  }

  #ask({ ID }: Friend): void {
    if (!Server.Friend.askForFriend(ID)) return;
    this.#asked.add(ID);
    this.redraw();
  }
}
