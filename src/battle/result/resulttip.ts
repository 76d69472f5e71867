import type { BattleEnd } from '#battle/result/battleend';
import { unpaidText } from '#battle/result/unpaid';
import { NET_EVT } from '#data/events/eventdef';
import type { Label } from '#engine/text/label';
import { Server } from '#net/link/csdefmanager';
import type { Drop } from '#ui/goods/goods';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The servers have settled a battle, or refuse to. */
    GATHER_GAMEOVER: [];
  }
}

/** Seconds after which it can be closed even if the servers haven't answered. */
const PATIENCE = 10;

/** Base of popups that show a battle's result. Once they show its rewards, a tap closes them and leads home. */
export abstract class resulttip extends basetip {
  text_wait!: Label;
  lv_cell!: goodslist;
  protected end!: BattleEnd;

  override onLoad(): void {
    super.onLoad();
    this.setAnimEnabled(false);
    this.setCanTouchMask(false);
    this.addEvt(NET_EVT.GATHER_GAMEOVER, this.#reward);
    this.once(() => {
      const { rewards, refusal } = this.end;
      if (!rewards && !refusal) this.#settle(unpaidText());
    }, PATIENCE);
  }

  override receive(end: BattleEnd): void {
    this.end = end;
    this.showEnd(end);
    this.#reward();
  }

  protected abstract showEnd(end: BattleEnd): void;

  protected showRewards(rewards: readonly Drop[]): void {
    this.lv_cell.showDrops(rewards);
  }

  /** Called when the servers have answered, and when the popup stops waiting for them. */
  protected settled(): void {}

  override hideOver(): void {
    const { home } = this.end;
    if (home === undefined) return;
    Server.SceneGather.callQuit();
    const { GatherView } = SYS_VIEW_ENUM;
    if (scenemanager.instance.getCurViewData()?.sysData.sysID === GatherView)
      scenemanager.instance.changeViewBySysID(home);
  }

  #reward(): void {
    const { rewards, refusal } = this.end;
    if (rewards) {
      this.#settle(rewards.length ? '' : '本场没有奖励');
      this.showRewards(rewards);
    } else if (refusal) this.#settle(unpaidText(refusal));
  }

  #settle(word: string): void {
    this.text_wait.text = word;
    this.setCanTouchMask(true);
    this.settled();
  }
}
