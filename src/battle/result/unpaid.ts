import type { Refusal } from '#net/link/insist';
import { kSocketNetStatusOk, socketmanager } from '#net/link/socketmanager';

const LATER = '下次登录时再结算奖励';
/** The player has been told why. */
const REFUSALS: Record<Refusal, string> = {
  never: '这场战斗没有奖励',
  before: '这场战斗已结算过',
  again: LATER,
};

/** What becomes of a battle's rewards that haven't come; without a refusal nobody has said anything. */
export function unpaidText(refusal?: Refusal): string {
  if (refusal) return REFUSALS[refusal];
  return socketmanager.instance.netStatus === kSocketNetStatusOk ? LATER : '奖励将在重新连接后发放';
}
