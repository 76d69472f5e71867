import { text } from '#data/text';
import type { Entry } from '#engine/text/editbox';

interface Field {
  key: string;
  /** Interface text. */
  title: number;
  /** Longest text. */
  limit?: number;
  entry?: Entry;
  /** Interface texts of the checkboxes. */
  options?: readonly number[];
}

/** The fields of the registration; all are required. */
export const FIELDS: readonly Field[] = [
  { key: 'aname', title: 100046, limit: 10 },
  { key: 'passwd', title: 100047, limit: 10, entry: 'password' },
  { key: 'password2', title: 100048, limit: 10, entry: 'password' },
  { key: 'contact', title: 100049, limit: 20 },
  { key: 'weixin', title: 100050, limit: 20 },
  { key: 'qq', title: 100051, limit: 11, entry: 'number' },
  { key: 'phonenum', title: 100052, limit: 11, entry: 'phone' },
  { key: 'company', title: 100053, limit: 20 },
  { key: 'district', title: 100054, options: [100055, 100056] },
  { key: 'platform', title: 100057, options: [100058, 100059, 100060, 100061] },
];

/** Returns the first error in a form, or ''. */
export function formError(form: Readonly<Record<string, string>>): string {
  if (/[^!-~]/.test(form.aname)) return text(203023);
  for (const { key, title, limit, options } of FIELDS) {
    if (!form[key]) return options ? text(100066) + text(title) : text(title) + text(100065);
    if (limit && form[key].length > limit) return text(title) + text(100067);
  }
  return form.passwd === form.password2 ? '' : text(100068);
}
