import { battleMode } from '#battle/entry/battlemode';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import type { Node } from '#engine/node';
import { faqimanager } from '#growth/instruments/faqimanager';
import { plancell } from '#growth/instruments/plans/plancell';
import { Server } from '#net/link/csdefmanager';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqiseltips': faqiseltips;
  }
}

interface Choice {
  call?: (plan: number) => void;
  battleType?: number;
}

/** The instrument plans; closing it takes the chosen one. */
export class faqiseltips extends basetip {
  node_plans!: Node;
  #plan = 0;
  #call: Choice['call'];
  #battleType: number = GATHER_BATTLE_TYPE.主线关卡;

  override receive({ call, battleType = GATHER_BATTLE_TYPE.主线关卡 }: Choice): void {
    this.#call = call;
    this.#battleType = battleType;
    for (const { plan, node } of this.#cells) this.onPress(node, () => this.#choose(plan));
    this.#choose(faqimanager.instance.getSkillIndex(battleType));
  }

  /** The server keeps the usual plan, the device those of single modes. */
  override hideOver(): void {
    if (this.#call && battleMode(this.#battleType)?.ownPlan) this.#call(this.#plan);
    else Server.Faqi.pickPlan(this.#plan);
  }

  get #cells(): plancell[] {
    return this.node_plans.parts(plancell);
  }

  #choose(plan: number): void {
    this.#plan = plan;
    for (const cell of this.#cells) cell.choose(cell.plan === plan);
  }
}
