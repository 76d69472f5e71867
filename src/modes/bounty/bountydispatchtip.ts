import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { bountymanager } from '#modes/bounty/bountymanager';
import type { errandteam } from '#modes/errands/errandteam';
import { NOBODY } from '#modes/errands/people';
import { Server } from '#net/link/csdefmanager';
import type { c_icon } from '#ui/icons/c_icon';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/bounty/bountydispatchtip': bountydispatchtip;
  }
}

/** Chooses the heroes who go for a bounty. */
export class bountydispatchtip extends basetip {
  icon_reward!: c_icon;
  text_desc!: Label;
  text_time!: Label;
  text_tip_1!: Label;
  team_people!: errandteam;
  btn_onkey!: Button;
  btn_dispatch!: Button;
  node_sent!: Node;
  #id = 0;

  override receive(id: number): void {
    this.#id = id;
    const bounty = bountymanager.instance.get(id);
    if (!bounty) {
      this.hide();
      return;
    }
    const { row, reward, conditions, seconds } = bounty;
    this.setTitle(row.name);
    this.text_desc.text = row.desc;
    this.text_time.text = text(203873) + text(127065, seconds / 60);
    this.text_tip_1.text = conditions.desc;
    this.icon_reward.setItemId(reward.id);
    this.icon_reward.setCount(reward.count ?? 0);
    const glow = uihelper.instance.eftBtn(this.btn_dispatch.node);
    this.team_people.show(conditions, () => glow.show(this.team_people.isReady));
    this.onPress(this.btn_onkey, () => {
      if (!this.team_people.fill()) tipsmanager.instance.refuse(NOBODY);
    });
    this.onPress(this.btn_dispatch, () => {
      if (this.team_people.isReady) Server.Bounty.dispatch(id, this.team_people.ids);
      else tipsmanager.instance.refuse(text(203904));
    });
    this.addEvt(NET_EVT.BATTLE_REWARD_DISPATCH, this.#sent);
  }

  /** A new day takes the task away if nobody has gone for it. */
  override renew(): void {
    if (!bountymanager.instance.get(this.#id)) this.hide();
  }

  /** Shows how a seal is pressed onto the task. */
  #sent(): void {
    for (const button of [this.btn_onkey, this.btn_dispatch]) button.enabled = false;
    audiomanager.instance.playEffect(AudioConfig.UI_Reward);
    this.node_sent.active = true;
    this.node_sent.scale = 2;
    tween(this.node_sent)
      .to(0.2, { scale: 1 }, { ease: 'quadIn' })
      .delay(0.6)
      .call(() => this.hide())
      .start();
  }
}
