import { joystick } from '#battle/hud/joystick';
import { gathermanager } from '#battle/mainline/gathermanager';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { baseview } from '#ui/views/baseview';

/** The battle's counters. */
export class gatherview extends baseview {
  node_stick!: Node;
  bar_exp!: ProgressBar;
  label_level!: Label;
  label_time!: Label;
  text_kill!: Label;
  btn_pause!: Button;
  #battle: gathercontrol | null = null;

  override onLoad(): void {
    super.onLoad();
    this.#battle = gathermanager.instance.battle;
    this.node_stick.getComponent(joystick)!.battle = this.#battle;
    this.onPress(this.btn_pause, this.#pause);
  }

  override update(): void {
    if (!this.#battle) return;
    const { state, roleID } = this.#battle;
    this.label_time.text = commontool.instance.formatclock(state.battleTime, 2)!;
    this.label_level.text = state.battleLevel;
    this.bar_exp.progress = state.getExpProgress();
    this.text_kill.text = state.kills.get(roleID) ?? 0;
  }

  #pause(): void {
    const battle = this.#battle;
    if (!battle) return;
    battle.clock.hold('menu');
    const answer = (button: number) => {
      battle.clock.release('menu');
      if (button === 2) battle.exitBattle(G_BATTLE_RESULT_TAB.Failed);
    };
    tipsmanager.instance.showConfirm(answer, null, '确认是否退出本场战斗？', '继续', '退出', 1, false);
  }
}
