import { NET_EVT } from '#data/events/eventdef';
import { DIAMOND } from '#data/goods';
import { requests } from '#data/requests';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { petmanager } from '#heroes/hero/petmanager';
import { lackingGoods } from '#heroes/power/growths';
import type { landscape } from '#main/landscape/landscape';
import { difficultyOf } from '#modes/dailycopy/dailycopy';
import { dailycopymanager } from '#modes/dailycopy/dailycopymanager';
import { dailycopytop } from '#modes/dailycopy/dailycopytop';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { difficultycell } from '#modes/formation/difficultycell';
import { stationsOf } from '#modes/formation/fight/teams';
import { foeTeams, leaderOf, rowOf } from '#modes/formation/foes';
import { landOfGround } from '#modes/formation/grounds';
import { Server } from '#net/link/csdefmanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { powerText } from '#ui/people/powertext';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { leaf } from '#ui/rewards/leads';
import { lateFoe, type latemodel } from '#ui/skeletons/latemodel';
import type { triesleft } from '#ui/tries/triesleft';
import { baseview } from '#ui/views/baseview';

const copies = dailycopymanager.instance;
const tips = tipsmanager.instance;
const { DAILYCOPY_STARCHALLENGE, DAILYCOPY_REWARD } = NET_EVT;

/** How many difficulties that the player hasn't reached yet are listed. */
const AHEAD = 4;

/** The daily copies: what each gives, and who guards it. */
export class dailycopyview extends baseview {
  land_place!: landscape;
  node_guard!: Node;
  text_name!: Label;
  tries_uses!: triesleft;
  lv_copies!: pxlistview;
  lv_difficulties!: pxlistview;
  override covers = true;
  readonly #copies = copies.sortDailyMapId().map((id) => clientdb.instance.getData('dailymap')![id]);
  /** Index in `#copies`. */
  #chosen = 0;
  /** The difficulty that is fought once the servers allow it. */
  #goal: Row<'dailymapdata'> | undefined;
  #guard!: latemodel;
  #wanted: Row<'dailymap'> | undefined;

  override onLoad(): void {
    super.onLoad();
    this.#guard = lateFoe(this.node_guard);
    this.#wanted = this.#mostWanted();
    this.addEvt(DAILYCOPY_REWARD, () => (this.#wanted = this.#mostWanted()));
    this.addEvt(DAILYCOPY_STARCHALLENGE, () => {
      if (this.#goal) battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleDailyCopy, this.#goal);
    });
  }

  /** Both are indexes in the list of copies. */
  override receive({ idex = 0, pageIdx = 0 }: { idex?: number; pageIdx?: number }): void {
    this.#choose(pageIdx || idex);
  }

  #choose(place: number): void {
    this.#chosen = place;
    this.redraw();
    const rows = this.#difficulties;
    const reached = rows.filter(copies.isReached).length;
    this.lv_difficulties.scrollToShare({ y: 1 - (reached - 1) / (rows.length - 1) }, 0.5);
  }

  get #difficulties(): Row<'dailymapdata'>[] {
    const rows = copies.getConfigInfoByGroupId(this.#copies[this.#chosen].id);
    return rows.slice(0, rows.filter(copies.isReached).length + AHEAD);
  }

  override redraw(): void {
    const { id, name, background } = this.#copies[this.#chosen];
    this.text_name.text = name;
    this.tries_uses.show({ left: () => copies.getLeft(id) });
    this.land_place.show(landOfGround(background));
    this.lv_copies.show(this.#copies, dailycopytop, (cell, copy, place) => {
      cell.show(copy, place === this.#chosen, copy === this.#wanted);
      this.onPress(cell.node, () => this.#choose(place));
    });
    this.#list(id);
  }

  #list(copy: number): void {
    const rows = this.#difficulties;
    const recommended = this.#nearest(rows.filter(copies.isReached));
    const shared = { isLeft: copies.getLeft(copy) > 0, price: copies.priceOf(copy) };
    this.lv_difficulties.show(rows, difficultycell, (cell, row) => {
      const { needLevel, power, rewardId, rewardCount } = row;
      cell.setData({
        ...shared,
        lead: leaf(difficultyOf(row), needLevel),
        title: powerText(power),
        goods: rewardId.map((id, i) => ({ id, count: rewardCount[i] })),
        locked: copies.isReached(row) ? undefined : text(104043, needLevel),
        isRecommended: row === recommended,
        isPassed: copies.isPassed(row),
        use: () => this.#use(row),
      });
    });
    void foeTeams(stationsOf(recommended ?? rows[0], 'station#')).then(([team]) => {
      // The player may look at another copy by now.
      if (this.valid && copy === this.#copies[this.#chosen].id) this.#guard.show(rowOf(leaderOf(team)).spineCode);
    });
  }

  /** Of the copies that can be played, the one whose material the hero needs most. */
  #mostWanted(): Row<'dailymap'> | undefined {
    const playable = this.#copies.filter(({ id }) => copies.getLeft(id) > 0);
    const lacking = lackingGoods();
    const place = (copy: Row<'dailymap'>) => lacking.indexOf(copies.goodsOf(copy.id));
    return playable.filter((copy) => place(copy) >= 0).sort((a, b) => place(a) - place(b))[0];
  }

  /** The difficulty whose power is closest to that of the player's team. */
  #nearest(rows: readonly Row<'dailymapdata'>[]): Row<'dailymapdata'> | undefined {
    const power = petmanager.instance.getTeamFightPoint();
    const distance = (row: Row<'dailymapdata'>) => Math.abs(row.power - power);
    return rows.reduce((best, row) => (distance(row) < distance(best) ? row : best), rows[0]);
  }

  /** Plays it, or sweeps it if it was won before. */
  #use(row: Row<'dailymapdata'>): void {
    const { id, groupId } = row;
    this.#goal = row;
    if (!copies.getLeft(groupId)) {
      tips.refuse(text(203876));
      return;
    }
    const isPassed = copies.isPassed(row);
    const { reward, startChallenge } = Server.DailyCopy;
    // A second press waits for the answer: the next use may not be free any more.
    const send = () => requests.use(copies) && (isPassed ? reward(id) : startChallenge(id));
    const need = copies.priceOf(groupId);
    if (!need) send();
    else {
      tips.showBuyTip({
        question: isPassed ? 203877 : 203878,
        cost: () => ({ itemId: DIAMOND, need }),
        send,
        answer: isPassed ? DAILYCOPY_REWARD : DAILYCOPY_STARCHALLENGE,
      });
    }
  }
}
