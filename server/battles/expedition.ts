import type { ExpeditionRecord } from '#net/link/protocol';
import { Progress } from '#server/base/progress';

/** The run that a role is on, and the highest stage that it has ever cleared. */
export const expedition = new Progress<ExpeditionRecord>(
  () => ({
    ...{ barrierID: 0, starMax: 0, barrier: {}, buff: [], choose: [] },
    ...{ resetNum: 0, resetTime: 0, refreshNum: 0 },
  }),
  (role, fields) => role.push('Expedition', 'onUpdateExpeditionDB', fields),
);
