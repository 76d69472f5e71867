import { onRoleEnd } from '#data/records/roleend';

const asked = new Set<number>();
onRoleEnd(() => asked.clear());

/** For records that come only when asked for: one question an activity, however often its red point is looked at. */
export function askOnce(activity: number, send: () => boolean): void {
  if (!asked.has(activity) && send()) asked.add(activity);
}
