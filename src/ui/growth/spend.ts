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
/** The buttons that wait for the answer. */
type Asking = Parameters<typeof askFrom>[0];

/**
 * The first thing that the player has too little of for these costs. For several calls in a row pass the same
 * `reserved`: it adds up what the earlier costs need of each thing.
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
 * Call it after a press. If the player has too little of something, a popup tells him where to get more. Also false if
 * an earlier press still pays with the same things: the button then waits for its answer.
 */
export function canPay(costs: readonly Cost[]): boolean {
  const missing = lacking(costs);
  if (missing === undefined) return requests.use(...costs.map(({ itemId }) => itemId));
  obtainmanager.instance.showObtainTip(missing);
  tipsmanager.instance.refuse(text(203670, recordOf(missing)?.getBase().name ?? ''));
  return false;
}

/** The player has ticked "don't ask again", which holds until logout. */
let isSure = false;
onRoleEnd(() => {
  isSure = false;
});

/** Sends a request that costs this; asks the player first if he would pay with something else than usual. */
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
  /** Checked first; if it returns false, it has told the player why. */
  allowed?: () => boolean;
  /** All costs of the upgrade. If several things are missing, the player is told about the first. */
  costs: () => readonly Cost[];
  /** Sends the request; returns whether it could be sent. */
  send: () => boolean;
  /** Holding the button repeats the upgrade as long as the player can pay. */
  repeats?: boolean;
}

/** Makes a button pay for an upgrade: it checks the costs, sends the request and waits for the answer. */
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
