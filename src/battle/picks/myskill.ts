import { gathermanager } from '#battle/entry/gathermanager';
import type { Offer } from '#battle/picks/gatherskillpool';
import { faceOf } from '#battle/picks/skillface';
import { skillmedal } from '#battle/picks/skillmedal';
import { levelText } from '#battle/picks/skillrow';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/myskill': myskill;
  }
}

const tips = tipsmanager.instance;
const EXIT = 2;

/** The battle's pause: what the hero has learnt, and the way out. */
export class myskill extends basetip {
  node_list_zhu!: Node;
  node_list_bei!: Node;
  btn_continue!: Button;
  btn_exit!: Button;
  btn_statistical!: Button;
  readonly #battle = gathermanager.instance.battle!;

  override onLoad(): void {
    super.onLoad();
    this.#battle.clock.hold(this);
    this.onPress(this.btn_continue, this.hide);
    this.onPress(this.btn_exit, this.#leave);
    this.onPress(this.btn_statistical, () =>
      tips.showTip('prefab/gather/tips/statistica', this.#battle.state.statistica),
    );
    const lists = this.#battle.skillPool.getMySkillList();
    for (const [i, line] of [this.node_list_zhu, this.node_list_bei].entries()) {
      for (const [place, cell] of line.children.entries()) this.#fill(cell, lists[i][place]);
    }
  }

  override hideOver(): void {
    this.#battle.clock.release(this);
  }

  #fill(cell: Node, skill: Offer | undefined): void {
    const known = cell.find('known')!;
    known.active = !!skill;
    cell.find('unknown')!.active = !skill;
    if (!skill) return;
    const face = faceOf(skill);
    known.getComponent(skillmedal)!.show(face);
    known.find('text_name')!.getComponent(Label)!.text = face.name;
    known.find('text_lv')!.getComponent(Label)!.text = levelText(skill);
    const row = clientdb.instance.getSkillCfg(skill.id, skill.level)!;
    this.onPress(known, () => tips.showTip('prefab/tips/skillinfotip', row));
  }

  #leave(): void {
    const answer = (button: number) => {
      if (button !== EXIT) return;
      this.hide();
      this.#battle.exitBattle(G_BATTLE_RESULT_TAB.Failed);
    };
    const price = this.#battle.plan.mode.score ? '\n成绩照常结算，挑战次数不退还' : '';
    tips.showConfirm(answer, text(204015), `确认是否退出本场战斗？${price}`, text(101294), text(101295));
  }
}
