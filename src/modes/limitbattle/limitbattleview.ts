import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { landscape } from '#main/landscape/landscape';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { leaderOf, powerOf, rowOf } from '#modes/formation/foes';
import { gather } from '#modes/formation/gathering';
import { groundOf, landOfGround } from '#modes/formation/grounds';
import { showThreat } from '#modes/formation/threat';
import { limitbattlecell } from '#modes/limitbattle/limitbattlecell';
import { limitbattlemanager, STAGES } from '#modes/limitbattle/limitbattlemanager';
import { Server } from '#net/link/csdefmanager';
import { c_faceicon } from '#ui/icons/c_faceicon';
import type { pxlistview } from '#ui/lists/pxlistview';
import type { clock } from '#ui/rewards/clock';
import { goodsIn } from '#ui/rewards/columns';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import { baseview } from '#ui/views/baseview';

/** Stages of a page; a later page shows once the player gets there. */
const PAGE = 5;
const CELL = 116;
/** Where the foes stand: the leader in front, two behind him. */
const PLACES = [
  [0, 0],
  [-186, 34],
  [186, 34],
] as const;
const SIZE = 1.25;
/** x of the text about the first winner: as long as there is none, and beside his face. */
const [FACE, BESIDE_FACE] = [30, 140];

const tool = commontool.instance;
const ladder = limitbattlemanager.instance;

/** The ladder of the week: the foes and prizes of each stage, and the player who cleared it first. */
export class limitbattleview extends baseview {
  land_place!: landscape;
  node_scene!: Node;
  node_foot!: Node;
  node_pet!: Node;
  img_kill!: Sprite;
  lv_top!: pxlistview;
  clock_left!: clock;
  text_stage!: Label;
  text_power!: Label;
  node_faceIcon!: Node;
  text_name!: Label;
  goods_prize!: goodsshelf;
  btn_battle!: Button;
  text_done!: Label;
  override covers = true;
  /** The next stage to fight, as it was drawn last. */
  #next = 0;
  /** The stage that is shown: the next one, until the player chooses another. */
  #chosen = 0;
  /** The stage whose foes are drawn. */
  #held = 0;

  override onLoad(): void {
    super.onLoad();
    this.clock_left.show(() => tool.getActivityOverTimeStr(Math.max(0, ladder.endsAt - ask.serverTime())));
    this.addEvt(NET_EVT.LIMITBATTLE_QUERY, () => {
      this.node_scene.active = this.node_foot.active = true;
      this.redraw();
    });
    this.onPress(this.btn_battle, () => {
      const { next } = ladder;
      if (next) battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleLimitBattle, next);
    });
    this.node_scene.active = this.node_foot.active = false;
    ladder.look.see();
    Server.LimitBattle.query();
  }

  /** Another week may have begun meanwhile. */
  override renew(): void {
    Server.LimitBattle.query();
  }

  /** Nothing shows before the servers have answered. */
  override redraw(): void {
    if (!this.node_scene.active) return;
    const next = ladder.getLimitBattleDB().limitDB.stage + 1;
    const hasMoved = next !== this.#next;
    if (hasMoved) this.#chosen = Math.min(next, STAGES);
    this.#next = next;
    const seen = PAGE * Math.ceil(Math.min(next, STAGES) / PAGE);
    const rows = Array.from({ length: seen }, (_, i) => ladder.getLimitBattleData(i + 1)!);
    this.lv_top.show(rows, limitbattlecell, (cell, row) => {
      cell.show(row.ID, leaderOf(ladder.foesAt(row)), row.ID < next, row.ID === this.#chosen);
      this.onPress(cell.node, () => {
        this.#chosen = row.ID;
        this.redraw();
      });
    });
    const page = Math.floor((this.#chosen - 1) / PAGE);
    if (hasMoved) this.lv_top.scrollToOffset({ x: page * PAGE * CELL }, 0.3);

    const row = ladder.getLimitBattleData(this.#chosen)!;
    const isCleared = row.ID < next;
    this.#showFoes(row, isCleared);
    const first = ladder.getLimitBattleDB().passList[row.ID];
    this.node_faceIcon.active = !!first;
    this.text_name.text = first?.name ?? text(203889);
    this.text_name.node.x = first ? BESIDE_FACE : FACE;
    if (first) {
      this.node_faceIcon.getComponent(c_faceicon)!.setData(first.face, false, first.roleID, undefined, first.frame);
    }
    this.goods_prize.show(goodsIn(row, 'reward#', 'num#'), isCleared);
    this.btn_battle.node.active = row.ID === next;
    this.text_done.node.active = !ladder.next;
  }

  #showFoes(row: Row<'limittimeboss'>, isCleared: boolean): void {
    const team = ladder.foesAt(row);
    this.land_place.show(landOfGround(groundOf(row.ID)));
    this.text_stage.text = `${text(120036, row.ID)} ${rowOf(leaderOf(team)).name}`;
    showThreat(this.text_power, powerOf(team));
    this.img_kill.node.active = isCleared;
    if (row.ID === this.#held) return;
    this.#held = row.ID;
    this.node_pet.destroyChildren();
    gather(this.node_pet, team, PLACES, SIZE);
  }
}
