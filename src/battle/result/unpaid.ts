import type { Refusal } from '#net/link/insist';
import { kSocketNetStatusOk, socketmanager } from '#net/link/socketmanager';

const LATER = '下次登录时再结算奖励';
/** The reason of the refusal was already shown. */
const REFUSALS: Record<Refusal, string> = {
  never: '这场战斗没有奖励',
  before: '这场战斗已结算过',
  again: LATER,
};

/** What happens to rewards that haven't arrived; without `refusal` the servers haven't answered. */
export function unpaidText(refusal?: Refusal): string {
  if (refusal) return REFUSALS[refusal];
  return socketmanager.instance.netStatus === kSocketNetStatusOk ? LATER : '奖励将在重新连接后发放';
}
