import { onRoleEnd } from '#data/records/roleend';

const open = new Set<number>();
onRoleEnd(() => open.clear());

/** Records that come only when asked for: one question an activity, however often its red point is looked at. */
export const questions = {
  ask(activity: number, send: () => boolean): void {
    if (!open.has(activity) && send()) open.add(activity);
  },
};
