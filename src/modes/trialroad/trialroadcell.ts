import { requests } from '#data/requests';
import { text } from '#data/text';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import { part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { landWindow, type landwindow } from '#main/landscape/landwindow';
import { rowOf } from '#modes/formation/foes';
import { type Chapter, trialroadmanager } from '#modes/trialroad/trialroadmanager';
import { Server } from '#net/link/csdefmanager';
import { colour, heading, nightText, tag } from '#ui/blocks';
import { BOX, progressBox, progressbox } from '#ui/boxes/progressbox';
import { pricedButton, type pricetag } from '#ui/icons/pricetag';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import { goodsShelf, type goodsshelf } from '#ui/rewards/goodsshelf';

const [WIDTH, HEIGHT] = [692, 252];
const LEFT = 30 - WIDTH / 2;

const road = trialroadmanager.instance;
const tips = tipsmanager.instance;

/** A chapter of the trial road: a window into its land, out of which its last opponent leans. */
export class trialroadcell extends basecomponent {
  window_land!: landwindow;
  text_mapTitle!: Label;
  node_new!: Node;
  text_starValue!: Label;
  text_state!: Label;
  goods_sweep!: goodsshelf;
  btn_sweep!: Button;
  price_sweep!: pricetag;
  btn_box!: Button;

  setData(chapter: Chapter): void {
    const { ID, needStarNum3 } = chapter;
    const isOpen = road.isOpen(chapter);
    this.window_land.show(ID, rowOf(road.getGroupData(ID).at(-1)!).spineCode, isOpen);
    this.text_mapTitle.text = text(208006, ID);
    this.node_new.active = isOpen && Math.floor(road.getNewLevel() / 1000) === ID;
    this.text_starValue.text = text(208007, road.starsIn(ID), needStarNum3);
    this.goods_sweep.show(goodsIn(chapter, 'cleanupReward#', 'cleanupRewardNum#'));
    this.text_state.text = isOpen ? stateOf(chapter) : lockOf(chapter);
    this.text_state.color = isOpen ? colour.straw : colour.loss;
    this.btn_sweep.node.active = isOpen && road.isPassed(ID);
    this.price_sweep.show(road.sweepPrice);
    this.#showBox(ID, isOpen);
    this.onPress(this.btn_sweep, () => {
      if (!road.canSweep()) tips.refuse(text(400027));
      // The next one may not be free any more.
      else if (requests.use(road)) Server.ConditionMap.sweeps(ID);
    });
    this.onPress(this.node, () => {
      if (isOpen) tips.showTip('prefab/trialroad/trialroadtip', { mapID: ID });
      else tips.refuse(text(208013));
    });
  }

  /** The next one to open, or the last. */
  #showBox(chapter: number, isOpen: boolean): void {
    const boxes = road.boxesOf(chapter);
    const { goal, state } = boxes.find((one) => one.state !== BOX.TAKEN) ?? boxes.at(-1)!;
    const box = this.btn_box.node.getComponent(progressbox)!;
    box.show(`${goal}星`, state);
    box.img_box.grey = !isOpen;
    this.onPress(this.btn_box, () => tips.showTip('prefab/trialroad/trialroadstarrewardtip', chapter));
  }
}

/** Nothing for one that is won, but not for all its stars. */
function stateOf({ ID, needStarNum3 }: Chapter): string {
  if (!road.isPassed(ID)) return text(208010);
  return road.starsIn(ID) >= needStarNum3 ? text(208009) : '';
}

function lockOf(chapter: Chapter): string {
  const stage = road.lockOf(chapter);
  return chapter.ID === 1 ? `通关主线第${stage}关后解锁` : text(208012, stage, chapter.lockStarNum);
}

export const chapterWindow = (): Node =>
  button(
    'trialroadcell',
    { size: [WIDTH, HEIGHT], zoom: 1.02, with: part(trialroadcell) },
    landWindow('window_land', { size: [WIDTH, HEIGHT] }, { at: [236, -96], scale: 0.92 }),
    heading('text_mapTitle', '', { at: [LEFT, 74], anchor: [0, 0.5], fontSize: 46 }),
    tag('node_new', 6, 208011, { at: [LEFT + 178, 76], size: [52, 32], fontSize: 21 }),
    sprite('', 'ui/star/7', { at: [LEFT + 18, 24], size: [38, 38] }),
    nightText('text_starValue', '', { at: [LEFT + 44, 24], anchor: [0, 0.5], fontSize: 27, bold: true }),
    nightText('text_state', '', {
      ...{ at: [LEFT + 150, 24], anchor: [0, 0.5], size: [250, 64], overflow: 'wrap' },
      ...{ fontSize: 23, bold: true },
    }),
    nightText('', 208005, { at: [LEFT, -72], anchor: [0, 0.5], fontSize: 23, bold: true }),
    goodsShelf('goods_sweep', { at: [LEFT + 142, -72], size: 72 }),
    pricedButton('btn_sweep', 208008, 'jade', 'price_sweep', { at: [-48, -70], width: 168, height: 88 }),
    progressBox('btn_box', [94, -52], 78, 'gold', 44),
  );
