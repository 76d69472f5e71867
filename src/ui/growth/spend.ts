import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Button } from '#engine/touch/button';
import { countOf, recordOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';

/**
 * The first thing that the player has too little of for all of these costs together. `reserved`, what each thing is needed
 * for already, grows by them: for several calls in a row.
 */
export function lacking(costs: readonly Cost[], reserved = new Map<number, number>()): number | undefined {
  for (const { itemId, need } of costs) {
    const sum = (reserved.get(itemId) ?? 0) + need;
    if (countOf(itemId) < sum) return itemId;
    reserved.set(itemId, sum);
  }
  return undefined;
}

/** With too little of something the player hears what it is, and where more of it comes from. */
export function canPay(costs: readonly Cost[]): boolean {
  const missing = lacking(costs);
  if (missing === undefined) return true;
  obtainmanager.instance.showObtainTip(missing);
  tipsmanager.instance.refuse(text(203670, recordOf(missing)?.getBase().name ?? ''));
  return false;
}

interface Purchase {
  /** Looked at first: says no with words of its own. */
  allowed?: () => boolean;
  /** All that the step costs, things in the order in which they are asked for. */
  costs: () => readonly Cost[];
  /** Asks the server; says whether the request went out. */
  send: () => boolean;
  /** A finger that stays on the button goes on as long as there is enough. */
  repeats?: boolean;
}

/** A button that pays for a step of growth: it checks the costs, sends, and waits for the answer. */
export function spendOn(button: Button, { allowed, costs, send, repeats = false }: Purchase): void {
  button.repeats = repeats;
  button.onClick(() => {
    if ((!allowed || allowed()) && canPay(costs())) {
      audiomanager.instance.palyButtonEffect();
      if (send()) return;
    }
    button.release();
  });
}
