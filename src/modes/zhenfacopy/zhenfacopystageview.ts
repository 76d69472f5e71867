import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Label } from '#engine/text/label';
import type { landscape } from '#main/landscape/landscape';
import { playerdata } from '#main/player/playerdata';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { difficultycell } from '#modes/formation/difficultycell';
import { rowOf } from '#modes/formation/foes';
import { landOfGround } from '#modes/formation/grounds';
import { blowsOf, skillsOf } from '#modes/zhenfacopy/boss';
import { type CopyStage, zhenfacopymanager } from '#modes/zhenfacopy/zhenfacopymanager';
import { Server } from '#net/link/csdefmanager';
import { c_skillicon } from '#ui/icons/kinds/c_skillicon';
import type { pxlistview } from '#ui/lists/pxlistview';
import { powerText } from '#ui/people/powertext';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import { lateFoe } from '#ui/skeletons/latemodel';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { hasTry, type Tries } from '#ui/tries/tries';
import type { triesleft } from '#ui/tries/triesleft';
import type { basetopview } from '#ui/views/basetopview';
import { baseview } from '#ui/views/baseview';

const copies = zhenfacopymanager.instance;

const isReached = ({ needLevel }: CopyStage) => needLevel <= playerdata.instance.getLevel();

/** Why a difficulty can't be played; `won` is the last one that was. */
function lockOf(stage: CopyStage, won: number): string | undefined {
  if (!isReached(stage)) return text(104043, stage.needLevel);
  return stage.difficulty > won + 1 ? text(205024, stage.difficulty - 1) : undefined;
}

/** A boss of the formation copy: his counted blows, and what each difficulty gives. */
export class zhenfacopystageview extends baseview {
  top_bar!: basetopview;
  land_place!: landscape;
  node_pet!: Node;
  text_name!: Label;
  text_msg!: Label;
  tries_week!: triesleft;
  node_skills!: Node;
  lv_cell!: pxlistview;
  override covers = true;
  #map = 1;
  #tries!: Tries;

  override receive({ mapID = 1 }: { mapID?: number }): void {
    this.#map = mapID;
    const map = copies.getMapCfgByID(mapID)!;
    const { name, desc } = map;
    const stages = copies.getMapDataListByID(mapID);
    this.top_bar.setHelpCfg(SYS_VIEW_ENUM.ZHENFA_COPY_STAGE, { title: name, help: SYS_VIEW_ENUM.ZHENFA_COPY });
    this.text_name.text = name;
    this.text_msg.text = desc;
    this.#tries = copies.triesOf(mapID);
    this.tries_week.show(this.#tries);
    this.land_place.show(landOfGround(stages[0].background));
    lateFoe(this.node_pet).show(rowOf(map).spineCode);
    this.redraw();
    this.lv_cell.scrollToItem(this.#best.difficulty - 2);
  }

  override redraw(): void {
    this.tries_week.redraw();
    const stages = copies.getMapDataListByID(this.#map);
    const { stageID } = copies.getSvrDataByID(this.#map);
    const best = this.#best;
    this.#showSkills(best);
    this.lv_cell.show(stages, difficultycell, (cell, stage) => {
      const { difficulty, needLevel, power } = stage;
      cell.setData({
        lead: leaf(text(120036, difficulty), needLevel),
        title: powerText(power),
        goods: goodsIn(stage, 'rewardId#', 'rewardCount#'),
        locked: lockOf(stage, stageID),
        isRecommended: stage === best,
        isPassed: difficulty <= stageID,
        isLeft: this.#tries.left() > 0,
        use: () => this.#use(stage),
      });
    });
  }

  /** The next one to win, or else the best to sweep. */
  get #best(): CopyStage {
    const stages = copies.getMapDataListByID(this.#map);
    const { stageID } = copies.getSvrDataByID(this.#map);
    return stages.findLast((stage) => isReached(stage) && stage.difficulty <= stageID + 1) ?? stages[0];
  }

  /** Shows each skill, and after how many blows it comes each time. */
  #showSkills(stage: CopyStage): void {
    const { petID } = copies.getMapCfgByID(this.#map)!;
    const blows = blowsOf(stage);
    skillsOf(stage).forEach((id, i) => {
      const place = this.node_skills.children[i];
      const icon = place.find('icon')!.getComponent(c_skillicon)!;
      icon.setData({ ID: petID }, clientdb.instance.getData('skillnew')?.[id], 0, 2);
      place.find('text_blow')!.getComponent(Label)!.text = `每${blows[i]}击`;
    });
  }

  #use(stage: CopyStage): void {
    const map = copies.getMapCfgByID(this.#map)!;
    // The boss's day may have ended meanwhile.
    if (!copies.isOpen(map)) {
      tipsmanager.instance.refuse(map.openDesc);
      return;
    }
    if (!hasTry(this.#tries)) return;
    const { groupId, difficulty } = stage;
    if (difficulty <= copies.getSvrDataByID(groupId).stageID) Server.ZhenFaCopy.sweeps(groupId, difficulty);
    else battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleZhenFaCopy, stage);
  }
}
