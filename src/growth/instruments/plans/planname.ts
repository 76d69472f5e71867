import { localstoragemanager } from '#data/records/localstoragemanager';
import { clientdb } from '#data/tables/clientdb';

/** Longer names run out of their places. */
export const LONGEST = 8;
const keyOf = (plan: number) => `faqi_sel${plan}`;

/** What the player calls a plan on this device, else the name that it came with. */
export const planName = (plan: number): string =>
  localstoragemanager.instance.getItem(keyOf(plan)) || clientdb.instance.getData('faqiplanslot')?.[plan]?.name || '';

export const rename = (plan: number, name: string): void => localstoragemanager.instance.setItem(keyOf(plan), name);
