import { adviceNow, type counsel } from '#battle/result/counsel';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import type { Result } from '#modes/formation/formationmode';
import type { leaderface } from '#modes/formation/result/leaderface';
import { onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { boutrow } from '#modes/onlinebattle/result/boutrow';
import { colour } from '#ui/blocks';
import { countUp } from '#ui/nodes/countup';
import { basetip } from '#ui/popups/basetip';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onlinebattle/onlinebattlewintip': onlinebattlewintip;
  }
}

declare module '#modes/formation/formationmode' {
  interface Answer {
    /** The opponent's score after a challenge of the season. */
    readonly onlineBattleOppDB?: { readonly score: number };
  }
}

const online = onlinebattlemanager.instance;

/** How a challenge ended: its three bouts, and what it changed in both scores. */
export class onlinebattlewintip extends basetip {
  leader_ours!: leaderface;
  leader_theirs!: leaderface;
  text_ours!: Label;
  text_theirs!: Label;
  text_result!: Label;
  text_item1!: Label;
  text_item2!: Label;
  node_bouts!: Node;
  node_advice!: Node;
  counsel_growth!: counsel;
  #score: number | undefined;

  override receive({ battleResult, plates: [ours, theirs], onlineBattleOppDB }: Result): void {
    const isWon = battleResult === G_BATTLE_RESULT_TAB.Win;
    this.setTitle(isWon ? '胜利' : '战败');
    audiomanager.instance.playEffect(isWon ? AudioConfig.UI_ZhanDouShengLi : AudioConfig.UI_ZhanDouShiBai);
    this.leader_ours.show(ours.leader);
    this.leader_theirs.show(theirs.leader);
    this.text_ours.text = ours.name;
    this.text_theirs.text = theirs.name;
    const bouts = battlemanager.instance.getBigRoundResult(G_BATTLE_TYPE_TAB.BattleOnline);
    const won = bouts.filter(Boolean).length;
    this.text_result.text = `${won} : ${bouts.length - won}`;
    for (const [i, row] of this.node_bouts.parts(boutrow).entries()) row.show(i);
    const [, other] = online.getScoreList();
    this.redraw();
    showScore(this.text_item2, other, onlineBattleOppDB?.score ?? other);
    if (!isWon) this.#advise();
  }

  /** The player's new score. */
  override redraw(): void {
    const [before] = online.getScoreList();
    const score = online.getOnlineBattleDB('score');
    if (score !== this.#score) showScore(this.text_item1, before, score);
    this.#score = score;
  }

  /** After a defeat: what helps most now. */
  #advise(): void {
    this.frame!.fit(this.node_advice, 136);
    this.counsel_growth.show(adviceNow(1)[0], this);
  }
}

function showScore(label: Label, before: number, after: number): void {
  label.color = after < before ? colour.cinnabar : colour.green;
  const change = `${after < before ? '' : '+'}${after - before}`;
  countUp(label, before, after, 0.8, (score) => `积分 ${Math.round(score)} (${change})`);
}
