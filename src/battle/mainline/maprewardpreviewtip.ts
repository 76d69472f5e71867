import { levelmanager, type Stage } from '#battle/mainline/levelmanager';
import { firstRewards, usualRewards } from '#battle/mainline/stagerewards';
import type { Node } from '#engine/node';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/maprewardpreviewtip': maprewardpreviewtip;
  }
}

/** Shows the rewards of a stage, and of its chapter's team stage. */
export class maprewardpreviewtip extends basetip {
  lv_item!: goodslist;
  lv_item1!: goodslist;
  node_team!: Node;

  override receive(stageID: number): void {
    const stage = levelmanager.instance.getMapCfgData(stageID);
    if (!stage) return;
    const [team] = levelmanager.instance.getChapterData(stage.chapter, true) ?? [];
    show(this.lv_item, stage);
    this.node_team.active = !!team;
    if (team) show(this.lv_item1, team);
  }
}

/** Rewards that come only once, and below them those of every victory. */
function show(list: goodslist, stage: Stage): void {
  const first = firstRewards(stage);
  const rewards = [...first, ...usualRewards(stage)];
  list.showGoods(rewards, (cell, i) => cell.icon_item.showFrist(rewards[i].isFirst), first.length);
}
