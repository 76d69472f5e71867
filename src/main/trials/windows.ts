import '#main/trials/pictures';
import { systemmanager } from '#ui/systems/systemmanager';
import type { Outlook } from '#ui/systems/systems';

/** Two modes that don't exist yet; only their closed windows are shown. */
export const mysteries: Readonly<Record<number, Outlook & { readonly name: string }>> = {
  24300: { land: [6, 600], name: '仙府秘境' },
  24600: { land: [10, 600], name: '诸天论剑' },
};

/** How a mode's window looks; set in its `system.ts`. */
export function outlookOf(id: number): Outlook {
  const outlook = mysteries[id] ?? systemmanager.instance.getOutlook(id);
  if (!outlook) throw new Error(`system ${id} has a door among the trials, and no window`);
  return outlook;
}
