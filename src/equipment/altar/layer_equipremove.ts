import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { choicebutton } from '#equipment/altar/choicebutton';
import type { equipdata } from '#equipment/gear/equipdata';
import { equipmanager } from '#equipment/gear/equipmanager';
import { isUpgrade } from '#equipment/gear/upgrade';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { c_icon } from '#ui/icons/c_icon';
import type { goodslist } from '#ui/lists/goodslist';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { uihelper } from '#ui/uihelper';
import { basepagecontent } from '#ui/views/basepagecontent';

const equipment = equipmanager.instance;
const tips = tipsmanager.instance;

/** A piece that can be broken down. */
export class removecell extends basecomponent {
  icon_piece!: c_icon;
  node_chosen!: Node;
  node_better!: Node;
}

const numbers = (from: number, to: number) => Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => from + i);

/** Breaks down pieces that are neither worn nor locked. Those up to a grade and a colour are chosen at first. */
export class layer_equipremove extends basepagecontent {
  choice_grade!: choicebutton;
  choice_quality!: choicebutton;
  lv_pieces!: pxlistview;
  lv_get!: goodslist;
  node_get!: Node;
  text_tip!: Label;
  text_ext!: Label;
  btn_confirm!: Button;
  /** The chosen filters, kept as long as the page exists; grade -1: not set yet. */
  #grade = -1;
  #quality = 1;
  #pieces: equipdata[] = [];
  #chosen = new Set<equipdata>();

  override onLoad(): void {
    super.onLoad();
    for (const filter of [this.choice_grade, this.choice_quality]) {
      filter.changed = () => {
        this.#grade = this.choice_grade.chosen;
        this.#quality = this.choice_quality.chosen;
        this.#select();
      };
    }
    this.onPress(this.btn_confirm, this.#confirm);
    this.addEvt(NET_EVT.EQUIP_DECOMPOSE, () => tips.flyMsg(text(411511)));
  }

  override redraw(): void {
    const isChosen = new Map(this.#pieces.map((piece) => [piece.getID(), this.#chosen.has(piece)]));
    this.#pieces = equipment
      .getUnequippedAndUnlockList()
      .sort(
        (a, b) =>
          a.equipGrade - b.equipGrade || a.qualityLevel - b.qualityLevel || a.suitID - b.suitID || a.type - b.type,
      );
    const usual = Math.min(Math.ceil(playerdata.instance.getLevel() / 10), equipment.getEquipMaxGrade());
    if (this.#grade < 0) this.#grade = usual;
    const grade = Math.max(usual, this.#grade, ...this.#pieces.map(({ equipGrade }) => equipGrade));
    const quality = Math.max(this.#quality, ...this.#pieces.map((piece) => piece.getQuality()));
    const qualityOf = (stage: number) => uihelper.instance.getWordByQuality(stage) + text(411508);
    this.choice_grade.show([text(411506), ...numbers(1, grade).map((one) => one + text(411507))], this.#grade);
    this.choice_quality.show([text(411512), ...numbers(1, quality).map(qualityOf)], this.#quality);
    this.#select(isChosen);
  }

  /** `isChosen`: which pieces were chosen before a redraw. They stay so until the player changes a filter. */
  #select(isChosen = new Map<number, boolean>()): void {
    this.#chosen = new Set(this.#pieces.filter((piece) => isChosen.get(piece.getID()) ?? this.#fits(piece)));
    this.#draw();
  }

  /** Grade 0 chooses nothing, quality 0 means all. Only the player himself chooses pieces better than the worn one. */
  #fits(piece: equipdata): boolean {
    const isPlain = !this.#quality || piece.getQuality() <= this.#quality;
    return isPlain && piece.equipGrade <= this.#grade && !isUpgrade(piece);
  }

  #draw(): void {
    this.lv_pieces.show(this.#pieces, removecell, ({ icon_piece: icon, node_chosen, node_better }, piece) => {
      icon.setItem(piece);
      node_better.active = isUpgrade(piece);
      node_chosen.active = this.#chosen.has(piece);
      icon.enableIconClick(() => {
        if (!this.#chosen.delete(piece)) this.#chosen.add(piece);
        this.#draw();
      });
    });
    const returns = [...this.#chosen].map((piece) => piece.resolveReturnItem);
    const trained = sums(returns.flatMap(({ trainReturn }) => trainReturn));
    const all = sums(returns.flatMap(({ trainReturn, baseReturn }) => [...trainReturn, baseReturn]));
    this.node_get.active = this.btn_confirm.active = this.#chosen.size > 0;
    this.text_tip.active = !this.#chosen.size;
    this.text_tip.text = this.#pieces.length ? text(411504) : '没有多余的装备可以分解';
    this.lv_get.showGoods(all.map(({ itemId, need }) => ({ id: itemId, count: need })));
    this.text_ext.active = trained.length > 0;
    if (trained.length) this.text_ext.text = text(411518) + commontool.instance.intToString(trained[0].need);
  }

  #confirm(): void {
    const pieces = [...this.#chosen];
    if (pieces.some((piece) => piece.isEquipped)) tips.flyMsg(text(411510));
    else {
      audiomanager.instance.playEffect(AudioConfig.UI_DIANJI_2);
      const ids = pieces.map((piece) => piece.getID()).sort((a, b) => a - b);
      Server.Equip.decompose(ids);
    }
  }
}

/** Adds up the costs of each object, sorted by id. */
function sums(list: readonly Cost[]): Cost[] {
  const counts: Record<number, number> = {};
  for (const { itemId, need } of list) counts[itemId] = (counts[itemId] ?? 0) + need;
  return Object.entries(counts).map(([itemId, need]) => ({ itemId: Number(itemId), need }));
}
