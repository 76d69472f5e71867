import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { ProgressBar } from '#engine/picture/progressbar';
import { Label } from '#engine/text/label';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import type { leaderface } from '#modes/formation/result/leaderface';
import { onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { showVerdict } from '#modes/onlinebattle/result/verdict';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onlinebattle/onlinebattlecontenttip': onlinebattlecontenttip;
  }
}

const { BattleOnline } = G_BATTLE_TYPE_TAB;
const battles = battlemanager.instance;

/** The names of a bout's values. */
export const VALUES = { atkValue: '造成伤害', cureValue: '治疗', hurtValue: '承受伤害' } as const;

/** What both heroes did in a bout, side by side. */
export class onlinebattlecontenttip extends basetip {
  leader_ours!: leaderface;
  leader_theirs!: leaderface;
  text_result1!: Label;
  text_result2!: Label;
  node_values!: Node;

  /** `bout` counts from 0. */
  setData(bout: number): void {
    const won = battles.getBigRoundResult(BattleOnline, bout) ?? false;
    this.setTitle(text(204113, bout + 1));
    showVerdict(this.text_result1, won);
    showVerdict(this.text_result2, !won);
    const results = battles.getPetResult(BattleOnline, bout) ?? {};
    for (const [side, leader, at] of [
      [SOLDIER_SIDE.OUR, this.leader_ours, 1],
      [SOLDIER_SIDE.ENEMY, this.leader_theirs, 2],
    ] as const) {
      const [hero] = onlinebattlemanager.instance.getFightList(side, bout);
      leader.node.active = !!hero;
      if (hero) leader.show(hero);
      for (const [i, key] of Object.keys(VALUES).entries()) {
        const value = results[hero?.battlePos ?? 0]?.[key] ?? 0;
        const row = this.node_values.children[i];
        row.find(`text_${at}`)!.getComponent(Label)!.text = commontool.instance.intToString(value);
        const total = battles.getPetResultTotalValue(BattleOnline, bout, key);
        row.find(`bar_${at}`)!.getComponent(ProgressBar)!.progress = total > 0 ? value / total : 0;
      }
    }
  }
}
