import type { BattleEnd } from '#battle/result/battleend';
import { resulttip } from '#battle/result/resulttip';
import { commontool } from '#data/tools/commontool';
import type { Component } from '#engine/component';
import type { Node } from '#engine/node';
import { node, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { land, type landscape } from '#main/landscape/landscape';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { colour, nightText, paperText, paperTitle } from '#ui/blocks';
import { goodsGrid, goodsHeight } from '#ui/lists/goodslist';
import { countUp } from '#ui/nodes/countup';
import { clickContinue } from '#ui/popups/clickcontinue';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

/** Seconds in which the number is counted up. */
const COUNTING = 1;

/** Base of results that are a number: how far the hero got. */
export abstract class scoretip extends resulttip {
  land_place!: landscape;
  node_hero!: Node;
  /** Leaps when the number has been counted up. */
  node_score!: Node;
  text_score!: Label;

  protected showEnd({ score = { value: 0, best: 0 }, chapter }: BattleEnd): void {
    const { value, best } = score;
    audiomanager.instance.stopBgMusic();
    audiomanager.instance.playEffect(AudioConfig.UI_ZhanDouShengLi);
    this.land_place.show(chapter);
    const hero = this.node_hero.getComponent(rolemodel)!;
    hero.showPlayer();
    hero.setAnimation(1, 'win', false);
    const write = (number: number) => commontool.instance.intToString(Math.round(number));
    countUp(this.text_score, 0, value, COUNTING, write, () => this.cheer(value > best));
  }

  protected cheer(_isRecord: boolean): void {
    this.node_score.scale = 1.25;
    tween(this.node_score).to(0.3, { scale: 1 }, { ease: 'backOut' }).start();
  }
}

/** Its prefab: rays and glow behind the `scene`, and below it the paper with a title, `facts` and rewards. */
export const scorePopup = (
  name: string,
  tip: Component,
  [rays, glow]: readonly [rays: number, glow: number],
  title: number,
  scene: readonly Node[],
  facts: readonly Node[],
): Node =>
  node(
    name,
    { with: tip },
    land('land_place', { at: [0, 116] }),
    sprite('', 'ui/mask/white', { size: [2600, 2000], color: colour.night, opacity: 120 }),
    sprite('', 'effect/rays', { at: [0, 330], size: [1300, 1300], color: rays, opacity: 150 }),
    sprite('', 'effect/glow', { at: [0, 330], size: [780, 780], color: glow, opacity: 170 }),
    ...scene,
    sprite('', 'ui/panel/large', { at: [0, -184], size: [712, 484] }),
    sprite('', 'ui/title/ribbon', { at: [0, 50], size: [340, 84] }, nightText('', title, { fontSize: 30, bold: true })),
    ...facts,
    paperTitle('', '结算奖励', { at: [0, -122] }),
    paperText('text_wait', '奖励结算中…', { at: [0, -264], fontSize: 26 }),
    goodsGrid('lv_cell', { at: [0, -276], size: [640, goodsHeight(1.8)] }),
    clickContinue({ at: [0, -520] }),
  );
