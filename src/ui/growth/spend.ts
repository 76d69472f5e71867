import { onRoleEnd } from '#data/records/roleend';
import { requests } from '#data/requests';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Button } from '#engine/touch/button';
import { countOf, recordOf } from '#ui/icons/recordof';
import { askFrom } from '#ui/nodes/lockbutton';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';

const YES = 2;
/** Buttons that wait for an answer. */
type Asking = Parameters<typeof askFrom>[0];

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

/**
 * After a press: with too little of something the player hears what it is, and where more of it comes from. What another
 * press is paying with has to wait.
 */
export function canPay(costs: readonly Cost[]): boolean {
  const missing = lacking(costs);
  if (missing === undefined) return requests.use(...costs.map(({ itemId }) => itemId));
  obtainmanager.instance.showObtainTip(missing);
  tipsmanager.instance.refuse(text(203670, recordOf(missing)?.getBase().name ?? ''));
  return false;
}

/** The player wants to hear the question no more, until he leaves. */
let isSure = false;
onRoleEnd(() => {
  isSure = false;
});

/** Sends what costs this; whoever would pay with something else than usual is asked first. */
export function sendIfAgreed(from: Asking, costs: readonly Cost[], send: () => boolean): boolean {
  const unusual = costs.find(({ insteadOf }) => insteadOf);
  if (!unusual || isSure || lacking(costs) !== undefined) return send();
  const [lacks, pays] = [unusual.insteadOf!, unusual.itemId].map((id) => recordOf(id)?.getBase().name);
  let isLast = false;
  const answer = (button: number) => {
    if (button !== YES) return;
    isSure = isLast;
    askFrom(from, send);
  };
  tipsmanager.instance.showConfirm2(answer, `${lacks}不足，是否花费${unusual.need}${pays}？`, (checked) => {
    isLast = checked;
  });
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
  const pay = () => requests.use(...costs().map(({ itemId }) => itemId)) && send();
  button.onClick(() => {
    if ((!allowed || allowed()) && canPay(costs())) {
      audiomanager.instance.palyButtonEffect();
      if (sendIfAgreed(button, costs(), pay)) return;
    }
    button.release();
  });
}
