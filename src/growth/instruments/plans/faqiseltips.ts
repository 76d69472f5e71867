import { battleMode } from '#battle/entry/battlemode';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { commondefine } from '#data/commondefine';
import type { Node } from '#engine/node';
import { faqimanager } from '#growth/instruments/faqimanager';
import { plancell } from '#growth/instruments/plans/plancell';
import { slotsOf } from '#growth/instruments/plans/planring';
import { Server } from '#net/link/csdefmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqiseltips': faqiseltips;
  }
}

const { ZHU } = commondefine.FAQI_TYPE;

interface Choice {
  call?: (plan: number) => void;
  battleType?: number;
}

/** Chooses an instrument plan; the choice counts when the popup closes. */
export class faqiseltips extends basetip {
  node_plans!: Node;
  #plan = 0;
  #call: Choice['call'];
  #battleType: number = GATHER_BATTLE_TYPE.主线关卡;

  override receive({ call, battleType = GATHER_BATTLE_TYPE.主线关卡 }: Choice): void {
    this.#call = call;
    this.#battleType = battleType;
    for (const { plan, node } of this.#cells) {
      this.onPress(node, () => {
        if (this.#isIdle(plan)) tipsmanager.instance.refuse('这个方案还没有主动法器');
        else this.#choose(plan);
      });
    }
    this.#choose(faqimanager.instance.getSkillIndex(battleType));
  }

  /** The server keeps the usual plan, the device those of single modes. */
  override hideOver(): void {
    if (this.#call && battleMode(this.#battleType)?.ownPlan) this.#call(this.#plan);
    else Server.Faqi.pickPlan(this.#plan);
  }

  /** A mode with its own plan doesn't fill empty slots: without an active instrument the hero would have no skill. */
  #isIdle(plan: number): boolean {
    const isHeld = (slot: number) => faqimanager.instance.getFaQiByPos(ZHU, slot, plan) > 0;
    return !!battleMode(this.#battleType)?.ownPlan && !slotsOf(ZHU).some(isHeld);
  }

  get #cells(): plancell[] {
    return this.node_plans.parts(plancell);
  }

  #choose(plan: number): void {
    this.#plan = plan;
    for (const cell of this.#cells) cell.choose(cell.plan === plan);
  }
}
