import { text } from '#data/text';
import type { Node } from '#engine/node';
import { node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { LEADS, leadersOf, meet } from '#modes/formation/fight/leads';
import { leaderFace, leaderface } from '#modes/formation/result/leaderface';
import { schoolMark, schoolOf, showSchool } from '#modes/onlinebattle/leads';
import { onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { showVerdict, verdict } from '#modes/onlinebattle/result/verdict';
import { paperText, smallJadeButton } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

const { BattleOnline } = G_BATTLE_TYPE_TAB;
const online = onlinebattlemanager.instance;
const battles = battlemanager.instance;
const SIDES = [SOLDIER_SIDE.OUR, SOLDIER_SIDE.ENEMY];

/** A bout in the result: who fought, which instruments led, and who won. */
export class boutrow extends basecomponent {
  text_num!: Label;
  text_none!: Label;
  btn_record!: Button;
  node_side1!: Node;
  node_side2!: Node;
  text_result1!: Label;
  text_result2!: Label;

  /** `bout` counts from 0. If the first two decide, the last one isn't fought. */
  show(bout: number): void {
    const won = battles.getBigRoundResult(BattleOnline, bout);
    this.text_num.text = text(204113, bout + 1);
    this.text_none.node.active = won === undefined;
    this.btn_record.active = this.node_side1.active = this.node_side2.active = won !== undefined;
    if (won === undefined) return;
    showVerdict(this.text_result1, won);
    showVerdict(this.text_result2, !won);
    const schools = SIDES.map((side) => leadingSchools(side, bout));
    for (const [i, side] of [this.node_side1, this.node_side2].entries()) this.#showSide(side, i, bout, schools);
    this.onPress(this.btn_record, () => tipsmanager.instance.showOnlineBattleContentTip(bout));
  }

  #showSide(node: Node, at: number, bout: number, schools: readonly (readonly number[])[]): void {
    const [hero] = online.getFightList(SIDES[at], bout);
    const face = node.find('face')!;
    face.active = !!hero;
    if (hero)
      face
        .getComponent(leaderface)!
        .show(hero, battles.getDeadPetList(BattleOnline, bout, SIDES[at]).includes(hero.petID));
    for (let i = 0; i < LEADS; i++) {
      const [own, other] = [schools[at][i], schools[1 - at][i]];
      const mark = node.find(`school_${i}`)!;
      mark.active = !!own;
      if (!own) continue;
      showSchool(mark, own);
      mark.find('rise')!.active = meet(own, other) > 0;
    }
  }
}

function leadingSchools(side: SOLDIER_SIDE, bout: number): number[] {
  const [hero] = online.getFightList(side, bout);
  const order = hero?.gear?.instruments ?? [];
  return hero ? leadersOf(bout, order.length || 1).map((place) => schoolOf(order[place])) : [];
}

/** The right side is the left one in a mirror. */
const side = (name: string, way: 1 | -1) =>
  node(
    name,
    { at: [-way * 190, 0] },
    leaderFace('face', { at: [-way * 74, 0], scale: 0.72 }),
    ...Array.from({ length: LEADS }, (_, i) =>
      schoolMark(
        `school_${i}`,
        { at: [way * (46 * i - 10), 0] },
        sprite('rise', 'ui/mark/rise', { at: [14, -16], size: [26, 26] }),
      ),
    ),
    verdict(way > 0 ? 'text_result1' : 'text_result2', { at: [way * 92, 0] }),
  );

export const boutRow = (place: Place): Node =>
  sprite(
    'bout',
    'ui/row/light',
    { ...place, size: [628, 104], with: part(boutrow) },
    side('node_side1', 1),
    side('node_side2', -1),
    paperText('text_num', '', { at: [0, 28], fontSize: 23, bold: true }),
    paperText('text_none', '胜负已分', { at: [0, -18], fontSize: 21 }),
    smallJadeButton('btn_record', '详情', { at: [0, -16], width: 104 }),
  );
